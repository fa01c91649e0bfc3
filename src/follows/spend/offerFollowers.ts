/*
 * Takes the user from a package to an exchange that they confirm, or to the top-up page when the
 * coins don't suffice. To tell whether an exchange has arrived, the newest order from before the
 * confirmation is compared with the newest one afterwards.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { submit, whenSettled } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { sumOf } from '@/app/tools/money';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { FollowApi } from '../FollowApi';
import type { FollowingBuyConfig } from '../records';

/**
 * Shared by `submit` and `whenSettled`, so that a new offer waits for the very change that is sent
 * here.
 */
const EXCHANGE = 'exchange coins';

/**
 * sumOf copes with a balance that is text or missing: for a price of 50, "51" suffices and
 * undefined doesn't.
 */
export const canAfford = ({ goldCount }: FollowingBuyConfig) => sumOf(UserModel.userInfo.gold) >= goldCount;

/** Leads from a price to the followers, or to more coins. Nobody knows the balance while an exchange is on its way. */
export const offerFollowers = (followers: FollowingBuyConfig, page: Page) =>
  askFirst(page, whenSettled(EXCHANGE), () => {
    if (canAfford(followers)) {
      // Requested before the user can confirm, so that it can't be the new order already. The
      // alert doesn't wait for it. A failure becomes undefined instead of a rejection that nobody
      // handles.
      const former = findNewestOrder().catch(() => undefined);
      showAlert({
        text: I18n.t('interlock.sureRedeem', { name: followers.goldCount }),
        buttons: [{ title: I18n.t('interlock.swap'), onPress: () => exchange(followers, former, page) }],
      });
    } else
      showAlert({
        text: I18n.t('interlock.unEnough'),
        buttons: [{ title: I18n.t('interlock.recharge'), onPress: () => NavigationService.navigate('TopUpPage') }],
      });
  });

/** `former` is the order that was the newest one before. */
const exchange = ({ id }: FollowingBuyConfig, former: Promise<number | undefined>, page: Page) =>
  submit(page, {
    name: EXCHANGE,
    send: () => FollowApi.buyFollowers({ buyConfigId: id }),
    hasArrived: async () => {
      const [before, now] = [await former, await findNewestOrder()];
      // 41 before and 42 now proves an order, 41 twice doesn't. A first order counts too, as 0
      // stands for none; undefined proves nothing.
      return before !== undefined && before !== now;
    },
    renew: () => updateUserInfo(),
    success: I18n.t('interlock.redeemSuccess'),
    refusal: () => I18n.t('interlock.redeemFailed'),
    proof: {
      title: I18n.t('interlock.orderHistory'),
      open: () => NavigationService.navigate('FollowerOrdersPage'),
    },
  });

/** Its number, or 0 where there is none. */
const findNewestOrder = async () => (await FollowApi.listFollowerOrders({ page: 1, limit: 1 })).list[0]?.id ?? 0;
