import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';
import { getDayStr } from '@/app/tools/dates';
import { asList } from '@/app/tools/untrusted';
import { CampaignApi } from './CampaignApi';

const today = () => `targetMission_${getDayStr(0, 'yyyy-MM-DD')}`;

/** The targeted campaigns to show the user, once a day. None when there is nothing to show, or nobody knows. */
export async function findTargetedCampaigns() {
  if (!UserModel.isLogin || (await StorageUtils.read(today(), false).catch(() => true))) return [];
  return asList(await CampaignApi.listOffers().catch(() => []));
}

export const markTargetedShown = () => StorageUtils.set(today(), true);
