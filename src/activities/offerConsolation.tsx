/*
 * Offers a smaller prize in a sheet and, on agreement, gives up the group on the server. What
 * follows depends on the code that comes back: a refusal leaves the offer open, a missing answer
 * reloads the room to find out, and success reloads it and shows the amount.
 */
import { StyleSheet } from 'react-native';
import { NO_ANSWER } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { codeOf } from '@/app/requests/codeOf';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { moneyText } from '@/app/tools/money';
import { BButton } from '@/ui/buttons/BButton';
import { Colors } from '@/ui/Colors';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { RootTop } from '@/ui/overlays/RootTop';
import { Sheet } from '@/ui/overlays/Sheet';
import { Toast } from '@/ui/overlays/Toast';
import { Text } from '@/ui/Text';
import { ActivityApi } from './ActivityApi';
import { consolationOf } from './consolationOf';
import type { ActivityRoom } from './records';

/** Offers a smaller prize at once to who gives up the room's group: see `mayGiveUpGroup`. Afterwards the room loads anew. */
export function offerConsolation(room: ActivityRoom, page: Page, reload: () => void) {
  // `oneAtATime` guards the request against a second press while the first still runs.
  const agree = oneAtATime(async () => {
    const code = await LoadingToast.during(codeOf(ActivityApi.giveUpGroup({ roomId: room.id })));
    if (code && code !== NO_ANSWER) return Toast.info(I18n.t('active.detail.withdrawFailed')); // another try may do
    // Without an answer the prize may have been paid or not, so this goes on to the reload instead
    // of inviting another try.
    if (code) Toast.info(I18n.t('error.netTimeout'));
    // The request may outlast the user's stay: whoever has left the page gets neither a reload nor
    // an alert over another one.
    if (!page.isFocused()) return;
    reload();
    if (code)
      RootTop.hide(); // the room shows whether it was paid
    else showConsolation(consolationOf(room));
  });

  RootTop.show(
    <Sheet title={I18n.t('active.team.note')} foot={<BButton title={I18n.t('active.detail.agree')} onPress={agree} />}>
      <Text style={styles.text}>
        {I18n.t('active.component.directWithdraw', { name: moneyText(room.level?.award) })}{' '}
        <Text style={styles.amount}>{moneyText(consolationOf(room))}</Text> {I18n.t('active.component.agreeDesc')}
      </Text>
    </Sheet>,
  );
}

/**
 * Gets the same `consolationOf(room)` that the sheet offered, worked out from the room as it was
 * before the reload.
 */
const showConsolation = (amount: number) =>
  showAlert({
    img: require('@/res/activity/gold.png'),
    title: I18n.t('active.component.congratulations'),
    text: (
      <>
        {I18n.t('active.component.giftWorth')} <Text style={styles.amount}>{moneyText(amount)}</Text>{' '}
        {I18n.t('active.component.addToBalance')}
      </>
    ),
    buttons: [
      { title: I18n.t('active.detail.checkBalance'), onPress: () => NavigationService.navigate('MyIncomePage') },
    ],
  });

const styles = StyleSheet.create({
  text: { lineHeight: 20, textAlign: 'center', color: Colors.gray_808080 },
  amount: { fontWeight: '600', color: Colors.red_FA0C43 },
});
