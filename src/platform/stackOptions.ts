import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** What a stack needs, so that a covered page keeps its layout. A phone's own stack sees to that itself. */
export const stackOptions = (_page: { isFocused(): boolean }): NativeStackNavigationOptions => ({});
