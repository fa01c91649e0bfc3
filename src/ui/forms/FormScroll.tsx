import { KeyboardAvoidingView, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { isIOS } from '@/platform/phoneKind';
import { useFootSpace } from '@/ui/insets';

/** A scrolled form. The keyboard never covers the input in use, and a tap on a button counts while it is open. */
export function FormScroll({ contentContainerStyle, ...props }: ScrollViewProps) {
  const paddingBottom = useFootSpace();
  // iOS makes room inside the scroll view. Android draws its keyboard over the page.
  return (
    <KeyboardAvoidingView behavior={isIOS ? undefined : 'padding'} style={styles.frame}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[contentContainerStyle, { paddingBottom }]}
        {...props}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
