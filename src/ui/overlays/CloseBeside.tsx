import { Pressable, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';

/** The place beside what lies over a page, for layers that nothing else closes: whoever can't see it hears of it. */
export const CloseBeside = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={I18n.t('spoken.close')}
    style={StyleSheet.absoluteFill}
    onPress={onPress}
    onAccessibilityTap={onPress} // VoiceOver would press its middle, which may be covered
  />
);
