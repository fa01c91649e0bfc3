/*
 * Draws the rows of a table of shares and the caption above them. Both use `styles.row` and the
 * same column widths, so the names stand above their columns only if the caption gets one name per
 * person plus one for the amount. Two people and three names make columns of 1, 1 and 0.8 parts in
 * both.
 */
import { StyleSheet, View } from 'react-native';
import { type MoneyAmount, moneyText } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * Head and name may be missing; the person still gets a column.
 */
type Props = { people: readonly { head?: string; name?: string }[]; amount: MoneyAmount };

/** Whose sales have brought how much: a column for each person, the last one for the amount. */
export const ShareRow = ({ people, amount }: Props) => (
  <View style={styles.row}>
    {people.map(({ head, name }, index) => (
      <PersonRow key={index} head={head} name={name} nameLines={2} size={24} style={styles.person} />
    ))}
    <Text style={[styles.last, styles.amount]}>{moneyText(amount)}</Text>
  </View>
);

/** The names of these columns. */
export const ShareCaption = ({ names }: { names: readonly string[] }) => (
  <View style={styles.row}>
    {names.map((name, index) => (
      <Text key={index} style={[styles.name, index > 0 && index === names.length - 1 ? styles.last : styles.person]}>
        {name}
      </Text>
    ))}
  </View>
);

/**
 * A change to `person` or `last` moves rows and caption together. A lone caption name takes
 * `person`, because `index > 0` fails for it.
 */
const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
  person: { flex: 1 },
  last: { flex: 0.8, textAlign: 'right' },
  amount: { fontWeight: '500' },
  name: { ...Styles.size_12, color: Colors.gray_808080 },
});
