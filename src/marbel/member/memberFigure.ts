import { sumOf } from '@/app/tools/money';
import { memberFields } from '@/team/memberFields';
import type { LowerUserInfo } from '@/team/records';

/** Whose figures and sales are shown, as the server numbers them: `objectType`. */
export const Whose = { own: 1, lower: 2, all: 3 } as const;
export type Whose = (typeof Whose)[keyof typeof Whose];

export type MemberFigure = keyof typeof memberFields.own;

/** What the member brings the Marbel, what the member's own members do, or both. */
export function memberFigure(member: Partial<LowerUserInfo>, figure: MemberFigure, whose: Whose) {
  const { own, lower } = memberFields;
  return sumOf(whose === Whose.lower ? 0 : member[own[figure]], whose === Whose.own ? 0 : member[lower[figure]]);
}
