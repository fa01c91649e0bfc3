import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { count: number; page: number; style?: StyleProp<ViewStyle> };

/** Over the lower edge of a post's pictures: a piece for each, bright as far as the one that is shown. */
export const PageLine = ({ count, page, style }: Props) =>
  count > 1 && (
    <View style={[styles.line, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.piece, index <= page && styles.bright]} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    bottom: 8,
    left: 16,
    right: 16,
    flexDirection: 'row',
    gap: 3,
    pointerEvents: 'none',
  },
  piece: { flex: 1, height: 2, borderRadius: 1, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  bright: { backgroundColor: 'rgba(255, 255, 255, 0.95)' },
});
