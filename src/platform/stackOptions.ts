import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/**
 * What a stack needs, so that a covered page keeps its layout. A phone's own stack sees to that itself. But on newer
 * iPhones it would leave a page with every finger that moves right, and not only with one that comes from the edge.
 */
export const stackOptions = (_page: { isFocused(): boolean }): NativeStackNavigationOptions => ({
  fullScreenGestureEnabled: false,
});
