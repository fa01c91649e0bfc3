import { AppModel } from '@/app/AppModel';
import { UserModel } from '@/app/session/UserModel';
import { MissionApi } from '@/missions/MissionApi';
import type { Task } from '@/missions/records';

export type Campaigns = {
  open: Task[];
  announced: Task[];
  /** Whether the user has never completed a campaign, and may like to hear what they are. */
  isNewcomer: boolean;
};

const OPEN = 0;
const ANNOUNCED = 1;
const COMPLETED = 2;

const nothing: Campaigns = { open: [], announced: [], isNewcomer: false };

/** Gives all at once, so that the page moves once at most. What can't be had stays as it was. */
export async function loadCampaigns(before = nothing): Promise<Campaigns> {
  const [open, announced, isNewcomer] = await Promise.all([
    askFor(OPEN).catch(() => before.open),
    askFor(ANNOUNCED).catch(() => before.announced),
    askWhetherNew().catch(() => false),
  ]);
  return { open, announced, isNewcomer };
}

async function askFor(status: number) {
  const { list } = await MissionApi.api_task_task_list_v2({ page: 1, limit: 2, orderField: 0, orderType: '2', status });
  return list.slice(0, 2);
}

/** Only Indonesia has the community, where the explanation stands. */
async function askWhetherNew() {
  if (AppModel.country !== 'ID' || !UserModel.isLogin) return false;
  const { list } = await MissionApi.api_my_task_list({ page: 1, limit: 2, status: COMPLETED });
  return list.length === 0;
}
