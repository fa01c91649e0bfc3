import { StyleSheet, View, type ViewProps } from 'react-native';
import { useFootSpace } from './insets';

/** What stands at the foot of a page, mostly a button. The phone's own bar never covers it. */
export function PageFoot({ style, ...props }: ViewProps) {
  const paddingBottom = useFootSpace();
  return <View {...props} style={[styles.foot, { paddingBottom }, style]} />;
}

const styles = StyleSheet.create({
  foot: { paddingTop: 8, paddingHorizontal: 12 },
});
