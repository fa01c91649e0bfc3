import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { outOfSight } from './outOfSight';

/**
 * What a stack needs, so that a covered page keeps its layout. React Navigation takes it out of a browser's, unless the
 * page above is see-through. So all are, and a covered page hides itself.
 */
export const stackOptions = (page: { isFocused(): boolean }): NativeStackNavigationOptions => ({
  presentation: 'transparentModal',
  contentStyle: page.isFocused() ? undefined : outOfSight,
});
