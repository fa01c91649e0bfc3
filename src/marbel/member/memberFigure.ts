import { sumOf } from '@/app/tools/money';
import type { LowerUserInfo } from '@/team/records';

/** Whose figures and sales are shown, as the server numbers them: `objectType`. */
export const Whose = { own: 1, lower: 2, all: 3 } as const;
export type Whose = (typeof Whose)[keyof typeof Whose];

/** What a member brings the Marbel, and what the member's own members do. */
const parts = {
  affiliateEstimated: ['teamSalesCoinEstToUpper', 'salesCoinEstLowerToUpperUpper'],
  affiliateCompleted: ['teamSalesCoinActualToUpper', 'salesCoinActualLowerToUpperUpper'],
  campaignEstimated: ['teamTaskCoinEstToUpper', 'taskCoinEstLowerToUpperUpper'],
  campaignCompleted: ['teamTaskCoinActualToUpper', 'taskCoinActualLowerToUpperUpper'],
  sales: ['gmvEstToUpper', 'gmvEstLowerToUpperUpper'],
  pieces: ['salesQuantityToUpper', 'salesQuantityLowerToUpperUpper'],
  products: ['productQuantityToUpper', 'productQuantityLowerToUpperUpper'],
} as const;

export type MemberFigure = keyof typeof parts;

/** A figure of the member, of the member's own members, or of both. */
export function memberFigure(member: Partial<LowerUserInfo>, figure: MemberFigure, whose: Whose) {
  const [own, lower] = parts[figure];
  return sumOf(whose === Whose.lower ? 0 : member[own], whose === Whose.own ? 0 : member[lower]);
}
