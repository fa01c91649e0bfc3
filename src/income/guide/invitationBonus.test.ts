/*
 * Stores a user in `UserModel` and checks which text `invitationBonus` picks.
 */
import { UserModel } from '@/app/session/UserModel';
import { invitationBonus } from './invitationBonus';

// The first user meets several conditions, and `bossStatus` wins. The third shows that a
// percentage of 0 counts as none.
test.each([
  [{ bossStatus: true, partnerStatus: true, currentPct: 40 }, 'marbel.marbelIncomeTip'],
  [{ partnerStatus: true, currentPct: 40 }, 'marbel.teamHead'],
  [{ partnerStatus: true, currentPct: 0 }, 'income.partnerCashback'],
  [{ lowerCount: 3 }, 'income.tollanCashback'],
  [{}, 'income.tollanCashback'],
])('%j is told %s', (user, text) => {
  UserModel.saveToken('token');
  UserModel.saveUserInfo({ userId: 1, ...user });
  expect(invitationBonus().text).toBe(text);
});
