/*
 * Draws the dialog for a version that is in the store. `showUpdateAlert` hands the fields of a
 * `StoreUpdate` to the dialog as props and puts it on the page overlay. `forced` works in two
 * places that must agree: it removes the cancel button and makes the overlay stay. The update
 * button leads to `openStore`.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { StoreUpdate } from './checkVersion';
import { openStore } from './openStore';

/** Offers the newest version, or insists on it. */
function UpdateAlert({ forced, news }: StoreUpdate) {
  // The index can serve as key because the lines of one update keep their order, and two equal
  // lines would clash as keys. Without news the list is simply empty.
  return (
    <View style={[Styles.dialog, styles.card]} role="dialog" aria-modal>
      <Image source={require('@/res/nodata/unsupport.png')} style={styles.image} />
      <Text style={styles.title}>{I18n.t('component.latestUpdates')}</Text>
      <ScrollView style={styles.news}>
        {news.map((line, index) => (
          <View key={index} style={styles.line}>
            <View style={styles.dot} />
            <Text style={styles.text}>{line}</Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        {!forced && (
          <SheetButton
            title={I18n.t('cancel')}
            outlined
            style={[styles.button, styles.cancel]}
            textStyle={styles.cancelText}
          />
        )}
        <MainButton title={I18n.t('component.updateNow')} style={styles.button} onPress={openStore} />
      </View>
    </View>
  );
}

/**
 * `forever` follows `forced`: an update that is only offered must not hold the user, one that is
 * required must.
 */
export const showUpdateAlert = (update: StoreUpdate) =>
  PageOverlay.show(<UpdateAlert {...update} />, { isCenter: true, forever: update.forced });

/**
 * The news takes the height it needs up to 100 and scrolls beyond that, so long news can't push
 * the buttons away. The buttons share the row equally through `flex: 1`; when the update is
 * forced, the remaining one fills it.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 18 },
  image: { alignSelf: 'center', width: 173, height: 173, resizeMode: 'contain' },
  title: { ...Styles.size_16, marginVertical: 12, fontWeight: '600', textAlign: 'center' },
  news: { flexGrow: 0, flexShrink: 1, maxHeight: 100 },
  line: { flexDirection: 'row', gap: 8, marginBottom: 4 },
  dot: { width: 4, height: 4, marginTop: 6, borderRadius: 2, backgroundColor: Colors.gray_999 },
  text: { ...Styles.size_12, flex: 1, color: Colors.gray_666 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  button: { flex: 1, paddingHorizontal: 2 },
  cancel: { borderColor: Colors.gray_CCC },
  cancelText: { color: Colors.gray_666 },
});
