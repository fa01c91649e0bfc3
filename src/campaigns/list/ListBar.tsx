/*
 * Lays a navigation bar over the top of the page. Its dark ground is a view of its own, so the
 * fading leaves the bar's content fully visible.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';

/** The page's header. It lets the picture through until that is scrolled away. */
export function ListBar({ scrolled }: { scrolled: Animated.Value }) {
  // Clear up to 20 points, half covered at 40, solid from 60. Without the clamp an offset of 100
  // would give an opacity of 2.
  const opacity = scrolled.interpolate({ inputRange: [20, 60], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.ground, { opacity }]} />
      <NavBar title="" white style={styles.clear} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: '#0A0A0A' },
  clear: { backgroundColor: Colors.clear },
});
