import * as SplashScreen from 'expo-splash-screen';
import { Platform } from 'react-native';

/** The picture that the phone shows while the application starts. */
export const splashScreen = {
  keep: () => SplashScreen.preventAutoHideAsync(),

  /** An iPhone needs a moment longer to draw the first page. */
  hide: () => setTimeout(SplashScreen.hide, Platform.OS === 'ios' ? 1800 : 0),
};
