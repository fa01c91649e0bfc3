import { AppEventBus } from '@/app/events/AppEventBus';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { type Change, submit } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { FIRST_ORDER, sortedBy } from '@/team/order';
import type { LowerUserInfo } from '@/team/records';
import { MarbelApi } from '../MarbelApi';

/** Tells every page that shows shares. */
const renew = () => AppEventBus.activate('sharesChanged');

const notSaved: Change<unknown>['refusal'] = () => I18n.t('commitFail');

/** The name of whatever changes a member's share. */
export const changeOf = ({ userId }: LowerUserInfo) => `share of ${userId}`;

/** Gives a member another share of the Marbel's commission, in percent; 0 ends it. Gives whether that is done. */
export const saveShare = (page: Page, member: LowerUserInfo, share: number | string, refusal = notSaved) =>
  submit(page, {
    name: changeOf(member),
    content: Number(share),
    send: () => MarbelApi.setShare({ currentPct: share, lowerUserId: member.userId }),
    hasArrived: async () => (await findShare(member)) === Number(share),
    renew,
    success: I18n.t('commitSuccess'),
    refusal,
  });

/** A member's share as the server has it. Only the list of all shares is sure to tell. */
export async function findShare({ userId, tiktokUserName }: LowerUserInfo) {
  const query = { page: 1, limit: 1000, lowerType: 1, ...sortedBy(FIRST_ORDER) };
  const { list } = await MarbelApi.listShares({ ...query, tiktokUserName: tiktokUserName || undefined });
  const member = list.find((member) => member.userId === userId);
  return member && (member.distributionPct ?? 0);
}

/** What those get who become Tollan Pros. */
export const baseShare = () => UserModel.userInfo.defaultPct ?? 0;

export const saveBaseShare = (page: Page, share: number) =>
  submit(page, {
    name: 'base share',
    content: share,
    send: async () => {
      await MarbelApi.setBaseShare({ defaultPct: share });
      await updateUserInfo();
    },
    hasArrived: async () => {
      await updateUserInfo();
      return baseShare() === share;
    },
    renew,
    success: I18n.t('commitSuccess'),
    refusal: notSaved,
  });
