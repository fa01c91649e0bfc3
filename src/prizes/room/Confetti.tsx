/*
 * Plays one animation on mounting: a single value runs from 0 to 1 in 1.8 seconds, and both the
 * fall and the fading of the confetti are derived from it.
 */
import { useEffect, useRef } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/platform/useNativeDriver';
import { Styles } from '@/ui/Styles';

/** The prize, on which confetti falls once. */
export function Confetti() {
  // The ref keeps the same value across renders, so the fall doesn't start again.
  const fallen = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(fallen, { toValue: 1, duration: 1800, useNativeDriver }).start();
  }, [fallen]);

  const translateY = fallen.interpolate({ inputRange: [0, 1], outputRange: [-200, 40] });
  // Fading begins at 0.7 of the way, where the confetti is at -200 + 0.7 × 240 = -32.
  const opacity = fallen.interpolate({ inputRange: [0, 0.7, 1], outputRange: [1, 1, 0] });
  return (
    <View style={styles.scene}>
      <Image source={require('@/res/activity/won.png')} />
      <Animated.Image
        source={require('@/res/activity/confetti.png')}
        style={[styles.confetti, { opacity, transform: [{ translateY }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { ...Styles.center, height: 200, overflow: 'hidden' },
  confetti: { position: 'absolute', top: 0 },
});
