/*
 * Checks the beans a level takes, the progress towards them and the commission by level.
 */
import { UserModel } from '@/app/session/UserModel';
import { levelBean, levelProgress, missingBeans, showLevelBrokerage } from './levels';

// The level may come as text, and a missing one counts like level 3.
test.each([
  [1, 2999],
  ['2', 9999],
  [3, 10000],
  [undefined, 10000],
])('level %s is complete with %s beans', (grade, beans) => {
  expect(levelBean(grade)).toBe(beans);
});

// 1000 of 2999 beans are 33.34…%; 3400 are more than needed, so progress stops at 100% and the
// missing beans at 0.
test('a level is never more than complete', () => {
  expect(levelProgress(1000, 1)).toBe('33.344448149383126%');
  expect(levelProgress(3400, 1)).toBe('100%');
  expect(missingBeans(3400, 1)).toBe(0);
});

test.each([
  [1, 10],
  ['2', 20],
  [3, 30],
  [undefined, 30],
])('at level %s a piece brings %s', (grade, amount) => {
  UserModel.saveUserInfo({ grade: grade as number });
  expect(showLevelBrokerage({ gradeOneBrokerage: 10, gradeTwoBrokerage: 20, gradeThreeBrokerage: 30 })).toBe(amount);
});
