import { StyleSheet, View } from 'react-native';
import { gradient } from './gradient';

/** Lies behind the top of a dark page. */
export const DarkSky = () => <View style={styles.sky} />;

const styles = StyleSheet.create({
  sky: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 300,
    ...gradient('linear-gradient(#3B2F63, #141416)'),
  },
});
