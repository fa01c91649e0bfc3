import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BButton } from '@/ui/buttons/BButton';
import { PageFoot } from '@/ui/PageFoot';

type Props = { title: string; enabled: boolean; action: () => void; style?: StyleProp<ViewStyle> };

/** The button at the foot of a form, grey until the form is complete. */
export const ActiveButton = ({ title, enabled, action, style }: Props) => (
  <PageFoot style={[styles.foot, style]}>
    <BButton title={title} disabled={!enabled} onPress={action} />
  </PageFoot>
);

const styles = StyleSheet.create({
  foot: { flexGrow: 1, justifyContent: 'flex-end' },
});
