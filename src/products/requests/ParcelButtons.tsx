/*
 * Offers two actions for a sent sample: tracking the parcel in a web view, and confirming its
 * arrival. Confirming goes through an alert first; only its button starts the submission, and
 * `onConfirmed` is called once that has ended without a failure.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { submit } from '@/app/requests/submit';
import { samplePhone } from '@/platform/samplePhone';
import { MainButton } from '@/ui/buttons/MainButton';
import { Picture } from '@/ui/display/Picture';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { ProductApi } from '../ProductApi';
import type { ReceiveApply } from '../records';

type Props = { apply: ReceiveApply; onConfirmed?: () => void };

/** For a sample that is on its way: where it is, and that it has come. */
export function ParcelButtons({ apply, onConfirmed }: Props) {
  const page = useNavigation();
  return (
    <View style={styles.buttons}>
      <MainButton outlined title={I18n.t('my.trace')} style={styles.button} onPress={() => track(apply)} />
      <MainButton
        title={I18n.t('add')}
        style={styles.button}
        onPress={() => askWhetherReceived(apply, page, onConfirmed)}
      />
    </View>
  );
}

/**
 * The sample phone's host wins where there is one; otherwise the host comes from the environment.
 */
const COURIER = samplePhone?.hosts.courier ?? process.env.EXPO_PUBLIC_COURIER_HOST;

/** The status by which the list of requests is asked for those that have come. */
const RECEIVED = 4;

/**
 * The number is encoded so that a character such as & or # stays inside `bills`. A missing number
 * becomes an empty parameter.
 */
const track = ({ sendOrder = '' }: ReceiveApply) =>
  NavigationService.navigate('WebViewPage', {
    url: `${COURIER}/track?bills=${encodeURIComponent(sendOrder)}`,
    title: I18n.t('my.trace'),
  });

function askWhetherReceived({ id, productImage }: ReceiveApply, page: Page, onConfirmed?: () => void) {
  // The request's id is part of the name, so confirmations of different samples have different
  // names.
  const confirm = () =>
    submit(page, {
      name: `confirm sample ${id}`,
      send: () => ProductApi.confirmSample({ receiveApplyId: id }),
      // Looks for this request among the first 100 that the server lists as received; finding its
      // id means that the confirmation got through.
      hasArrived: async () => {
        const { list } = await ProductApi.listSamples({ page: 1, limit: 100, status: RECEIVED });
        return list.some((known) => known.id === id);
      },
      // A failure skips the callback, so the caller isn't told of an arrival that wasn't
      // confirmed.
      renew: (failure) => !failure && onConfirmed?.(),
      refusal: () => I18n.t('error.systemErr'),
    });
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
