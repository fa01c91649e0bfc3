import { PrizeApi } from '../PrizeApi';

/** Who has brought the user to the ladder, if anybody has. */
export async function findInviter() {
  const info = await PrizeApi.getInviter();
  return info?.upperUserId ? info : undefined;
}
