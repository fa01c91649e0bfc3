/*
 * Shows a full-screen page for the user's team role: an emblem, the role's name as a picture, and
 * a panel listing its advantages. The role is read on rendering and looked up in `introductions`,
 * which supplies the title, both pictures and the component that fills the panel. The page itself
 * therefore has no branches per role; a new role needs an entry in that table and a component for
 * its advantages.
 */
import { observer } from 'mobx-react';
import type { ComponentType } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { type TeamRole, teamRole } from '@/app/session/role';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { lookOf } from '@/ui/Look';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * `emblem` and `name` are the numbers that `require` returns for bundled images, not sizes or ids
 * from a server. `Advantages` is the component itself, not an element, and is rendered without
 * props.
 */
type Introduction = { title: TextKey; emblem: number; name: number; Advantages: ComponentType };

/** What the user has become by leading others, and what it brings. */
export const RoleIntroductionPage = observer(function RoleIntroductionPage() {
  // The table's type lists Wenlo as an optional undefined key, so a lookup by that role compiles,
  // finds nothing and falls back to the Tollan entry. Leaving out another role is a type error
  // instead of a silent fallback.
  const { title, emblem, name, Advantages } = introductions[teamRole()] ?? introductions.Tollan;
  return (
    <View style={styles.page}>
      <Image source={require('@/res/my/black/intro_bg.png')} style={styles.light} />
      <NavBar white title={I18n.t(title)} />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Image source={emblem} />
        <Image source={name} accessible accessibilityLabel={I18n.t(title)} />
        <PictureCard picture={require('@/res/my/black/intro_purple_bg.png')} style={styles.panel}>
          <View style={styles.heading}>
            <Image source={require('@/res/my/black/intro_vector.png')} style={styles.ornament} />
            <Text style={styles.headingText}>{I18n.t('my.myAdvantage')}</Text>
          </View>
          <Advantages />
        </PictureCard>
      </PageScroll>
    </View>
  );
});

/**
 * Takes translation keys rather than finished texts, so the words are looked up on each rendering.
 */
const More = ({ title, text }: { title: TextKey; text: TextKey }) => (
  <View style={styles.advantage}>
    <Text style={styles.title}>{I18n.t(title)}</Text>
    <Text style={styles.text}>{I18n.t(text)}</Text>
  </View>
);

/**
 * `isBoss` travels as a route parameter and is the only difference between the two uses: false
 * from `TollanPro`, true from `Marbel`.
 */
const ExplainButton = ({ isBoss }: { isBoss: boolean }) => (
  <UIButton style={styles.button} onPress={() => NavigationService.navigate('MarbelIntroductionPage', { isBoss })}>
    <Text style={styles.buttonText}>{I18n.t('marbel.lookExplain')}</Text>
    <Image source={require('@/res/my/white_arrow.png')} />
  </UIButton>
);

/**
 * The spaces inside the tags are part of the text. JSX drops the line breaks between the
 * neighbouring phrases, so without these spaces the number would stick to the words on both sides.
 */
const Percentage = ({ children }: { children: string }) => <Text style={styles.percentage}> {children} </Text>;

/**
 * This component and the three after it must stay above `introductions`: that object reads them
 * while the module loads, and a `const` can't be read before its definition has run. `styles` may
 * stand at the end because it is read only on rendering.
 */
const Tollan = () => (
  <>
    <Image source={require('@/res/my/black/intro_ten_percent.png')} />
    <Text style={styles.sentence}>
      {I18n.t('my.getBonus')}
      <Percentage>10%</Percentage>
      {I18n.t('my.fromTeam')}
    </Text>
  </>
);

/**
 * Reads as phrase, 10%, phrase, 3%, phrase. The rates are fixed in the code, and the pictures
 * above the sentence don't follow them, so a changed rate means changing both.
 */
