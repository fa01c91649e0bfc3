/*
 * Shows the figures of one period for the user or for the team, in sections for commission and
 * orders, with one more about the members for the team. Its props steer it wholly: tabs, periods
 * and chips only report what was pressed. One part of `earnings` holds both sides, so changing the
 * side just picks other tiles, while another period has to be loaded by the parent.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { ChipRow } from '@/ui/buttons/ChipRow';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { TryAgain } from '@/ui/loading/TryAgain';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { earnings } from '../earnings';
import { FigureTiles } from '../FigureTiles';
import { PeriodBar } from '../PeriodBar';
import { Period } from '../periods';
import { activityTiles, commissionKinds, commissionTiles, orderTiles, sellerTiles, type Whose } from '../tiles';

type Props = {
  whose: Whose;
  onWhose: (whose: Whose) => void;
  /**
   * May be `Period.all`, unlike the chart's period.
   */
  period: Period;
  onPeriod: (period: Period) => void;
  /** What the commission comes from: a place in `commissionKinds`. */
  kind: number;
  /**
   * Gets a place in the list of the current `whose`; the same number can mean nothing on the other
   * side.
   */
  onKind: (kind: number) => void;
  onTryAgain: () => void;
  onSeeAll: () => void;
};

/**
 * Must keep the order of the two titles in the `TabStrip`, as the place of a tab is turned into a
 * side here and back by `indexOf`.
 */
const tabs: Whose[] = ['own', 'team'];

/** The user's own figures of a period, or the team's. */
export const StatisticsCard = observer(function StatisticsCard(props: Props) {
  // The active members, first in `activityTiles`, join only for all time, because they are counted
  // as of now and not within a period. The chips have `whose` as their `key`, so that React builds
  // the row anew for the other list and carries over no inner state.
  const { whose, onWhose, period, onPeriod, kind, onKind, onTryAgain, onSeeAll } = props;
  const figures = earnings.in[period];
  // Spread into each group of tiles so that they agree. All time has no period before it, hence no
  // comparison.
  const shown = { stats: figures.data?.stats, compared: period !== Period.all };
  return (
    <View style={styles.card}>
      <TabStrip
        tabs={[I18n.t('income.myData'), I18n.t('income.teamData')]}
        selected={tabs.indexOf(whose)}
        onPress={(index) => onWhose(tabs[index] ?? 'own')}
        plain
        style={styles.tabs}
      />
      <View style={styles.content}>
        <PeriodBar period={period} onChoose={onPeriod} />
        {figures.missing && <TryAgain onPress={onTryAgain} />}
        {whose === 'team' && (
          <Section title={I18n.t('income.teamData')}>
            <FigureTiles
              tiles={[...sellerTiles(), ...(period === Period.all ? activityTiles.slice(0, 1) : [])]}
              {...shown}
            />
          </Section>
        )}
        <Section title={I18n.t('income.komisiData')}>
          <ChipRow
            key={whose}
            texts={commissionKinds[whose].map((name) => I18n.t(name))}
            chosen={kind}
            onPress={onKind}
            inset={16}
            style={styles.chips}
          />
          <FigureTiles tiles={commissionTiles(whose, kind)} {...shown} />
        </Section>
        <Section title={I18n.t('income.orderData')}>
          <FigureTiles tiles={orderTiles[whose]} {...shown} />
        </Section>
        <MainButton outlined title={I18n.t('income.lookAll')} onPress={onSeeAll} />
      </View>
    </View>
  );
});

/**
 * Defined outside the card: a component created during its render would be a new type each time,
 * and React would mount its content again.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.heading}>{title}</Text>
    {children}
  </View>
);

/**
 * The chips' margin of -16 cancels the content's padding, so that the row reaches the card's
 * edges. The `inset` of 16 given to `ChipRow` is the same measure, so change the three together.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.white },
  tabs: { borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  content: { gap: 16, padding: 16 },
  section: { gap: 12 },
  heading: { ...Styles.size_16, fontWeight: '600' },
  chips: { marginHorizontal: -16 },
});
