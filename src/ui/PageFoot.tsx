import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFootSpace } from './insets';

/** What stands at the foot of a page, mostly a button. The phone's own bar never covers it. */
export function PageFoot({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const paddingBottom = useFootSpace();
  return <View style={[styles.foot, { paddingBottom }, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  foot: { paddingTop: 8, paddingHorizontal: 12 },
});
