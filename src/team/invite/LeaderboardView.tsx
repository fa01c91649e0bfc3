/*
 * Draws a card with one tab per entry of `leaderboards` and, below the tabs, the ranked rows of
 * the chosen entry. The choice is not kept here: `board` comes in from the parent and a tab press
 * goes back out through `onChoose`. The rows come from the shared `leaderboards` objects, whose
 * `data` and `missing` decide between rows, placeholders, the empty state and the retry button.
 * Nothing here starts a request, so loading and reloading belong to the parent.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { addStar } from '@/app/tools/texts';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { gradient } from '@/ui/gradient';
import { EmptyState } from '@/ui/lists/EmptyState';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { TryAgain } from '@/ui/loading/TryAgain';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TabStrip } from '@/ui/tabs/TabStrip';
import type { InviteRankEntry } from '../records';
import { LevelChip } from '../views/LevelChip';
import { leaderboards } from './leaderboards';

/**
 * `board` is an index into `leaderboards`, in the same order as the tabs. `onTryAgain` has to
 * trigger the reload itself, since the button does nothing but call it.
 */
type Props = { board: number; onChoose: (board: number) => void; onTryAgain: () => void };

/** The creators who are ahead of all others. Nothing stands there before anybody is. */
export const LeaderboardView = observer(function LeaderboardView({ board, onChoose, onTryAgain }: Props) {
  // An index outside the list falls back to the first board: with two boards, 5 finds undefined
  // and gives entry 0. The cast asserts that entry 0 exists, so the list must not become empty.
  const { rows, figureOf } = leaderboards[board] ?? (leaderboards[0] as (typeof leaderboards)[0]);
  // True only when the chosen board has loaded with no rows and no board has any. A board still
  // loading has an undefined length, which counts as no rows here. With the chosen one empty and
  // another holding 4 rows, the card stays and shows the empty state, so the user can still switch
  // tabs.
  const isNew = rows.data?.length === 0 && !leaderboards.some(({ rows }) => rows.data?.length);
  if (isNew) return null;
  // `missing` and `data` are tested separately, so rows already held stay visible under the retry
  // button. Placeholders need both to be absent.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.title}>{I18n.t('invite.leaderboards')}</Text>
        <Text style={styles.note}>{I18n.t('invite.update')}</Text>
      </View>
      <TabStrip tabs={leaderboards.map(({ title }) => I18n.t(title))} selected={board} onPress={onChoose} />
      {rows.missing && (
        <View style={styles.failure}>
          <TryAgain onPress={onTryAgain} />
        </View>
      )}
      {!rows.data && !rows.missing && <RowPlaceholders />}
      {rows.data?.length === 0 && <EmptyState style={styles.empty} />}
      {rows.data?.map((row, index) => (
        <Leader key={index} place={index + 1} leader={row} figure={figureOf(row)} />
      ))}
    </View>
  );
});

/**
 * Places 1 to 3 turn red because `styles.first` follows `styles.place` in the array and overrides
 * its color; place 4 stays gray. A leader without a name shows '-', and `addStar` runs only on a
 * name that isn't empty.
 */
const Leader = ({ place, leader, figure }: { place: number; leader: InviteRankEntry; figure: string }) => (
  <View style={styles.row}>
    <Text style={[styles.place, place <= 3 && styles.first]}>{place}</Text>
    <PersonRow
      size={36}
      head={leader.userHead}
      name={leader.userName ? addStar(leader.userName) : '-'}
      badge={<LevelChip grade={leader.userGrade} />}
      right={<Text style={styles.figure}>{figure}</Text>}
      style={styles.person}
    />
  </View>
);

/**
 * `overflow: 'hidden'` clips the gradient of `head` to the card's rounded corners. The minimum
 * width of `place` lets the rows line up when the numbers differ in width.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.white },
  head: { alignItems: 'center', gap: 4, padding: 16, ...gradient('linear-gradient(#FFE0E6, #FFFFFF)') },
  title: { ...Styles.size_16, fontWeight: '600', textAlign: 'center' },
  note: { ...Styles.size_12, color: Colors.gray_808080 },
  failure: { padding: 16 },
  empty: { paddingTop: 24 },
  row: { ...Styles.row, gap: 8, paddingVertical: 8, paddingHorizontal: 12 },
  place: { minWidth: 22, fontWeight: '600', textAlign: 'center', color: Colors.gray_808080 },
  first: { color: Colors.red_FA0C43 },
  person: { flex: 1 },
  figure: { fontWeight: '600' },
});
