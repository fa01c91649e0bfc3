/*
 * Checks which amounts make up the balance for whom.
 */
import type { UserInfo } from '@/app/session/UserInfo';
import { balanceOf } from './balance';

const money = { unlockCoin: 150000, salesCoinEstimated: 20000, taskCoinEstimated: 5000, teamCoinEstimated: 0 };
/**
 * Adds 3000 to 175000 only with one of the two statuses. The string must be added as a number, not
 * appended.
 */
const ofTeams = { partnerSalesCoinEstimated: 1000, partnerTaskCoinEstimated: '2000' };

test.each<[number, Partial<UserInfo>]>([
  [175000, { ...money, teamTaskCoinEstimated: 0 }],
  [175000, { ...money, ...ofTeams }],
  [178000, { ...money, ...ofTeams, partnerStatus: true }],
  [178000, { ...money, ...ofTeams, bossStatus: true }],
  [0, {}],
])('%i is the balance of %j', (balance, user) => {
  expect(balanceOf(user)).toBe(balance);
});
