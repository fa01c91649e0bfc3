/*
 * Two writers share the tile's sideways position: the pan gesture while the tile is lifted, and an
 * effect that animates to `x` while it isn't.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';

type Props = {
  /** Where the tile rests. */
  x: number;
  y: number;
  onLift: () => void;
  /** Hears where the finger has taken the tile. */
  onMove: (x: number) => void;
  onDrop: () => void;
  children: ReactNode;
};

/** A tile that follows the finger sideways after a long press, and glides to its place otherwise. */
export function Draggable({ x, y, onLift, onMove, onDrop, children }: Props) {
  const left = useSharedValue(x);
  // `x` may change during a drag, but `translationX` counts from where the gesture began. Lifted
  // at 100 and moved by 90, the target stays 190 even if `x` has become 200.
  const [start, setStart] = useState<number>();
  const isLifted = start !== undefined;

  useEffect(() => {
    if (!isLifted) left.value = withTiming(x, { duration: 150 });
  }, [x, isLifted]);

  const drag = Gesture.Pan()
    .runOnJS(true)
    .activateAfterLongPress(300)
    .onStart(() => {
      setStart(x);
      onLift();
    })
    .onUpdate(({ translationX }) => {
      const target = (start ?? x) + translationX;
      left.value = withSpring(target, { mass: 0.5 });
      onMove(target);
    })
    .onFinalize((_, isDragged) => {
      // A press too short to become a drag ends here, too. Without this check `onDrop` would come
      // without an `onLift`.
      if (!isDragged) return;
      setStart(undefined);
      onDrop();
    });

  const style = useAnimatedStyle(() => ({ transform: [{ translateX: left.value }] }));
  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[{ position: 'absolute', top: y, zIndex: isLifted ? 1 : 0 }, style]}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
