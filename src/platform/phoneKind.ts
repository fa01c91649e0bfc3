import { Platform } from 'react-native';

export const isIOS = Platform.OS === 'ios';

/** A browser counts as an Android phone. */
export const isAndroid = !isIOS;

/** Android 8 and 9: there a web page doesn't notice that the keyboard lies over it. */
export const isOldAndroid = Platform.OS === 'android' && Platform.Version < 29;
