/*
 * Lists the rules as bullets and then draws a table of sales bands and their limits. Missing
 * limits give four outlined rows, while an empty list gives the heading row alone. In a band, a
 * maxGmv that is zero or missing means no upper end, so salesOf writes "++" after the minimum. The
 * outline widths double as React keys and so must differ from one another, as must the rule texts.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { TeamLimitBand } from '../records';

/** How the limit comes about, and which sales bring which one. The limits are unknown until the server answers. */
export const LimitRules = ({ limits }: { limits?: readonly TeamLimitBand[] }) => (
  <>
    <Text style={styles.title} accessibilityRole="header">
      {I18n.t('team.teamRuleDetail')}
    </Text>
    {I18n.t('team.teamRuleDetailText').map((rule) => (
      <View key={rule} style={styles.rule}>
        <Text style={styles.text}>•</Text>
        <Text style={[styles.text, styles.ruleText]}>{rule}</Text>
      </View>
    ))}
    <View style={styles.table}>
      <Row isHead sales={I18n.t('team.monthlyIncome')} limit={I18n.t('team.teamLimit')} />
      {limits
        ? limits.map((band, index) => (
            <Row key={index} sales={salesOf(band)} limit={`${band.count} ${I18n.t('team.pax')}`} />
          ))
        : [120, 180, 170, 110].map((width) => (
            <View key={width} style={[styles.row, styles.unknown]}>
              <Outline width={width} />
            </View>
          ))}
    </View>
    <Text style={styles.note}>{I18n.t('team.teamNumber')}</Text>
  </>
);

/**
 * The heading and the bands share this row, so their columns line up. The heading's style comes
 * later in the array and so takes away the row's top border, where the table's own border already
 * runs.
 */
const Row = ({ isHead, sales, limit }: { isHead?: boolean; sales: string; limit: string }) => (
  <View style={[styles.row, isHead && styles.head]}>
    <Text style={[styles.cell, styles.sales, isHead && styles.headText]}>{sales}</Text>
    <Text style={[styles.cell, styles.limit, isHead && styles.headText]}>{limit}</Text>
  </View>
);

/** "Rp0 - Rp200.000.000", or "Rp3.000.000.000++" where there is no upper end. */
const salesOf = ({ minGmv, maxGmv }: TeamLimitBand) =>
  moneyText(minGmv) + (sumOf(maxGmv) > 0 ? ` - ${moneyText(maxGmv)}` : '++');

/**
 * The flex values 2.6 and 1 give the sales about 72% of the width, as a range of two amounts needs
 * far more room than a count. The table hides its overflow so that the heading's background keeps
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  title: { fontWeight: '600' },
  rule: { flexDirection: 'row', gap: 8 },
  ruleText: { flex: 1 },
  text: { ...Styles.size_12, lineHeight: 18, color: Colors.gray_666 },
  table: { borderWidth: 1, borderRadius: 8, borderColor: Colors.gray_F2F2F2, overflow: 'hidden' },
  row: { flexDirection: 'row', borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  head: { borderTopWidth: 0, backgroundColor: '#FFF2F5' },
  unknown: { paddingVertical: 11, paddingHorizontal: 12 },
  headText: { fontWeight: '500' },
  cell: { ...Styles.size_12, paddingVertical: 10, paddingHorizontal: 4, textAlign: 'center' },
  sales: { flex: 2.6 },
  limit: { flex: 1 },
  note: { ...Styles.size_12, color: Colors.gray_808080 },
});
