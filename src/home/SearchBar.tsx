/*
 * Draws the wordmark and a field that opens the search page when pressed. The scroll offset comes
 * in as an animated value, from which two opposite opacities are derived, so the colours follow
 * the scrolling without a new render.
 */
import { Animated, Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { places, useSearchBarPlace } from './places';

/** How far the page is scrolled until the bar is white. */
const FADED = 678;

/** The way to the search. At the top of the page it lies on a coloured sky, which fades as the page scrolls. */
export function SearchBar({ scrolled }: { scrolled: Animated.Value }) {
  // Clamped, so that pulling the list down or scrolling past the end of the range never leaves 0
  // to 1. An offset of 339.5 gives (339.5 - 1) / 677 = 0.5.
  const opacity = scrolled.interpolate({ inputRange: [1, FADED], outputRange: [0, 1], extrapolate: 'clamp' });
  // The sky goes as the white comes: at an opacity of 0.5 both are half visible. Both layers stand
  // first in the bar, so that they lie beneath the wordmark and the field.
  const skyOpacity = Animated.subtract(1, opacity);
  return (
    <View style={useSearchBarPlace()}>
      <Animated.View style={[places.sky, { opacity: skyOpacity }]} />
      <Animated.View style={[StyleSheet.absoluteFill, styles.white, { opacity }]} />
      <Image source={require('@/res/home/homePage/wordmark.png')} accessible accessibilityLabel={I18n.t('vantaro')} />
      <UIButton style={styles.button} onPress={() => NavigationService.navigate('SearchPage')}>
        <View style={[places.searchField, styles.field]}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.grey, { opacity }]} />
          <Text style={styles.text} numberOfLines={1}>
            {I18n.t('home.searchProduct')}
          </Text>
          <Image source={require('@/res/home/homePage/search.png')} />
        </View>
      </UIButton>
    </View>
  );
}

/**
 * The button's padding of 4 widens the area that takes presses, and the margin of -4 keeps the bar
 * from growing with it.
 */
const styles = StyleSheet.create({
  white: { backgroundColor: Colors.white },
  grey: { backgroundColor: Colors.gray_F6F5FA },
  button: { flexShrink: 1, marginVertical: -4, paddingVertical: 4 },
  field: { ...Styles.between, paddingHorizontal: 12 },
  text: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_999 },
});
