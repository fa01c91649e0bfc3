/*
 * Draws one square tile whose rotation and scale follow the drag state it is given: an effect
 * starts the animations when that state changes, and the animated style turns both values into one
 * transform.
 */
import { useEffect } from 'react';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import type { TileState } from './DragAndDrop';

/** A coloured tile. All wobble while one is dragged, which is larger than the others. */
export function DragItemView({ color, tileSize, draggingActive, isActive }: TileState & { color: string }) {
  const shake = useSharedValue(0);
  const scale = useSharedValue(1);

  useEffect(() => {
    // Assigning 0 also ends the endless repeat, which would otherwise go on after the drop.
    shake.value = draggingActive ? withRepeat(withTiming(1, { duration: 150, easing: Easing.linear }), -1) : 0;
    scale.value = withTiming(draggingActive ? (isActive ? 1.1 : 0.9) : 1, { duration: 100 });
  }, [draggingActive, isActive]);

  // The angle starts and ends at 0, so a repeat begins without a jump.
  const style = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(shake.value, [0, 0.3, 0.7, 1], [0, -3, 3, 0])}deg` }, { scale: scale.value }],
  }));
  return (
    <Animated.View style={[{ width: tileSize, height: tileSize, borderRadius: 8, backgroundColor: color }, style]} />
  );
}
