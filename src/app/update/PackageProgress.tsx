/*
 * Covers the page with a spinner and a percentage while a package loads. `showProgress` writes the
 * text into an observable box, and the observing `Progress` draws it again, so the overlay itself
 * is shown only once.
 */
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Text } from '@/ui/Text';

const text = observable.box('');

/** While a package loads, nothing else can be done. */
const Progress = observer(() => (
  <View style={styles.box}>
    <ActivityIndicator size="large" color={Colors.white} />
    <Text style={styles.text}>{text.get()}</Text>
  </View>
));

/**
 * One element for all calls, so that comparing it with `PageOverlay.element` tells whether this
 * layer is the one shown.
 */
const layer = <Progress />;

/** Says how much of the new package has come, from 0 to 1. */
export function showProgress(share: number) {
  // 0.456 reads "46%". A share that is NaN or infinite leaves the percentage out.
  const percent = Number.isFinite(share) ? `${Math.round(share * 100)}%` : '';
  runInAction(() => text.set(I18n.t('component.update') + percent));
  if (PageOverlay.element !== layer) PageOverlay.show(layer, { isCenter: true, forever: true });
}

/**
 * Leaves any other overlay alone, so it may be called even if no progress was ever shown.
 */
export function hideProgress() {
  if (PageOverlay.element === layer) PageOverlay.hideNoAnimated();
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16, borderRadius: 4, backgroundColor: Colors.gray_000_75 },
  text: { lineHeight: 20, textAlign: 'center', color: Colors.white },
});
