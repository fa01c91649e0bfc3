/*
 * Builds what the application shows about teams: a leader as members see them, the ranking of
 * leaders, and a creator's own team. Profile fields come from `profileOf` and figures from the
 * statistics of the person's ledger. The ranking is computed anew from all people for each call of
 * `teamOf`.
 */
import type { TeamUserInfo } from '@/income/records';
import type { TeamRankItem, UpperUserInfo } from '@/team/records';
import { sum } from './Ledger';
import { classOf, profileOf, teamRevenue } from './memberRecords';
import type { Person } from './Person';
import { figuresOf, type Period, periodOf, statisticsOf } from './statistics';
import { formatTime } from './time';
import type { World } from './World';

/**
 * Counts two levels down: members with teams of 3, 0 and 2 give 5. The direct members themselves
 * are not included.
 */
const countMembersOfMembers = ({ team }: Person) => sum(team.members.map((member) => member.team.members.length));

/** A leader as the members see them. */
export function asLeader(person: Person): UpperUserInfo {
  // Period 0 has no bounds, so these are the figures of all time.
  const figures = figuresOf(person.ledger.entries, periodOf(0));
  return {
    ...profileOf(person),
    maxLowerCount: person.team.limit.now,
    lowerLowerCount: countMembersOfMembers(person),
    productQuantity: figures.salesQuantity, // pieces, whatever the name says
    lowerProductQuantity: figures.lowerSalesQuantity,
    lowerLowerProductQuantity: figures.lowerLowerSalesQuantity,
    gmvEst: figures.gmvEst,
    lowerGmvEst: figures.lowerGmvEst,
    lowerLowerGmvEst: figures.lowerLowerGmvEst,
  };
}

/** The leaders, whose team sells most first. */
export const rankedLeaders = ({ people }: World) =>
  people
    .filter(({ team }) => team.members.length)
    .map((leader) => ({ leader, revenue: teamRevenue(leader) }))
    .sort((a, b) => b.revenue - a.revenue)
    .map(({ leader }) => leader);

/**
 * The rank is just the position plus one, so the index must come from the list that
 * `rankedLeaders` has ordered.
 */
export const asRanked = (leader: Person, index: number): TeamRankItem => ({
  ...profileOf(leader),
  lowerLowerCount: countMembersOfMembers(leader),
  estGmv: teamRevenue(leader),
  rank: index + 1,
});

/** A creator's own team in a period. */
export function teamOf(person: Person, period: Period): TeamUserInfo {
  const { team, joinedAt, world } = person;
  // Counts direct members only, by the class that `classOf` gives them.
  const countOf = (wanted: number) => team.members.filter((member) => classOf(member) === wanted).length;
  // Whoever has no members is not among the ranked leaders: `indexOf` gives -1, and the rank
  // becomes 0. The rank does not depend on the period passed in.
  return {
    ...profileOf(person),
    ...statisticsOf(person, period),
    rank: rankedLeaders(world).indexOf(person) + 1,
    lowerLowerCount: countMembersOfMembers(person),
    excellentLowerCount: countOf(1),
    potentialLowerCount: countOf(2),
    generalLowerCount: countOf(3),
    maxLowerCount: team.limit.now,
    lastMaxLowerCount: team.limit.lastMonth,
    remainIncreaseCount: team.limit.raises,
    statisticalTime: formatTime(Date.now()),
    bindTime: person.leader ? formatTime(joinedAt) : '',
  };
}
