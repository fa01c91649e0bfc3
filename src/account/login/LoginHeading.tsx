/*
 * Stacks the close button, the title and an optional line of text, and leaves the closing to the
 * page through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { title: string; text?: string; onClose: () => void };

/** The top of every sign-in page: the button that closes it, and what it is for. */
export function LoginHeading({ title, text, onClose }: Props) {
  // The system's bar or a notch may cover the top of the screen; the inset moves the button below
  // it, by as much as the device needs.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.heading, { paddingTop: top }]}>
      <UIButtonWithImage
        source={require('@/res/login/black_close.png')}
        label={I18n.t('spoken.close')}
        btnStyle={styles.close}
        onPress={onClose}
      />
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {text && <Text style={styles.text}>{text}</Text>}
    </View>
  );
}

/**
 * `close` has 14 of padding for the finger, and the margin of -14 moves it back, so that its
 * picture lines up with the left edge of the title.
 */
const styles = StyleSheet.create({
  heading: { paddingBottom: 24 },
  close: { alignSelf: 'flex-start', marginLeft: -14, padding: 14 },
  title: { marginTop: 32, fontSize: 28, lineHeight: 40, fontWeight: '700' },
  text: { ...Styles.size_14, lineHeight: 22, marginTop: 8, color: Colors.gray_666 },
});
