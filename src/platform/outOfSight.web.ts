import type { ViewStyle } from 'react-native';

/** Hides a page that another one covers, and leaves its layout as it is: its lists keep their places. */
export const outOfSight = { visibility: 'hidden' } as ViewStyle;
