/*
 * Checks from which balance on a package can be bought, also for a balance that is text or
 * unknown.
 */
import { UserModel } from '@/app/session/UserModel';
import type { FollowingBuyConfig } from '../records';
import { canAfford } from './offerFollowers';

test.each([
  [49, false],
  [50, true],
  ['51', true],
  [undefined, false],
])('%s coins buy followers for 50: %s', async (gold, isEnough) => {
  // The cast lets text and undefined past the type.
  await UserModel.saveUserInfo({ userId: 1, gold: gold as number });
  expect(canAfford({ goldCount: 50 } as FollowingBuyConfig)).toBe(isEnough);
});
