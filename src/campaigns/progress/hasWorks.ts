import { CampaignApi } from '../CampaignApi';

/** Asks whether all these videos or links have been handed in for a campaign. */
export async function hasWorks(taskId: number, addresses: string[]) {
  const { list = [] } = (await CampaignApi.getWorks({ taskId })) ?? {};
  return addresses.every((address) => list.some(({ video }) => video === address));
}
