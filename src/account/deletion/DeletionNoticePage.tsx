/*
 * Draws the notice from a table rather than from markup: the entries of `notice` run through one
 * loop, so their order on the screen is their order in the array. An entry gives a line made of
 * its number, plain text and bold text, as far as it has them, followed by its points as bullets.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Text } from '@/ui/Text';

/**
 * At least one of `text` and `bold` must be there, since the paragraph's React key comes from
 * them.
 */
type Paragraph = { number?: number; text?: TextKey; bold?: TextKey; points?: TextKey[] };

const notice: Paragraph[] = [
  { text: 'my.deleteRuleFirst' },
  { bold: 'my.deleteRuleSecond' },
  { number: 1, text: 'my.deleteRuleThird', bold: 'my.deleteRuleFour' },
  { number: 2, bold: 'my.deleteRuleFive' },
  { number: 3, text: 'my.deleteRuleSix', points: ['my.outRuleFirst', 'my.outRuleSecond', 'my.outRuleThird'] },
  { number: 4, bold: 'my.deleteRuleSeven' },
  { number: 5, bold: 'my.deleteRuleEight' },
  { number: 6, text: 'my.deleteRuleNight' },
  { bold: 'my.deleteRuleTen' },
];

/** What the deletion of an account means, in full. */
export function DeletionNoticePage() {
  // The key is `text`, or `bold` where there is no text, so no two entries may share it. Number 3,
  // for example, gives "  3. " with its text, then three bulleted lines.
  return (
    <View style={styles.page}>
      <NavBar title={I18n.t('my.deleteNotify')} />
      <PageScroll contentContainerStyle={styles.notice}>
        {notice.map(({ number, text, bold, points }) => (
          <View key={text ?? bold}>
            <Text style={styles.text}>
              {number && `  ${number}. `}
              {text && `${I18n.t(text)} `}
              {bold && <Text style={styles.bold}>{I18n.t(bold)}</Text>}
            </Text>
            {points?.map((point) => (
              <Text key={point} style={styles.point}>{`•  ${I18n.t(point)}`}</Text>
            ))}
          </View>
        ))}
      </PageScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  notice: { gap: 12, padding: 16 },
  text: { lineHeight: 22, color: Colors.gray_808080 },
  bold: { fontWeight: '600', color: Colors.black_000 },
  point: { marginTop: 8, marginLeft: 16, lineHeight: 22, color: Colors.gray_808080 },
});
