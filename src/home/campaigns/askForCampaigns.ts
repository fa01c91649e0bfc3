import { CampaignApi } from '@/campaigns/CampaignApi';

const OPEN = 0;
const ANNOUNCED = 1;
const COMPLETED = 2;

/** Two campaigns that creators can join. */
export const askForOpen = () => askFor(OPEN);

/** Two that will come. */
export const askForAnnounced = () => askFor(ANNOUNCED);

async function askFor(status: number) {
  const { list } = await CampaignApi.list({ page: 1, limit: 2, orderField: 0, orderType: '2', status });
  return list.slice(0, 2);
}

/** What the user has completed. Who has none is a newcomer, and may like to hear what campaigns are. */
export async function askForCompleted() {
  const { list } = await CampaignApi.listMine({ page: 1, limit: 2, status: COMPLETED });
  return list;
}