const Dervan = () => (
  <>
    <View style={styles.percentages}>
      <Image source={require('@/res/my/black/intro_ten_percent.png')} />
      <Image source={require('@/res/my/black/intro_plus.png')} />
      <Image source={require('@/res/my/black/intro_there_percent.png')} />
    </View>
    <Text style={styles.sentence}>
      {I18n.t('my.getPrarnerBonus')}
      <Percentage>10%</Percentage>
      {I18n.t('my.tollanAnd')}
      <Percentage>3%</Percentage>
      {I18n.t('my.wenloKomis')}
    </Text>
  </>
);

/**
 * The bare `<>` adds no view of its own, so these parts become direct children of the panel and
 * are spaced by its gap of 20.
 */
const TollanPro = () => (
  <>
    <More title="marbel.moreKomisi" text="marbel.tollanMoreKomisi" />
    <ExplainButton isBoss={false} />
  </>
);

/**
 * Two advantages with a thin line between them. The explain button belongs to the first one, so it
 * stands above the line.
 */
const Marbel = () => (
  <>
    <More title="marbel.moreKomisi" text="marbel.marbelMoreKomisi" />
    <ExplainButton isBoss />
    <View style={styles.line} />
    <More title="marbel.specialKomisi" text="marbel.specialKomisiText" />
  </>
);

/** Whoever leads nobody yet reads what Tollans get. */
const introductions: Record<Exclude<TeamRole, 'Wenlo'>, Introduction> & { Wenlo?: undefined } = {
  Tollan: {
    title: 'my.tollan',
    emblem: require('@/res/my/black/intro_tollan.png'),
    name: require('@/res/my/black/intro_tollan_text.png'),
    Advantages: Tollan,
  },
  Dervan: {
    title: 'my.dervan',
    emblem: require('@/res/my/black/intro_dervan.png'),
    name: require('@/res/my/black/intro_partner_text.png'),
    Advantages: Dervan,
  },
  'Tollan Pro': {
    title: 'marbel.tollanPro',
    emblem: require('@/res/my/black/intro_tollan_pro.png'),
    name: require('@/res/my/black/intro_tollan_pro_text.png'),
    Advantages: TollanPro,
  },
  Marbel: {
    title: 'marbel.Marbel',
    emblem: require('@/res/my/black/intro_marbel.png'),
    name: require('@/res/my/black/intro_marbel_text.png'),
    Advantages: Marbel,
  },
};

/**
 * `light` is taken out of the layout and rendered first, so the rest of the page draws over it.
 * Its automatic height replaces the picture's own height and lets the aspect ratio decide: 360
 * wide gives 500 high. `button` is at least 44 high for the finger, but its negative margins take
 * 24 off again, so it fills only 20 in the column. `ornament` is absolute so that it lies behind
 * the heading's text instead of beside it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: lookOf(true).page },
  light: { position: 'absolute', top: 0, width: '100%', height: 'auto', aspectRatio: 0.72 },
  content: { alignItems: 'center', paddingHorizontal: 16 },
  panel: {
    ...Styles.column,
    alignItems: 'center',
    gap: 20,
    marginTop: 12,
    paddingVertical: 24,
    paddingHorizontal: 20,
  },
  heading: { ...Styles.center, alignSelf: 'stretch', height: 28 },
  ornament: { position: 'absolute' },
  headingText: { ...Styles.size_16, fontWeight: '600', color: Colors.white },
  percentages: { ...Styles.row, gap: 12 },
  sentence: { ...Styles.size_16, lineHeight: 24, textAlign: 'center', color: Colors.white },
  percentage: { ...Styles.size_18, fontWeight: '700', color: '#FFD98A' },
  advantage: { alignSelf: 'stretch', gap: 8 },
  title: { ...Styles.size_18, fontWeight: '600', color: Colors.white },
  text: { ...Styles.size_12, lineHeight: 18, color: Colors.white },
  button: { ...Styles.row, alignSelf: 'flex-end', gap: 2, minHeight: 44, marginVertical: -12 },
  buttonText: { ...Styles.size_12, color: Colors.white },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
});
