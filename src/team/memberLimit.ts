/** So many members a team may have when it may have any number. */
const UNLIMITED = 100_000;

type Team = { lowerCount?: number; maxLowerCount?: number | null };

/** How many members a team may have. Nothing when it may have any number, or when nobody has said. */
export function memberLimit(team?: Team) {
  const limit = team?.maxLowerCount ?? UNLIMITED;
  return limit < UNLIMITED ? limit : undefined;
}

/** Whether a team takes nobody else in. */
export const isFull = (team: Team) => (team.lowerCount ?? 0) >= (memberLimit(team) ?? Infinity);
