/*
 * Draws a coin's picture beside a number. The picture is a square of `size` points, while `style`
 * reaches the number alone. Without a `count` the coin still stands there, with no number beside
 * it; 0 is shown.
 */
import { Image, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { coinsText } from './coinsText';

type Props = {
  /** Nothing while it isn't known. */
  count?: number;
  /** Of the coin. */
  size?: number;
  /** Of the number. */
  style?: StyleProp<TextStyle>;
};

/** So many coins. */
export const Coins = ({ count, size = 18, style }: Props) => (
  <View style={styles.coins}>
    <Image source={require('@/res/interlock/coin.png')} style={{ width: size, height: size }} />
    <Text style={[styles.count, style]} accessibilityLabel={coinsText(count)}>
      {count}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  coins: { ...Styles.row, gap: 4 },
  count: { fontWeight: '600' },
});
