/*
 * Checks when a new record counts as a level-up: for the same user, and with a higher grade than
 * before.
 */
import { UserModel } from '@/app/session/UserModel';
import { hasLevelUp, noticeLevelUp } from './levelUp';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

test.each([
  ['a higher level', { userId: 1, grade: 1 }, 2, true],
  ['the same level', { userId: 1, grade: 2 }, 2, false],
  ['the first level, before which there was none', { userId: 1 }, 1, false],
  ['another user', { userId: 2, grade: 1 }, 2, false],
])('%s', async (name, before, grade, isNews) => {
  // No case shows its level-up, so each begins with a token of its own.
  await UserModel.saveToken(`token ${name}`);
  noticeLevelUp({ userId: 1, grade }, before);
  expect(hasLevelUp()).toBe(isNews);
});
