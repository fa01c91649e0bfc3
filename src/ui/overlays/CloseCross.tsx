/*
 * Draws a button that closes the overlay in which it stands, and then calls `onClose` if that
 * overlay was still open.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { CloseOverlay } from './OverlayHost';

/** Closes a card in the middle of the screen, from below it. */
export function CloseCross({ onClose }: { onClose?: () => void }) {
  // Outside an overlay the context's default returns true, so there `onClose` runs on each tap.
  const close = useContext(CloseOverlay);
  return (
    <UIButtonWithImage
      source={require('@/res/good/video_close.png')}
      label={I18n.t('spoken.close')}
      btnStyle={styles.button}
      onPress={() => close() && onClose?.()}
    />
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: 10, paddingVertical: 10, paddingHorizontal: 20 },
});
