import { StyleSheet, View } from 'react-native';
import { gradient } from './gradient';

/** Lies behind the top of a page whose first card matters most. Its header is white: `<NavBar white style={clear}>`. */
export const RedSky = () => <View style={styles.sky} />;

const styles = StyleSheet.create({
  sky: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 220,
    ...gradient('linear-gradient(160deg, #FF4D6F, #FA0C43 60%, #D4003A)'),
  },
});
