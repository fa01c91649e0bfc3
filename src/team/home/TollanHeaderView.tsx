/*
 * Draws the person and a link to the ranking above a card of figures, purely from its props. One
 * flag, leadsTollans, picks the wording, the member classes and whether a limit or a second count
 * is shown. Without a team the labels stand already, but values are passed on as undefined, so
 * that nobody reads a zero that is merely not loaded yet.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { UserInfo } from '@/app/session/UserInfo';
import { atName } from '@/app/tools/texts';
import { FigureView } from '@/income/FigureView';
import { figureText } from '@/income/figures';
import type { TeamUserInfo } from '@/income/records';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { memberLimit } from '../memberLimit';
import { rankText } from '../rankText';
import { memberClasses } from './memberClasses';

/**
 * The person and the team come separately, so the name and avatar can be drawn before any figures
 * have arrived.
 */
type Props = {
  user: Partial<Pick<UserInfo, 'head' | 'name' | 'tiktok'>>;
  /** As it stands, with the figures of all time. Nothing while it is on its way. */
  team?: Partial<TeamUserInfo>;
  /** A Dervan's members are Tollans, who lead others. */
  leadsTollans?: boolean;
};

/** A leader's team at a glance: its place among all, what it sells, and how many are in it. */
export function TollanHeaderView({ user, team, leadsTollans }: Props) {
  // The zeros stand in for fields left out of a team that has arrived. With no team at all they
  // are computed too, but each use below is guarded by team, so they don't reach the screen.
  const { lowerCount = 0, lowerLowerCount = 0 } = team ?? {};
  // Serves both as the end of a translation key and as the key by which memberClasses picks its
  // texts, so it must stay one of these two words.
  const members = leadsTollans ? 'Tollan' : 'Wenlo';
  // Undefined means that no limit is shown: 12 members with a limit of 20 read "12/20", without
  // one just "12".
  const limit = leadsTollans ? undefined : memberLimit(team);
  return (
    <View style={styles.header}>
      <View style={styles.person}>
        <Avatar head={user.head} size={44} />
        <Text style={styles.name} numberOfLines={1}>
          {atName(user.tiktok) || user.name}
        </Text>
        <UIButton style={styles.rankButton} onPress={() => NavigationService.navigate('RankingPage')}>
          <View style={styles.rank}>
            <Text style={styles.rankText}>
              {I18n.t('team.teamRank')}
              {team && `: ${rankText(team)}`}
            </Text>
            <Image source={require('@/res/my/white_arrow.png')} />
          </View>
        </UIButton>
      </View>
      <View style={styles.card}>
        <FigureView
          large
          title={I18n.t('team.totalEstIncome')}
          explanation={I18n.t(leadsTollans ? 'team.totalEstText' : 'team.totalEstIncomeText')}
          value={team && figureText(team, 'revenue')}
        />
        <View style={styles.line} />
        <View style={styles.members}>
          <View collapsable={false} style={styles.count}>
            <FigureView
              title={I18n.t(`team.${members}`)}
              value={team && `${lowerCount}${limit === undefined ? '' : `/${limit}`}`}
            />
            {leadsTollans && (
              <Text style={styles.second}>
                {I18n.t('team.Wenlo')}: {team && lowerLowerCount}
              </Text>
            )}
          </View>
          {memberClasses(members, team).map((figure) => (
            <FigureView key={figure.title} {...figure} style={styles.class} />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The negative margin of rankButton cancels its padding: 20 more points of height to press, while
 * the row stays as low as before. The count gets 1.2 shares against 1 for each of the three
 * classes, so about 29% of the width left after the gaps.
 */
const styles = StyleSheet.create({
  header: { gap: 8 },
  person: { ...Styles.row, gap: 10 },
  name: { ...Styles.size_16, flex: 1, fontWeight: '600' },
  rankButton: { marginVertical: -10, paddingVertical: 10 },
  rank: {
    ...Styles.row,
    gap: 2,
    minHeight: 24,
    paddingLeft: 10,
    paddingRight: 6,
    borderRadius: 12,
    ...gradient('linear-gradient(90deg, #FF8FA6, #FA0C43)'),
  },
  rankText: { ...Styles.size_12, fontWeight: '500', color: Colors.white },
  card: { ...Styles.card, gap: 10 },
  line: { height: 1, backgroundColor: Colors.gray_F2F2F2 },
  members: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  count: { flex: 1.2, gap: 2 },
  second: { ...Styles.size_12, color: Colors.gray_808080 },
  class: { flex: 1 },
});
