import type { Context } from 'hono';
import type { SalesField } from '@/team/contributions';
import { answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { inOrder } from '../world/inOrder';
import {
  asBrandRows,
  asMember,
  asMembersMember,
  asProductRow,
  contributionOf,
  salesOf,
  type Whose,
} from '../world/memberRecords';
import type { Person } from '../world/Person';
import { type Period, periodOf } from '../world/statistics';
import type { Team } from '../world/Team';

export const askedPeriod = (c: Context) => periodOf(Number(c.req.query('filterType')));

/** The rows by the column that "sort" names, counted from 1, and in the direction of "sortType". */
function inAskedOrder<Row>(c: Context, rows: Row[], columns: readonly (keyof Row)[]) {
  const { sort, sortType } = c.req.query();
  const column = columns[Number(sort) - 1];
  return inOrder(rows, column && ((row) => Number(row[column])), sortType);
}

/** What most lists of members can be sorted by. */
const COLUMNS: Column[] = ['revenue', 'estimated', 'completed', 'lowerCount'];
type Column = keyof ReturnType<typeof contributionOf> | 'lowerCount';

/** Members, and members' members, by what they have brought whoever asks. */
function sortMembers(c: Context<Api>, members: Person[], whose: Whose, columns = COLUMNS) {
  const rows = members.map((member) => ({
    member,
    lowerCount: member.team.members.length,
    ...contributionOf(member, signedIn(c), whose, askedPeriod(c)),
  }));
  return inAskedOrder(c, rows, columns).map(({ member }) => member);
}

/** The members whom the request means, with what they have brought in its period, alone or with their own members. */
export function answerMembers(c: Context<Api>, whose: Whose, isMeant: (member: Person) => boolean, columns?: Column[]) {
  const leader = signedIn(c);
  const members = sortMembers(c, leader.team.members.filter(isMeant), whose, columns);
  const rows = members.map((member) => asMember(member, leader, askedPeriod(c)));
  return answerPage(c, rows);
}

/** The members of one of the members. */
export function answerMembersOf(c: Context<Api>, sales: SalesField) {
  const leader = signedIn(c);
  const { team } = findMember(leader.team, c.req.query('lowerUserId'));
  const rows = sortMembers(c, team.members, 'own').map((member) => asMembersMember(member, leader, sales));
  return answerPage(c, rows);
}

/** What a member has sold, by brand ("type" 1) or by product. */
export function answerSales(c: Context<Api>, member: Person, whose: Whose, period: Period) {
  const products = salesOf(member, signedIn(c), whose, period);
  const rows = c.req.query('type') === '1' ? asBrandRows(products) : products.map(asProductRow);
  return answerPage(c, inAskedOrder(c, rows, ['salesAmountSearch', 'salesCountSearch']));
}

/** The leader's member with this number. */
export function findMember({ members }: Pick<Team, 'members'>, id: unknown) {
  const member = members.find((member) => member.id === Number(id));
  if (!member) throw new Refusal(1001, 'There is no such member');
  return member;
}
