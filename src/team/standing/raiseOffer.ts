import { sumOf } from '@/app/tools/money';
import type { TeamUserInfo } from '@/income/records';
import { memberLimit } from '../memberLimit';

/** How often a limit can be raised in all. */
const TRIES = 3;

type Team = Partial<Pick<TeamUserInfo, 'maxLowerCount' | 'lastMaxLowerCount' | 'remainIncreaseCount'>>;

/** Whoever may have fewer members than last month can go back to that limit on trial, a few times. */
export function raiseOffer(team: Team = {}) {
  const [goal, left] = [sumOf(team.lastMaxLowerCount), sumOf(team.remainIncreaseCount)];
  const now = memberLimit(team);
  if (now === undefined || now >= goal || left <= 0) return undefined;
  return { now, goal, tries: `${TRIES - left}/${TRIES}` };
}

export type RaiseOffer = NonNullable<ReturnType<typeof raiseOffer>>;
