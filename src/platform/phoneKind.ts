import { Platform } from 'react-native';

export const isIOS = Platform.OS === 'ios';

/** A browser counts as an Android phone. */
export const isAndroid = !isIOS;
