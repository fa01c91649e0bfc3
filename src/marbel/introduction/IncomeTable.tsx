/*
 * Renders three columns: the role, its percentage, and an income looked up in the country's
 * settings. Rows before the last have golden figures and the last has plain ones, so the order of
 * `shares` carries meaning. `Row` leaves the first column in the cell's own colour and tints only
 * the other two.
 */
import { StyleSheet, View } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import { lookOf } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ExampleShare } from './introductions';

/** What each role earns in an example. The last one is the seller, for whom nothing changes. */
export const IncomeTable = ({ shares }: { shares: readonly ExampleShare[] }) => (
  <View style={styles.table}>
    <Row cells={['', I18n.t('marbel.persentase'), I18n.t('marbel.totalPendapatan')]} />
    {shares.map(({ role, percentage, income }, place) => (
      <Row
        key={role}
        cells={[I18n.t(role), percentage, countrySetting(income)]}
        color={place < shares.length - 1 ? '#FFC24B' : text}
      />
    ))}
  </View>
);

/** The colour is that of the figures. */
const Row = ({ cells, color = faintText }: { cells: (string | number)[]; color?: string }) => (
  <View style={styles.row}>
    {cells.map((cell, column) => (
      <Text key={column} style={[styles.cell, column === 2 && styles.wide, column > 0 && { color }]}>
        {cell}
      </Text>
    ))}
  </View>
);

/**
 * Read once when the module loads, so the table keeps this one look wherever it is placed.
 */
const { text, faintText, line } = lookOf(true);

/**
 * The columns share the width as 2 : 2 : 3, which gives the incomes about three sevenths.
 */
const styles = StyleSheet.create({
  table: { borderWidth: 1, borderColor: line, borderRadius: 8, overflow: 'hidden' },
  row: { ...Styles.row, minHeight: 40, borderBottomWidth: 1, borderColor: line },
  cell: { ...Styles.size_12, flex: 2, padding: 8, fontWeight: '500', color: text },
  wide: { flex: 3 },
});
