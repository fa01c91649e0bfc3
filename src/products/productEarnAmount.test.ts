/*
 * Checks the sum of commission and cashback for each user level, for visitors and for malformed
 * amounts.
 */
import { UserModel } from '@/app/session/UserModel';
import { productEarnAmount } from './productEarnAmount';

/**
 * The cashbacks differ, so each total reveals which level was counted: 1500 + 200 = 1700 can only
 * be level 2.
 */
const product = { creatorBrokerage: 1500, gradeOneBrokerage: 100, gradeTwoBrokerage: 200, gradeThreeBrokerage: 300 };

const signIn = async (grade?: number) => {
  await UserModel.saveUserInfo({ userId: 1, grade });
  await UserModel.saveToken('token');
};

// The session is shared by the tests; the visitor's test needs it cleared after the signed-in
// ones.
afterEach(() => UserModel.clearUserInfoAndToken());

test.each([
  [1, 1600],
  [2, 1700],
  [3, 1800],
  [undefined, 1800],
])('a user at level %s earns the commission and the cashback of that level', async (grade, amount) => {
  await signIn(grade);
  expect(productEarnAmount(product)).toBe(amount);
});

test('a visitor sees what the highest level earns', () => {
  expect(productEarnAmount(product)).toBe(1800);
});

test.each([
  ['texts are numbers', { creatorBrokerage: '1500', gradeThreeBrokerage: '300' }, 1800],
  ['what is missing counts as nothing', { gradeThreeBrokerage: 300 }, 300],
  ['what is no number counts as nothing', { creatorBrokerage: 'free', gradeThreeBrokerage: null }, 0],
])('%s', (_, answer, amount) => {
  expect(productEarnAmount(answer as never)).toBe(amount);
});
