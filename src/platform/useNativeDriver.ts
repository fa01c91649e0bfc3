import { Platform } from 'react-native';

/** Whether the phone's own side draws an animation, however busy the script is. A browser has no such side, and warns. */
export const useNativeDriver = Platform.OS !== 'web';
