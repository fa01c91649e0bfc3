import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';

/** A page with a dark head holds this: while it is in view, the phone's clock and battery are white. */
export function WhiteStatusBar() {
  return useIsFocused() && <StatusBar barStyle="light-content" />;
}
