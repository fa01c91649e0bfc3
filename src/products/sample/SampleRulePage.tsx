/*
 * Draws a fixed page of translated text below a navigation bar; it takes no props and keeps no
 * state. The styles carry the structure: a heading opens a section, a question opens a topic
 * within it, and plain text gives the answer.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { getPriceUnit } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Explains free samples, and the points that pay for others. */
export function SampleRulePage() {
  // The fragment adds no view of its own, so the bar and the scroll area are laid out directly by
  // whatever holds the page.
  return (
    <>
      <NavBar title={I18n.t('goods.freeSampleRule')} />
      <PageScroll style={styles.page} contentContainerStyle={styles.texts}>
        <Text style={styles.heading}>{I18n.t('goods.freeSampleSubmossion')}</Text>
        <Text style={styles.text}>{I18n.t('goods.needRequirement')}</Text>
        <Text style={styles.heading}>{I18n.t('goods.explanationPoint')}</Text>
        <Text style={styles.question}>{I18n.t('goods.unefulnessPoint')}</Text>
        <Text style={styles.text}>{I18n.t('goods.usePointToProduct', { name: getPriceUnit() })}</Text>
        <Text style={styles.question}>{I18n.t('goods.howToGet')}</Text>
        <Text style={styles.text}>{I18n.t('goods.sellGetPoint')}</Text>
        <Text style={styles.text}>{I18n.t('goods.freeSampleQuota')}</Text>
        <Text style={styles.question}>{I18n.t('goods.willBeGive')}</Text>
        <Text style={styles.text}>{I18n.t('goods.pointGetOrReturn')}</Text>
      </PageScroll>
    </>
  );
}

/**
 * The margins add to the `gap` of 8: a heading stands 8 + 12 = 20 below the text before it, a
 * question 8 + 4 = 12. The first heading has no neighbour above, so it gets 4 + 12 = 16.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  texts: { gap: 8, paddingTop: 4, paddingHorizontal: 16 },
  heading: { ...Styles.size_16, marginTop: 12, fontWeight: '700' },
  question: { marginTop: 4, fontWeight: '500' },
  text: { lineHeight: 20, color: Colors.gray_666 },
});
