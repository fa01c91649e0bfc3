import { AppModel, type Country } from '@/app/AppModel';
import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';
import { asRecord } from '@/app/tools/untrusted';

/** An order of coins, and who made it where: nobody else can be credited for it. */
export type KeptOrder = { orderId: string; userId?: number; country: Country };

const keyOf = (mark: string) => `topup_order_${mark}`;

/**
 * The orders whose purchases may still come, by the marks that travel with them. The phone keeps them after a sign-out,
 * too: the money may be paid already.
 */
export const keptOrders = {
  /** Fails when the phone can't keep it: then nothing must be paid. */
  keep: (mark: string, orderId: string) =>
    StorageUtils.set(keyOf(mark), {
      orderId,
      userId: UserModel.userInfo.userId,
      country: AppModel.country,
    } satisfies KeptOrder),

  find: async (mark: string) => asRecord(await StorageUtils.get<KeptOrder | null>(keyOf(mark), null)),

  forget: (mark: string) => StorageUtils.remove(keyOf(mark)),
};

/** Whether it is the signed-in user's, in the country that they are in now. */
export const isOurs = ({ userId, country }: KeptOrder) =>
  UserModel.isLogin && userId === UserModel.userInfo.userId && country === AppModel.country;
