import { CampaignApi } from '../CampaignApi';
import { CheckStatus, type TaskWork } from '../records';

/** The videos or links that have been handed in for a campaign. */
export const worksOf = async (taskId: number) => (await CampaignApi.listWorks({ taskId }))?.list ?? [];

/** Asks whether all these have been handed in for a campaign. */
export async function hasWorks(taskId: number, addresses: string[]) {
  const works = await worksOf(taskId);
  return addresses.every((address) => isHandedIn(works, address));
}

/** Whether a video or link is among the works. One that was rejected can be handed in again, so it proves nothing. */
export const isHandedIn = (works: TaskWork[], address: string) =>
  works.some(({ video, status }) => video === address && status !== CheckStatus.failed);
