/*
 * Answers a tap on a package of followers with a sheet: one that confirms the exchange, or one
 * that leads to the recharge page when the gold falls short. Confirming sends the order and then
 * renews the user's info, unless the session has ended. The check beforehand uses the gold known
 * on the phone, while the message at the end follows the server's answer.
 */
import { NO_ANSWER, SESSION_ENDED } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { codeOf } from '@/app/requests/codeOf';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { sumOf } from '@/app/tools/money';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { showNoAnswer } from '@/ui/overlays/showNoAnswer';
import { Toast } from '@/ui/overlays/Toast';
import { InterlockApi } from '../InterlockApi';
import type { FollowingBuyConfig } from '../records';

/**
 * Just enough will do: 50 coins pay for a price of 50.
 */
export const canAfford = ({ goldCount }: FollowingBuyConfig) => sumOf(UserModel.userInfo.gold) >= goldCount;

/** Leads from a price to the followers, or to more coins. */
export function offerFollowers(followers: FollowingBuyConfig, page: Page) {
  if (canAfford(followers))
    showAlert({
      text: I18n.t('interlock.sureRedeem', { name: followers.goldCount }),
      buttons: [{ title: I18n.t('interlock.swap'), onPress: () => exchange(followers, page) }],
    });
  else
    showAlert({
      text: I18n.t('interlock.unEnough'),
      buttons: [{ title: I18n.t('interlock.recharge'), onPress: () => NavigationService.navigate('RechargeCoinPage') }],
    });
}

/** Without an answer the coins may be spent all the same: the orders show it. */
const exchange = oneAtATime(async ({ id }: FollowingBuyConfig, page: Page) => {
  const code = await LoadingToast.during(codeOf(InterlockApi.buyFollowers({ buyConfigId: id })));
  if (code === SESSION_ENDED) return;
  // Not awaited, so the message below doesn't wait for the new balance.
  updateUserInfo();
  // No answer is a code other than zero as well, so it has to be picked out before the last
  // branch, which would call the exchange failed.
  if (code === NO_ANSWER)
    showNoAnswer(page, I18n.t('interlock.orderHistory'), () => NavigationService.navigate('RechargeRecordListPage'));
  else Toast.info(I18n.t(code ? 'interlock.redeemFailed' : 'interlock.redeemSuccess'));
});
