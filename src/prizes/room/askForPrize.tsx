/*
 * Picks the answer to a request for the prize. An open task gets an alert that leads to it; with
 * none open, settled sales lead to the ledger and unsettled ones to the waiting sheet.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import type { ActivityRoom } from '../records';
import { isSettled, openTasks } from '../roomTasks';
import { tasks } from '../tasks';
import { PrizeUnderWay } from './PrizeUnderWay';

/** Tells what is still missing for the prize, and leads there. */
export function askForPrize(room: ActivityRoom) {
  // Only the first open task is told, in the order openTasks gives.
  const [next] = openTasks(room);
  if (!next && isSettled(room)) return NavigationService.navigate('LedgerPage');
  if (!next) return PageOverlay.show(<PrizeUnderWay room={room} />);
  const { missing, goOn, open } = tasks[next];
  showAlert({
    title: I18n.t('active.detail.withdrawTipTitle'),
    text: missing(room),
    buttons: [{ title: I18n.t(goOn), onPress: () => open(room) }],
  });
}
