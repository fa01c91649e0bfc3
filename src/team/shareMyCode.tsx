import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { LoginHelper } from '@/app/session/LoginHelper';
import { hasAgent, hasLeader, isTopRole } from '@/app/session/role';
import { getMyShareUrl } from '@/app/share/getMyShareUrl';
import { openShare } from '@/app/share/openShare';
import { IncomeApi } from '@/income/IncomeApi';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { isFull } from './memberLimit';
import { showLimit } from './showLimit';

/** Shares the user's invitation, unless the user's team is full or the user must enter an inviter's code first. */
export const shareMyCode = oneAtATime(async (page: Page) => {
  if (!LoginHelper.checkLogin()) return;
  if (!isTopRole()) {
    if (!hasLeader() && !hasAgent()) return askForCode();
    const hasNoRoom = hasLeader() && (await isTeamFull());
    if (!page.isFocused()) return;
    if (hasNoRoom) return showLimit('team.reachLimit', 'team.reachLimitText');
  }
  await openShare(I18n.t('team.increaseWenlo'), getMyShareUrl());
});

/** When nobody knows, the user may share. */
async function isTeamFull() {
  const team = await LoadingToast.during(IncomeApi.getFigures({ filterType: 0 }).catch(() => null));
  return isFull(team ?? {});
}

const askForCode = () =>
  showAlert({
    text: I18n.t('team.startFriend'),
    buttons: [
      { title: I18n.t('cancel') },
      { title: I18n.t('team.undangCode'), onPress: () => NavigationService.navigate('InviterCodePage') },
    ],
  });
