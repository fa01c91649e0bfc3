/*
 * Shows a full or an empty heart and runs a short animation when `isLiked` turns from false to
 * true.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/platform/useNativeDriver';

type Props = {
  isLiked: boolean;
  /** Of an empty heart. */
  tintColor?: string;
};

/** A heart, which pops when it is filled. */
export function LikeIcon({ isLiked, tintColor }: Props) {
  // Made once, by the initializer, so that each render works on the same value.
  const [scale] = useState(() => new Animated.Value(1));
  // Starts with the first `isLiked`, so a heart that is full from the beginning doesn't pop.
  const wasLiked = useRef(isLiked);
  useEffect(() => {
    if (isLiked && !wasLiked.current)
      Animated.sequence([
        Animated.timing(scale, { toValue: 1.2, duration: 50, useNativeDriver }),
        Animated.timing(scale, { toValue: 1, duration: 30, useNativeDriver }),
      ]).start();
    // Set after the comparison, or the change would never be seen.
    wasLiked.current = isLiked;
  }, [isLiked, scale]);
  return (
    <Animated.Image
      source={isLiked ? require('@/res/community/isApprove.png') : require('@/res/community/unApprove.png')}
      tintColor={isLiked ? undefined : tintColor}
      style={{ transform: [{ scale }] }}
    />
  );
}
