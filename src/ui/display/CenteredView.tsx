import { StyleSheet, View, type ViewProps } from 'react-native';
import { Styles } from '@/ui/Styles';

/** Fills its place, and has what it holds in the middle. */
export const CenteredView = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.view, style]} />;

const styles = StyleSheet.create({
  view: { ...Styles.center, flex: 1 },
});
