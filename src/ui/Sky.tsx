import { StyleSheet, View } from 'react-native';
import { gradient } from './gradient';

/** Lies behind the top of a page: of a dark one, or one whose first card matters most. Its header is white and clear. */
export const Sky = ({ color }: { color: 'dark' | 'red' }) => <View style={[styles.sky, styles[color]]} />;

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, left: 0, right: 0 },
  dark: { height: 300, ...gradient('linear-gradient(#3B2F63, #141416)') },
  red: { height: 190, ...gradient('linear-gradient(160deg, #FF4D6F, #FA0C43 60%, #D4003A)') },
});
