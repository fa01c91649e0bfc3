/*
 * Answers a wish for the prize by walking through the room's tasks in a fixed order: goods, sales,
 * group. The first one undone is told in an alert whose button leads to its page. With all three
 * done, settled sales lead to the income page, and otherwise an overlay shows that the prize is
 * under way.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { RootTop } from '@/ui/overlays/RootTop';
import type { ActivityRoom } from '../records';
import { tasksOf } from '../roomTasks';
import { openRoomGoods } from './openRoomGoods';
import { PrizeUnderWay } from './PrizeUnderWay';

/** Tells what is still missing for the prize, and leads there. */
export function askForPrize(room: ActivityRoom) {
  const { id: roomId, level, totalGmvLowerUserCount } = room;
  const tasks = tasksOf(room);
  // The order matters. A room without a level never gets past the sales branch, so the group
  // branch can count on `level`: with 3 members asked for and 1 successful it names 2. `settled`
  // comes last because sales may be reached with estimated amounts alone.
  if (!tasks.showcase) tell(I18n.t('active.detail.addShopDesc'), 'active.detail.showcase', () => openRoomGoods(room));
  else if (!tasks.sales)
    tell(I18n.t('active.detail.myEndorse', { name: moneyText(level?.targetGmv) }), 'active.detail.lookMyOrder', () =>
      NavigationService.navigate('OrderStatisticPage', { roomId }),
    );
  else if (!tasks.group)
    tell(
      I18n.t('active.detail.groupsEndorse', { name: Number(level?.inviteUserCount) - totalGmvLowerUserCount }),
      'active.detail.lookMyTeam',
      () => NavigationService.navigate('MyAwardTeamPage', { roomId }),
    );
  else if (tasks.settled) NavigationService.navigate('MyIncomePage');
  else RootTop.show(<PrizeUnderWay room={room} />);
}

const tell = (text: string, button: TextKey, onPress: () => void) =>
  showAlert({
    title: I18n.t('active.detail.withdrawTipTitle'),
    text,
    buttons: [{ title: I18n.t(button), onPress }],
  });
