import type { TeamUserInfo } from '@/income/records';

/** How often a limit can be raised in all. */
const TRIES = 3;

type Team = Partial<Pick<TeamUserInfo, 'maxLowerCount' | 'lastMaxLowerCount' | 'remainIncreaseCount'>>;

/** Whoever may have fewer members than last month can go back to that limit on trial, a few times. */
export function raiseOffer({ maxLowerCount = 0, lastMaxLowerCount = 0, remainIncreaseCount = 0 }: Team = {}) {
  if (!(maxLowerCount < lastMaxLowerCount && remainIncreaseCount > 0)) return undefined;
  return { now: maxLowerCount, goal: lastMaxLowerCount, tries: `${TRIES - remainIncreaseCount}/${TRIES}` };
}

export type RaiseOffer = NonNullable<ReturnType<typeof raiseOffer>>;
