/*
 * Builds a scrolling explanation out of one of two ready-made texts, chosen by a route parameter.
 * The layout is the same for both: emblem, optional welcome, benefits, then a card with the chain
 * of roles and a worked example. Amounts are not in the texts themselves but come from the
 * country's settings, both for the lines of the example and for its income table. The look is
 * fixed too: the styles and the `Look` around the page use the same one.
 */
import { Image, StyleSheet, View } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asFlag } from '@/app/tools/untrusted';
import { Look, lookOf } from '@/ui/Look';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { IncomeTable } from './IncomeTable';
import { marbel, tollanPro } from './introductions';
import { RoleChain } from './RoleChain';

/** What it means to be a Marbel, or a Tollan Pro: what one gets, from whom, and an example. */
export function MarbelIntroductionPage({ route }: PageProps<'MarbelIntroductionPage'>) {
  // Without a set flag the Tollan Pro's text is shown. That one has no `welcome`, so the bubble
  // and its pointer are left out.
  const { title, emblem, welcome, benefits, question, chain, explanation, example } = asFlag(route.params?.isBoss)
    ? marbel
    : tollanPro;
  // Handed to every line of the example under the name `name`, so a translation that mentions the
  // sales has to use that placeholder.
  const sales = { name: countrySetting(example.sales) };
  return (
    <Look value={look}>
      <View style={styles.page}>
        <Image source={require('@/res/my/black/intro_bg.png')} style={styles.light} />
        <NavBar white title={I18n.t(title)} />
        <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.parts}>
          <Image source={emblem} style={styles.emblem} />
          {welcome && (
            <View>
              <View style={styles.pointer} />
              <Text style={[styles.card, styles.text]}>{I18n.t(welcome)}</Text>
            </View>
          )}
          <Heading text={I18n.t(benefits.title)} />
          <View style={styles.card}>
            {benefits.list.map((benefit) => (
              <View key={benefit.title} style={styles.benefit}>
                <View style={styles.benefitHead}>
                  <Image source={benefit.icon} style={styles.benefitIcon} />
                  <Text style={styles.strong}>{I18n.t(benefit.title)}</Text>
                </View>
                <Text style={[styles.box, styles.text]}>{I18n.t(benefit.text)}</Text>
              </View>
            ))}
          </View>
          <View style={styles.card}>
            <Heading text={I18n.t(question)} />
            <RoleChain roles={chain} />
            <Text style={styles.text}>
              <Text style={styles.percentage}>xx% </Text>
              {I18n.t(explanation)}
            </Text>
            <View style={styles.line} />
            <Heading text={I18n.t('marbel.rule.rule3')} />
            {example.lines.map((line) => (
              <View key={line} style={styles.exampleLine}>
                {example.lines.length > 1 && <View style={styles.dot} />}
                <Text style={[styles.text, styles.exampleText]}>{I18n.t(line, sales)}</Text>
              </View>
            ))}
            <IncomeTable shares={example.shares} />
          </View>
        </PageScroll>
      </View>
    </Look>
  );
}

/**
 * The header role lets a screen reader jump from one part of the page to the next.
 */
const Heading = ({ text }: { text: string }) => (
  <Text style={styles.heading} accessibilityRole="header">
    {text}
  </Text>
);

/**
 * Both the styles below and the `Look` provider take this object. Giving one of them another look
 * would set the page's own colours apart from those of the components inside it.
 */
const look = lookOf(true);

/**
 * Some sizes depend on each other. The pointer is a square of 14 turned by 45 degrees, and its
 * bottom margin of -7 slides the card over its lower half, so a triangle remains. The dot's top
 * margin of 7 centres it on the first line of text: (20 - 6) / 2 = 7. The picture at the top is
 * positioned absolutely, so it takes no room, and at a width of 360 it is 360 / 0.72 = 500 high.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: look.page },
  light: { position: 'absolute', top: 0, width: '100%', height: 'auto', aspectRatio: 0.72 },
  parts: { gap: 16, paddingHorizontal: 12 },
  emblem: { alignSelf: 'center', marginBottom: -8 },
  pointer: {
    alignSelf: 'center',
    width: 14,
    height: 14,
    marginBottom: -7,
    backgroundColor: look.card,
    transform: [{ rotate: '45deg' }],
  },
  card: { gap: 16, padding: 16, borderRadius: 12, overflow: 'hidden', backgroundColor: look.card },
  heading: { ...Styles.size_18, fontWeight: '700', textAlign: 'center', color: '#FFE1A6' },
  benefit: { gap: 8 },
  benefitHead: { ...Styles.row, gap: 8 },
  benefitIcon: { width: 24, height: 24 },
  strong: { ...Styles.size_16, fontWeight: '700', color: look.text },
  box: { padding: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: look.line },
  text: { fontSize: 14, lineHeight: 20, color: look.faintText },
  percentage: { fontWeight: '700', color: look.text },
  line: { height: 1, backgroundColor: look.line },
  exampleLine: { flexDirection: 'row', gap: 8 },
  exampleText: { flex: 1 },
  dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: '#FFC24B' },
});
