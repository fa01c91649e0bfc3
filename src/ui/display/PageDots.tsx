import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/Colors';

type Props = {
  count: number;
  page: number;
  /** For the pictures of a campaign. */
  large?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** One dot for each page of a `Carousel`, over its lower edge. The current one is wide. */
export function PageDots({ count, page, large, color = Colors.white, style }: Props) {
  const size = large ? 8 : 4;
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[
            styles.dot,
            { width: size, height: size, backgroundColor: color },
            index === page && styles.current,
            index === page && { width: large ? 24 : 16 },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', bottom: 5, alignSelf: 'center', flexDirection: 'row', gap: 4, pointerEvents: 'none' },
  dot: { borderRadius: 4, opacity: 0.5 },
  current: { opacity: 1 },
});
