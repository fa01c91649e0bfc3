import type { TeamUserInfo } from '@/income/records';
import { memberLimit } from '../memberLimit';

/** How often a limit can be raised in all. */
const TRIES = 3;

type Team = Partial<Pick<TeamUserInfo, 'maxLowerCount' | 'lastMaxLowerCount' | 'remainIncreaseCount'>>;

/** Whoever may have fewer members than last month can go back to that limit on trial, a few times. */
export function raiseOffer(team: Team = {}) {
  const { lastMaxLowerCount: goal = 0, remainIncreaseCount: left = 0 } = team;
  const now = memberLimit(team);
  if (now === undefined || now >= goal || left <= 0) return undefined;
  return { now, goal, tries: `${TRIES - left}/${TRIES}` };
}

export type RaiseOffer = NonNullable<ReturnType<typeof raiseOffer>>;
