/*
 * Draws a sheet with two buttons, one to save and one to cancel. It saves nothing itself: it
 * closes the overlay that it lies in, and then hands over to `onSave`.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { useFootSpace } from '@/ui/insets';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Asks whether a picture shall be saved. Dark, like the page that it lies over. */
export function SavePictureSheet({ onSave }: { onSave: () => void }) {
  // Comes from the overlay around the sheet. The save button calls it first, and goes on to
  // `onSave` only if the result is truthy; a press for which it is falsy saves nothing.
  const close = useContext(CloseOverlay);
  const paddingBottom = useFootSpace();
  return (
    <View style={[styles.sheet, { paddingBottom }]} role="dialog" aria-modal>
      <View style={styles.handle} />
      <UIButton style={[styles.button, styles.save]} onPress={() => close() && onSave()}>
        <Text>{I18n.t('goods.savePhoto')}</Text>
      </UIButton>
      <UIButton style={styles.button} onPress={close}>
        <Text style={styles.cancel}>{I18n.t('cancel')}</Text>
      </UIButton>
    </View>
  );
}

/**
 * `save` follows `button` in the style list, so its light background wins over the dark one.
 */
const styles = StyleSheet.create({
  sheet: {
    gap: 12,
    paddingHorizontal: 16,
    borderTopStartRadius: 10,
    borderTopEndRadius: 10,
    backgroundColor: '#1D1D1D',
  },
  handle: {
    alignSelf: 'center',
    width: 29,
    height: 4,
    marginTop: 6,
    marginBottom: 16,
    borderRadius: 2,
    backgroundColor: '#414144',
  },
  button: { ...Styles.center, height: 44, borderRadius: 22, backgroundColor: '#2C2C2C' },
  save: { backgroundColor: '#BABCC2' },
  cancel: { color: '#BABCC2' },
});
