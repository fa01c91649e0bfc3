/*
 * Decides what a press on sharing leads to, from the cheapest question to the dearest. Login comes
 * first, then the inviter's code, then the team's limit, and the server is asked just where the
 * answer is not at hand. Both requests go through askFirst, whose callback makes the decision.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { LoginHelper } from '@/app/session/LoginHelper';
import { getISInfo } from '@/app/session/refreshUser';
import { hasLeader, isTopRole, showFillInviteCode } from '@/app/session/role';
import { getMyShareUrl } from '@/app/share/getMyShareUrl';
import { openShare } from '@/app/share/openShare';
import { IncomeApi } from '@/income/IncomeApi';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { isFull } from './memberLimit';
import { showLimit } from './showLimit';

/** Shares the user's invitation, unless the user's team is full or the user must enter an inviter's code first. */
export function shareMyCode(page: Page) {
  if (!LoginHelper.checkLogin()) return;
  const needsCode = showFillInviteCode();
  // Undefined means not known yet, unlike false, so this test must precede the plain one below.
  // The callback reads showFillInviteCode again, and a still unknown answer shares.
  if (needsCode === undefined)
    return askFirst(page, getISInfo(), () => (showFillInviteCode() ? askForCode() : share()));
  if (needsCode) return askForCode();
  if (isTopRole() || !hasLeader()) return share();
  return askFirst(page, IncomeApi.getFigures({ filterType: 0 }), (team) => {
    if (isFull(team ?? {})) showLimit('team.reachLimit', 'team.reachLimitText');
    else return share(); // also when nobody knows
  });
}

const share = () => openShare(I18n.t('team.increaseWenlo'), getMyShareUrl());

const askForCode = () =>
  showAlert({
    text: I18n.t('team.startFriend'),
    buttons: [
      { title: I18n.t('cancel') },
      { title: I18n.t('team.undangCode'), onPress: () => NavigationService.navigate('InviterCodePage') },
    ],
  });
