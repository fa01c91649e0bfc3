import { UserModel } from '@/app/session/UserModel';
import type { MoneyAmount } from './money';

export const LEVEL_MAX = 3;

/** The beans that complete each level. */
const beans: Record<string, number> = { 1: 2999, 2: 9999 };

export const levelBean = (grade: number | string | undefined) => beans[grade ?? ''] ?? 10000;

/** How many beans the next level still takes. It comes only overnight, when there may be more than enough. */
export const missingBeans = (bean: number, grade: number | string | undefined) => Math.max(0, levelBean(grade) - bean);

/** How far a level is complete, as the width of a bar: "33.3%". */
export const levelProgress = (bean = 0, grade: number | string | undefined) =>
  `${Math.min(100, (100 * bean) / levelBean(grade))}%`;

type Brokerages = {
  gradeOneBrokerage?: MoneyAmount;
  gradeTwoBrokerage?: MoneyAmount;
  gradeThreeBrokerage?: MoneyAmount;
};
type Rates = { gradeOneRatePct?: number; gradeTwoRatePct?: number; gradeThreeRatePct?: number };

/** What a product earns a user of this level, a piece. */
export const showLevelBrokerage = (goods: Brokerages) => goods[`grade${ownLevel()}Brokerage`];

export const showLevelRate = (goods: Rates) => goods[`grade${ownLevel()}RatePct`];

/** Someone who isn't signed in sees what the highest level earns. */
function ownLevel() {
  const grade = Number(UserModel.userInfo.grade); // some answers carry it as a text
  return grade === 1 ? 'One' : grade === 2 ? 'Two' : 'Three';
}
