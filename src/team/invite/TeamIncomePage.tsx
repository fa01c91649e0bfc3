/*
 * Shows a static page of rules and a worked example about earning by a team. Texts come from the
 * translations and the two rule pictures from `countryPicture`; nothing is requested and no state
 * is kept.
 */
import { Image, StyleSheet, View } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { getPriceUnit } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** How leaders earn by their teams, with an example. */
export function TeamIncomePage() {
  // Read on each rendering and filled into three of the four example lines; the first line takes
  // no unit.
  const name = getPriceUnit();
  // The finished texts also serve as React keys below, so the four have to differ from one another
  // in each language.
  const example = [
    I18n.t('invite.useVantaroInvite'),
    I18n.t('invite.commissionInVantaro', { name }),
    I18n.t('invite.canEarn', { name }),
    I18n.t('invite.invite50', { name }),
  ];
  return (
    <View style={styles.page}>
      <NavBar title={I18n.t('invite.teamIncome')} />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text style={styles.title}>{I18n.t('invite.rule')}</Text>
        <Image {...countryPicture('type1')} style={styles.rule} />
        <Image {...countryPicture('type2')} style={styles.rule} />
        <Text style={styles.title}>{I18n.t('invite.example')}</Text>
        {example.map((text) => (
          <View key={text} style={styles.step}>
            <View style={styles.dot} />
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
        <Text style={styles.title}>{I18n.t('invite.watch')}</Text>
        <Text style={styles.text}>{I18n.t('invite.vantaroInfo')}</Text>
        <Image source={require('@/res/my/logo.png')} style={styles.logo} />
      </PageScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...Styles.column, gap: 12, paddingTop: 16, paddingHorizontal: 16 },
  title: { ...Styles.size_16, marginTop: 8, fontWeight: '600' },
  rule: { width: '100%', height: 'auto', aspectRatio: 4.3 },
  step: { flexDirection: 'row', gap: 10 },
  dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: Colors.red_FA0C43 },
  text: { flex: 1, lineHeight: 20, color: Colors.gray_666 },
  logo: { alignSelf: 'center', marginTop: 24 },
});
