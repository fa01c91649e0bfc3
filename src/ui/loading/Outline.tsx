import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { width: DimensionValue; height?: number; style?: StyleProp<ViewStyle> };

/** Keeps the place of a text that isn't known yet. */
export const Outline = ({ width, height = 14, style }: Props) => (
  <View style={[styles.outline, { width, height }, style]} />
);

const styles = StyleSheet.create({
  outline: { borderRadius: 4, backgroundColor: 'rgba(128, 128, 128, 0.15)' },
});
