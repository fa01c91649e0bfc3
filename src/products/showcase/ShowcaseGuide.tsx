import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getImageRes } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { safeBottom } from '@/app/ScreenMetrics';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';

/** Shows in one long picture how a product gets into the showcase. */
export function ShowcaseGuide() {
  return (
    <View style={styles.page}>
      <NavBar title={I18n.t('home.component.submission')} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={getImageRes('shareProductGuide')} style={styles.picture} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingBottom: safeBottom },
  picture: { width: '100%', height: undefined, aspectRatio: 375 / 1004 },
});
