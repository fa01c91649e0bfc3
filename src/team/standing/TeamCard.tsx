/*
 * Draws one team as a card, for the ranking's rows and for the user's own team at its foot. The
 * leader's row carries the place at its right, and the counts stand below. The tags are keyed by
 * the leader's name, so a row that is reused for another leader starts with fresh tags and keeps
 * no state of the one before.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { CountRow } from '@/ui/display/CountRow';
import { PersonRow } from '@/ui/display/PersonRow';
import { TagView } from '@/ui/display/TagView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { rankText } from '../rankText';
import type { TeamRankItem } from '../records';

/** A team among the others: its leader, its place, its members and what they sell. */
export const TeamCard = ({ team }: { team: TeamRankItem }) => (
  <View style={styles.card}>
    <PersonRow
      head={team.userHead}
      name={team.userName}
      right={
        <View collapsable={false} style={styles.place}>
          <Place rank={team.rank} />
          <Text style={styles.label}>{I18n.t('team.ranking')}</Text>
        </View>
      }
    >
      <TagView key={team.userName} tags={team.categoryTagList} />
    </PersonRow>
    <CountRow
      divided
      style={styles.counts}
      counts={[
        { name: I18n.t('team.teamMember'), value: sumOf(team.lowerCount, team.lowerLowerCount) },
        { name: I18n.t('team.incomeTeam'), value: moneyText(team.estGmv) },
      ]}
    />
  </View>
);

/**
 * The order matters, as a medal's index is its rank less one.
 */
const medals = [
  require('@/res/my/team/first.png'),
  require('@/res/my/team/second.png'),
  require('@/res/my/team/third.png'),
];

/** The best three get a medal, and only the first hundred a number. */
function Place({ rank }: { rank: number }) {
  // Rank 1 takes index 0 and rank 3 index 2. Rank 0 looks up -1 and rank 4 looks up 3; both find
  // nothing and fall through to the text.
  const medal = medals[rank - 1];
  // The picture alone would tell a screen reader nothing, so the rank is its label.
  if (medal) return <Image source={medal} accessible accessibilityLabel={String(rank)} />;
  return <Text style={styles.rank}>{rankText({ rank })}</Text>;
}

const styles = StyleSheet.create({
  card: { ...Styles.card, marginTop: 8, marginHorizontal: 12 },
  place: { alignItems: 'center', gap: 2 },
  rank: { ...Styles.size_18, fontWeight: '700' },
  label: { ...Styles.size_10, color: Colors.gray_808080 },
  counts: { marginHorizontal: 0, borderRadius: 8 },
});
