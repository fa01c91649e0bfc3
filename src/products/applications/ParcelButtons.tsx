/*
 * Offers two buttons for a sample request: one opens the courier's page for the parcel, the other
 * asks in an alert whether it has arrived. The tap on the second button merely opens the question,
 * and `onConfirmed` is handed on to it.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { samplePhone } from '@/platform/samplePhone';
import { BButton } from '@/ui/buttons/BButton';
import { Picture } from '@/ui/display/Picture';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import { ProductApi } from '../ProductApi';
import type { ReceiveApply } from '../records';

type Props = { apply: ReceiveApply; onConfirmed: () => void };

/** For a sample that is on its way: where it is, and that it has come. */
export const ParcelButtons = ({ apply, onConfirmed }: Props) => (
  <View style={styles.buttons}>
    <BButton outlined title={I18n.t('my.trace')} style={styles.button} onPress={() => track(apply)} />
    <BButton title={I18n.t('add')} style={styles.button} onPress={() => askWhetherReceived(apply, onConfirmed)} />
  </View>
);

/**
 * Read once, when the module loads. The host from `samplePhone` goes before the one from the
 * environment.
 */
const COURIER = samplePhone?.hosts.courier ?? process.env.EXPO_PUBLIC_COURIER_HOST;

/**
 * The shipping number is encoded so that it stays one parameter: "A&B" becomes "A%26B" instead of
 * starting a second one. Without a number, `bills` is empty.
 */
const track = ({ sendOrder = '' }: ReceiveApply) =>
  NavigationService.navigate('WebView', {
    url: `${COURIER}/track?bills=${encodeURIComponent(sendOrder)}`,
    title: I18n.t('my.trace'),
  });

function askWhetherReceived({ id, productImage }: ReceiveApply, onConfirmed: () => void) {
  const fail = () => Toast.info(I18n.t('error.systemErr'));
  const confirm = () => ProductApi.api_receive_confirm({ receiveApplyId: id }).then(onConfirmed, fail);
  // The picture shows which product is meant, as several parcels may be under way. `confirm` hangs
  // on the button alone, so closing the alert sends nothing.
  showAlert({
    children: <Picture url={productImage} askWidth={300} style={styles.picture} />,
    title: I18n.t('my.didYouGetOrder'),
    buttons: [{ title: I18n.t('my.approved'), onPress: confirm }],
  });
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
  button: { minWidth: 96 },
  picture: { alignSelf: 'center', width: 90, height: 90, borderRadius: 4 },
});
