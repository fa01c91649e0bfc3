/*
 * Sets the level's prize against the smaller amount of consolationOf in a sheet, and on agreement
 * asks the server to give up the group. The request goes through submit, which also gets a check
 * for whether it has arrived, a renewal of the user's data and what to show afterwards. The sheet
 * and the congratulation work out the amount from the same room record.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { submit } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { moneyText } from '@/app/tools/money';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Sheet } from '@/ui/overlays/Sheet';
import { Text } from '@/ui/Text';
import { consolationOf } from './consolationOf';
import { PrizeApi } from './PrizeApi';
import { type ActivityRoom, RoomStatus } from './records';

/**
 * Serves twice: as the default of goOn and as the way to the balance in the proof. A caller's own
 * goOn changes only the button of the success alert.
 */
const openBalance = () => NavigationService.navigate('LedgerPage');

/** Offers a smaller prize at once to who gives up the room's group: see `mayGiveUpGroup`. `goOn` then shows the balance. */
export const offerConsolation = (room: ActivityRoom, page: Page, goOn = openBalance) =>
  PageOverlay.show(
    <Sheet
      title={I18n.t('active.team.note')}
      foot={<MainButton title={I18n.t('active.detail.agree')} onPress={() => giveUpGroup(room, page, goOn)} />}
    >
      <Text style={styles.text}>
        {I18n.t('active.component.directWithdraw', { name: moneyText(room.level?.award) })}{' '}
        <Text style={styles.amount}>{moneyText(consolationOf(room))}</Text> {I18n.t('active.component.agreeDesc')}
      </Text>
    </Sheet>,
  );

/** After a refusal the offer stays: another try may do. */
function giveUpGroup(room: ActivityRoom, page: Page, goOn: () => void) {
  const roomId = room.id;
  // Worked out before the request is sent, so the congratulation names the sum that belongs to the
  // record the user agreed to.
  const amount = moneyText(consolationOf(room));
  const [prize, isPaid] = [I18n.t('active.component.giftWorth'), I18n.t('active.component.addToBalance')];
  const balance = { title: I18n.t('active.detail.checkBalance'), open: openBalance };
  submit(page, {
    name: `give up the group of room ${roomId}`,
    send: () => PrizeApi.giveUpGroup({ roomId }),
    // A room that has become won shows that giving up took effect. An answer without a room counts
    // as not arrived, while a failed request rejects instead of giving false.
    hasArrived: async () => (await PrizeApi.getRoom({ roomId }))?.status === RoomStatus.won,
    renew: () => updateUserInfo(),
    success: `${prize} ${amount} ${isPaid}`,
    // Says the same as `success`, but as elements, because a plain string can't give the amount a
    // style of its own.
    showSuccess: () =>
      showAlert({
        img: require('@/res/activity/gold.png'),
        title: I18n.t('active.component.congratulations'),
        text: (
          <>
            {prize} <Text style={styles.amount}>{amount}</Text> {isPaid}
          </>
        ),
        buttons: [{ title: balance.title, onPress: goOn }],
      }),
    // The code is left aside: each refusal gets the same text.
    refusal: () => I18n.t('active.detail.withdrawFailed'),
    proof: balance,
  });
}

const styles = StyleSheet.create({
  text: { lineHeight: 20, textAlign: 'center', color: Colors.gray_808080 },
  amount: { fontWeight: '600', color: Colors.red_FA0C43 },
});
