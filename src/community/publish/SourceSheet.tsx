/*
 * Offers two buttons side by side, gallery and camera, in a sheet. A press first closes the sheet
 * through the `CloseOverlay` context and then reports the choice to `onChoose`, which does the
 * actual picking.
 */
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';

type Props = { title: string; onChoose: (fromCamera: boolean) => void };

/** Asks where a picture or video comes from: out of the gallery, or new from the camera. */
export function SourceSheet({ title, onChoose }: Props) {
  // Its result decides whether the press counts: `onChoose` runs only if `close()` returns
  // something truthy. Closing comes first, so the sheet has been told to go before the choice is
  // handled.
  const close = useContext(CloseOverlay);
  return (
    <Sheet title={title}>
      <View style={styles.row}>
        <UIButton
          accessibilityLabel={I18n.t('spoken.gallery')}
          style={styles.source}
          onPress={() => close() && onChoose(false)}
        >
          <Image source={require('@/res/community/gallery.png')} />
        </UIButton>
        <UIButton
          accessibilityLabel={I18n.t('spoken.camera')}
          style={styles.source}
          onPress={() => close() && onChoose(true)}
        >
          <Image source={require('@/res/community/camera.png')} />
        </UIButton>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  source: { ...Styles.center, flex: 1, height: 104, borderRadius: 12, backgroundColor: Colors.gray_F7F7F7 },
});
