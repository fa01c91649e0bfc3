/*
 * Draws one rule as a row: its number, if given, beside a column with the name and the paragraphs
 * below it. A plain text is treated as a name without paragraphs, so both forms share one layout.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import { asList, asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** A text, or paragraphs under a heading: `value` the first, `arr` further ones. */
export type Rule = string | { name?: string; value?: string; arr?: readonly string[] };

type Props = {
  rule: Rule;
  number?: number;
  /** Of the heading, and of the paragraphs. */
  nameStyle?: TextStyle;
  valueStyle?: TextStyle;
};

export function RuleView({ rule, number, nameStyle, valueStyle }: Props) {
  // A plain text takes the heading's place but not its weight; a null rule becomes an empty one
  // instead of throwing.
  const { name, value, arr } = typeof rule === 'string' ? { name: rule } : (rule ?? {});
  const isHeading = typeof rule !== 'string';
  // Empty ones go before counting, so with no `value` the first of `arr` gets the small gap of 3
  // and those after it 12.
  const paragraphs = [value, ...asList(arr)].filter(Boolean);
  return (
    <View style={styles.row}>
      {number && <Text style={[styles.text, isHeading && styles.heading]}>{number}.</Text>}
      <View style={styles.column}>
        {!!name && <Text style={[styles.text, isHeading && styles.heading, nameStyle]}>{asText(name)}</Text>}
        {paragraphs.map((paragraph, index) => (
          <Text key={index} style={[styles.paragraph, index > 0 && styles.further, valueStyle]}>
            {asText(paragraph)}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  column: { flex: 1 },
  text: Styles.size_12,
  heading: { fontWeight: '600' },
  paragraph: { ...Styles.size_12, lineHeight: 18, marginTop: 3, color: Colors.gray_666 },
  further: { marginTop: 12 },
});
