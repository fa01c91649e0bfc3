/*
 * Draws a banner whose icon moves up and down while the screen is in focus, and opens the mutual
 * follow page for users who are logged in. One animated value between 0 and 1 drives the icon's
 * height and size together. An effect starts the loop when the screen gains focus and stops it
 * when focus is lost or the view goes away.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Animated, Easing, Image, StyleSheet } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { LoginHelper } from '@/app/session/LoginHelper';
import { useNativeDriver } from '@/platform/useNativeDriver';
import { UIButton } from '@/ui/buttons/UIButton';
import { places } from '../places';

/** Leads to the creators who follow each other. Its icon hops, to be noticed. */
export function FollowView() {
  // The ref keeps the first value for the component's whole life, so a render does not cut the
  // icon off from the running loop.
  const height = useRef(new Animated.Value(0)).current;
  const isShown = useIsFocused();
  useEffect(() => {
    if (!isShown) return;
    // One hop takes 200 + 800 + 800 = 1800 ms, so 1000 of them last 30 minutes.
    const hops = Animated.loop(Animated.sequence([Animated.delay(200), move(height, 1), move(height, 0)]), {
      iterations: 1000,
    });
    hops.start();
    // As the effect's cleanup, this keeps a second loop from starting on the same value when the
    // screen is shown again.
    return hops.stop;
  }, [isShown]);

  // Negative is upwards. Halfway through the rise, at 0.5, the icon stands 2.5 higher and is 1.05
  // times its size.
  const translateY = height.interpolate({ inputRange: [0, 1], outputRange: [0, -5] });
  const scale = height.interpolate({ inputRange: [0, 1], outputRange: [1, 1.1] });
  return (
    <UIButton accessibilityLabel={I18n.t('interlock.navTitle')} style={places.follow} onPress={openFollowers}>
      <Image source={countryPicture('homeFollowBg')} style={styles.picture} />
      <Animated.Image
        source={require('@/res/home/homePage/follow.png')}
        style={[styles.icon, { transform: [{ translateY }, { scale }] }]}
      />
    </UIButton>
  );
}

const move = (height: Animated.Value, toValue: number) =>
  Animated.timing(height, { toValue, duration: 800, easing: Easing.inOut(Easing.ease), useNativeDriver });

function openFollowers() {
  // Navigates just when checkLogin confirms the login.
  if (LoginHelper.checkLogin()) NavigationService.navigate('MutualFollowPage');
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  icon: { position: 'absolute', right: 14, bottom: 0, width: 72, height: 72 / 1.3 },
});
