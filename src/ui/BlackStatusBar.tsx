import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';

/** Stands behind a page's `WhiteStatusBar` while something white lies over the dark head. */
export function BlackStatusBar() {
  return useIsFocused() && <StatusBar barStyle="dark-content" />;
}
