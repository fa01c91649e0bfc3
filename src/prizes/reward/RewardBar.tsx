/*
 * Lays a coloured ground and a white navigation bar over the top of a page. The page owns the
 * scroll value and passes it in; only the ground's opacity follows it, while the bar stays
 * visible.
 */
import { Animated, StyleSheet } from 'react-native';
import { useHeaderSize } from '@/ui/insets';
import { lookOf } from '@/ui/Look';
import { NavBar } from '@/ui/NavBar';

type Props = { title: string; scrolled: Animated.Value };

/** The header above the prize's picture. It lets that through until the page is scrolled. */
export function RewardBar({ title, scrolled }: Props) {
  const { height } = useHeaderSize();
  // Clamped, because scrolling goes far beyond 1: an offset of 50 still gives 1, and a negative
  // one gives 0.
  const opacity = scrolled.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <>
      <Animated.View style={[styles.ground, { height, opacity }]} />
      <NavBar white title={title} style={top} />
    </>
  );
}

const top = { position: 'absolute', top: 0, left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  ground: { ...top, backgroundColor: lookOf(true).page },
});
