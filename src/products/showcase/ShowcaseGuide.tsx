/*
 * Shows a single picture, picked by `countryPicture`, in a scroll area below a navigation bar.
 */
import { Image, StyleSheet, View } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';

/** Shows in one long picture how a product gets into the showcase. */
export function ShowcaseGuide() {
  return (
    <View style={styles.page}>
      <NavBar title={I18n.t('home.component.submission')} />
      <PageScroll>
        <Image {...countryPicture('shareProductGuide')} style={styles.picture} />
      </PageScroll>
    </View>
  );
}

/**
 * The height follows from the width: 375 wide gives 1004 high, and 750 gives 2008, so the picture
 * keeps its proportions on any screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  picture: { width: '100%', height: 'auto', aspectRatio: 375 / 1004 },
});
