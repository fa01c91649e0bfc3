import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asNumber } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';

const TUTORIAL = 1;

/** The picture's own, for links that know none. */
const RATIO = 375 / 1168;

/** A long picture that explains how to apply for affiliation. Only links lead here, and they know how long it is. */
export function TutorialPicturePage({ route }: PageProps<'TutorialPicturePage'>) {
  const [width = 0, height = 0] = [asNumber(route.params?.width), asNumber(route.params?.height)];
  const hasSize = width > 0 && height > 0;
  const hasTitle = hasSize && asNumber(route.params?.imgType) === TUTORIAL;
  return (
    <View style={styles.page}>
      <NavBar title={hasTitle ? I18n.t('home.affiliateTutorial') : ''} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <Image
          {...countryPicture('affiliateTutorial')}
          resizeMode="stretch"
          style={[styles.picture, { aspectRatio: hasSize ? width / height : RATIO }]}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  picture: { width: '100%', height: 'auto', marginTop: -1 },
});
