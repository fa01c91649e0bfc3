/*
 * Draws the top of the campaign list: a picture as wide as the window, with a title, a text and,
 * where the country's settings have a community, a button that calls `onLearnMore`. The picture
 * lies in an absolute layer behind the texts, so it takes no part in the layout.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getValueByKey } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { HeaderSpace } from '@/ui/HeaderSpace';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** How high the picture is for its width. */
const RATIO = 236 / 375;

/** Invites to join. The community is where campaigns are explained. */
export function ListHeader({ onLearnMore }: { onLearnMore: () => void }) {
  const { width } = useWindowDimensions();
  // The picture's height is only a minimum: a window 375 wide gives 236, and longer texts make the
  // header grow. At 300 the picture keeps its 236 and `sky` fills the other 64.
  return (
    <View style={[styles.header, { minHeight: width * RATIO }]}>
      <View style={StyleSheet.absoluteFill}>
        <View style={styles.sky} />
        <Image source={require('@/res/home/Mission/header_img.png')} style={{ width, height: width * RATIO }} />
      </View>
      <HeaderSpace />
      <Text style={styles.title}>{I18n.t('mission.yukFollowVantaro')}</Text>
      <Text style={styles.text}>{I18n.t('mission.moreCuanMakeEasier')}</Text>
      {getValueByKey('hasCommunity') && (
        <UIButton style={styles.more} onPress={onLearnMore}>
          <Text style={styles.moreText}>{I18n.t('mission.learnMore')}</Text>
          <Image source={require('@/res/my/my_route_button.png')} tintColor={Colors.white} />
        </UIButton>
      )}
    </View>
  );
}

/**
 * The negative margins of `more` let 44 points take the press while the column counts only 28.
 */
const styles = StyleSheet.create({
  header: { justifyContent: 'flex-end', gap: 6, paddingBottom: 48, paddingLeft: 16, paddingRight: '42%' },
  /** Above the picture, where the texts need more room. */
  sky: { flex: 1, backgroundColor: '#B8002F' },
  title: { ...Styles.size_20, fontWeight: '700', color: Colors.white },
  text: { ...Styles.size_12, color: Colors.white },
  more: { ...Styles.row, alignSelf: 'flex-start', gap: 4, minHeight: 44, marginVertical: -8 },
  moreText: { ...Styles.size_12, fontWeight: '500', color: Colors.white },
});
