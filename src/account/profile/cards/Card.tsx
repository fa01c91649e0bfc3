import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Look } from '@/ui/Look';

/** What belongs together on the profile lies on one card. */
export function Card({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { card } = useContext(Look);
  return <View style={[styles.card, { backgroundColor: card }, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, borderRadius: 8 },
});
