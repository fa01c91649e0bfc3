import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { safeBottom } from '@/app/ScreenMetrics';
import { BButton } from '@/ui/buttons/BButton';

type Props = { title: string; enabled: boolean; action: () => void; style?: StyleProp<ViewStyle> };

/** The button at the foot of a form, grey until the form is complete. */
export function ActiveButton({ title, enabled, action, style }: Props) {
  return (
    <View style={[styles.foot, style]}>
      <BButton title={title} disabled={!enabled} onPress={action} />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 8, paddingHorizontal: 12, paddingBottom: safeBottom },
});
