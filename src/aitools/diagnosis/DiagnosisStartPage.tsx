/*
 * Introduces the account check with the user's picture and name, a list of benefits that scrolls,
 * and a start button below it. The button goes through `begin`, which opens the run page if a
 * TikTok name is known, and otherwise shows an alert that leads to the page for binding one. The
 * check itself is requested by the run page.
 */
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import type { TextKey } from '@/i18n/Translations';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { PageFoot } from '@/ui/PageFoot';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { AccountHead } from './AccountHead';

/** Tells what a check of the user's TikTok account brings, and begins it. */
export const DiagnosisStartPage = () => (
  <View style={styles.page}>
    <NavBar title={I18n.t('diagnosis.accountAnalysis')} />
    <PageScroll style={styles.middle}>
      <AccountHead />
      {benefits.map(({ icon, title, text }) => (
        <View key={title} style={styles.benefit}>
          <Image source={icon} />
          <View style={styles.texts}>
            <Text style={styles.title}>{I18n.t(title)}</Text>
            <Text style={styles.text}>{I18n.t(text)}</Text>
          </View>
        </View>
      ))}
    </PageScroll>
    <PageFoot>
      <MainButton title={I18n.t('diagnosis.startAnalysis')} onPress={begin} />
    </PageFoot>
  </View>
);

/**
 * Reads the name when the button is pressed, so one that was bound in the meantime counts. An
 * empty name is treated like a missing one.
 */
function begin() {
  if (UserModel.userInfo.tiktok) return NavigationService.navigate('DiagnosisRunPage');
  showAlert({
    img: require('@/res/popup/tiktok.png'),
    title: I18n.t('diagnosis.noUserName'),
    text: I18n.t('diagnosis.uploadVideo'),
    buttons: [
      { title: I18n.t('diagnosis.verifyNow'), onPress: () => NavigationService.navigate('BindTiktokNamePage') },
    ],
  });
}

/**
 * Can stand below the component because it is read only on rendering, when the whole module has
 * been evaluated. The titles double as React keys, so no two benefits may share one.
 */
const benefits: { icon: ImageProps['source']; title: TextKey; text: TextKey }[] = [
  {
    icon: require('@/res/my/dialogsis/first.png'),
    title: 'diagnosis.accountAnalysis',
    text: 'diagnosis.accountAnalyText',
  },
  {
    icon: require('@/res/my/dialogsis/second.png'),
    title: 'diagnosis.weightCheck',
    text: 'diagnosis.weightCheckText',
  },
  {
    icon: require('@/res/my/dialogsis/third.png'),
    title: 'diagnosis.optimization',
    text: 'diagnosis.optimizationText',
  },
];

/**
 * `middle` takes the height that the bar and the foot leave over, which keeps the button at the
 * bottom however short the list is.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  middle: { flex: 1 },
  benefit: { ...Styles.row, gap: 12, paddingVertical: 12, paddingHorizontal: 24 },
  texts: { flex: 1, gap: 4 },
  title: { fontWeight: '500' },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
});
