import { PrizeApi } from '../PrizeApi';

/** Who has brought the user to the activities; nobody also when the server doesn't say. */
export async function findInviter() {
  const info = await PrizeApi.getInviter().catch(() => undefined);
  return info?.upperUserId ? info : undefined;
}
