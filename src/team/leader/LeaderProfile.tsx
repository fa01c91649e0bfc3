/*
 * Lays out a team leader: the person on top, two rows of totals for the team below. It only
 * formats the record it is given, adding up the separate counts of the leader and the levels
 * beneath. The tags are keyed by the user's id, so another leader gets a fresh `TagView` instead
 * of one that keeps the former's state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { moneyText, sumOf } from '@/app/tools/money';
import { getLoginStatusStr } from '@/team/getLoginStatusStr';
import type { UpperUserInfo } from '@/team/records';
import { Colors } from '@/ui/Colors';
import { CountRow } from '@/ui/display/CountRow';
import { PersonRow } from '@/ui/display/PersonRow';
import { TagView } from '@/ui/display/TagView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  /**
   * `rank` goes through `Number` before it is shown, so a missing one (NaN), an empty one (0) and
   * 0 itself all hide the label.
   */
  leader: UpperUserInfo;
  /** Behind the name. */
  badge?: ReactNode;
  /**
   * Handed on to `PersonRow` as it is; `LeaderSheet` puts the contact buttons here.
   */
  right?: ReactNode;
};

/** A team leader, and what the whole team does. */
export const LeaderProfile = ({ leader, badge, right }: Props) => (
  <View style={styles.column}>
    <PersonRow
      head={leader.userHead}
      name={leader.userName}
      tiktok={leader.tiktokUserName}
      badge={
        <>
          {Number(leader.rank) > 0 && (
            <Text style={styles.rank}>
              {I18n.t('team.recommandTop')} {leader.rank}
            </Text>
          )}
          {badge}
        </>
      }
      right={right}
    >
      <Text style={styles.login}>{getLoginStatusStr(leader.lastLoginTime)}</Text>
      <TagView key={leader.userId} tags={leader.categoryTagList} />
    </PersonRow>
    <View style={styles.figures}>
      <CountRow
        style={styles.counts}
        counts={[
          { name: I18n.t('follower'), value: shortNumber(leader.followers) },
          { name: I18n.t('team.teamMember'), value: sumOf(leader.lowerCount, leader.lowerLowerCount) },
        ]}
      />
      <CountRow
        style={styles.counts}
        counts={[
          { name: I18n.t('team.produceTeamSold'), value: shortNumber(piecesSold(leader)) },
          { name: I18n.t('team.incomeTeam'), value: moneyText(revenue(leader)) },
        ]}
      />
    </View>
  </View>
);

/**
 * Takes the leader's own pieces and those of both lower levels, whereas the member count above
 * adds only the two lower levels.
 */
const piecesSold = ({ productQuantity, lowerProductQuantity, lowerLowerProductQuantity }: UpperUserInfo) =>
  sumOf(productQuantity, lowerProductQuantity, lowerLowerProductQuantity);

/**
 * Covers the same three levels as `piecesSold`, so the two figures side by side describe the same
 * people.
 */
const revenue = ({ gmvEst, lowerGmvEst, lowerLowerGmvEst }: UpperUserInfo) =>
  sumOf(gmvEst, lowerGmvEst, lowerLowerGmvEst);

/**
 * `flexShrink: 0` keeps the rank label whole beside a long name. `figures` clips both count rows
 * to one rounded block.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  rank: {
    ...Styles.size_10,
    flexShrink: 0,
    paddingHorizontal: 4,
    color: Colors.red_FA0C43,
    backgroundColor: Colors.red_fff2f2,
  },
  login: { ...Styles.size_12, color: Colors.gray_808080 },
  figures: { borderRadius: 8, overflow: 'hidden' },
  counts: { marginHorizontal: 0 },
});
