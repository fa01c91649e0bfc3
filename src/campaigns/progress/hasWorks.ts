import { CampaignApi } from '../CampaignApi';

/** The videos or links that have been handed in for a campaign. */
export const worksOf = async (taskId: number) => (await CampaignApi.listWorks({ taskId }))?.list ?? [];

/** Asks whether all these have been handed in for a campaign. */
export async function hasWorks(taskId: number, addresses: string[]) {
  const works = await worksOf(taskId);
  return addresses.every((address) => works.some(({ video }) => video === address));
}
