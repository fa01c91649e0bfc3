/*
 * Signs a made-up user in and checks the role, theme and permissions derived from their record.
 * `signIn` writes into the one shared `UserModel`, and the functions under test read it back from
 * there. What a case leaves in the model is still there for the next, so a case sets whatever it
 * depends on.
 */
import { sharesWithMarbel, showFillInviteCode, type TeamRole, teamRole, themeIsBlack } from './role';
import type { UserInfo } from './UserInfo';
import { UserModel } from './UserModel';

const signIn = (record: Partial<UserInfo>) => {
  UserModel.saveToken('token');
  UserModel.saveUserInfo({ userId: 1, ...record });
};

// The rows follow the order of the checks in `teamRole`, where the first match wins: a partner who
// is a boss too is a Dervan. A share of 30 makes a Tollan Pro even with nobody below. At a share
// of 0, `lowerCount` decides.
test.each<[Partial<UserInfo>, TeamRole]>([
  [{ partnerStatus: true, bossStatus: true }, 'Dervan'],
  [{ bossStatus: true, lowerCount: 3 }, 'Marbel'],
  [{ bossLowerStatus: true, currentPct: 30, lowerCount: 0 }, 'Tollan Pro'],
  [{ bossLowerStatus: true, currentPct: 0, lowerCount: 2 }, 'Tollan'],
  [{ bossLowerStatus: true, currentPct: 0, lowerCount: 0 }, 'Wenlo'],
  [{}, 'Wenlo'],
])('%j is a %s', (record, role) => {
  signIn(record);
  expect(teamRole()).toBe(role);
  expect(themeIsBlack()).toBe(role !== 'Wenlo');
});

// Both the flag and a share above 0 are needed; being a partner neither gives nor takes it away.
test.each<[Partial<UserInfo>, boolean]>([
  [{ partnerStatus: true, bossLowerStatus: true, currentPct: 30 }, true],
  [{ partnerStatus: true, bossLowerStatus: true, currentPct: 0 }, false],
  [{ partnerStatus: true, currentPct: 30 }, false],
])('whether a Marbel shares with %j', (record, shares) => {
  signIn(record);
  expect(sharesWithMarbel()).toBe(shares);
});

// An `upperUserId` of 0 counts as no leader. `success` is true throughout, so the answer is a
// plain yes or no.
test.each<[string, Partial<UserInfo>, number | undefined, boolean]>([
  ['a newcomer', {}, undefined, true],
  ['a leader without a leader', { lowerCount: 5, upperUserId: 0 }, undefined, true],
  ['a member', { upperUserId: 7 }, undefined, false],
  ['a newcomer with an agent', {}, 9, false],
  ['a Marbel', { bossStatus: true }, undefined, false],
])('whether %s may enter an invitation code', (_, record, sysUserId, may) => {
  signIn(record);
  UserModel.setISInfo({ sysUserId, success: true });
  expect(showFillInviteCode()).toBe(may);
});

// Undefined is not the same as false here: it means "not known yet".
test('nobody knows it of a newcomer before their agent is known', () => {
  signIn({});
  UserModel.setISInfo({ success: false });
  expect(showFillInviteCode()).toBeUndefined();
});

// The sign-in check comes before the look at `success`, so the answer is false and not undefined.
test('someone who is not signed in sees the light profile and no code entry', async () => {
  await UserModel.clearUserInfoAndToken();
  expect([themeIsBlack(), showFillInviteCode()]).toEqual([false, false]);
});
