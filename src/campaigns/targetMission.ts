import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';
import { getDayStr } from '@/app/tools/dates';
import { CampaignApi } from './CampaignApi';

const today = () => `targetMission_${getDayStr(0, 'yyyy-MM-DD')}`;

/** The targeted campaigns to show the user, once a day. None when there is nothing to show, or no answer. */
export async function checkTargetMission() {
  if (!UserModel.isLogin || (await StorageUtils.get(today(), false))) return [];
  const tasks = await CampaignApi.getOffers().catch(() => []);
  return Array.isArray(tasks) ? tasks : [];
}

export const saveShowMission = () => StorageUtils.set(today(), true);
