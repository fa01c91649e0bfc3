import type { Context } from 'hono';
import { type Contribution, ofMembersMember } from '@/team/contributions';
import type { LowerUserInfo, MemberSalesRow } from '@/team/records';
import { answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { inOrder } from '../world/inOrder';
import { asBrandRows, asMember, asMembersMember, asProductRow, salesOf } from '../world/memberRecords';
import type { Person } from '../world/Person';
import { type Period, periodOf } from '../world/statistics';
import type { Team } from '../world/Team';

type Column<Row> = (row: Row) => number;

export const askedPeriod = (c: Context) => periodOf(Number(c.req.query('filterType')));

/** The columns that lists of members begin with: what they sell, and what they bring, estimated and completed. */
export const columnsOf = (contribution: (row: LowerUserInfo) => Contribution): Column<LowerUserInfo>[] => [
  (row) => contribution(row).sales,
  (row) => contribution(row).estimated,
  (row) => contribution(row).completed,
];

/** Answers the rows by the column that "sort" names, counted from 1, and in the direction of "sortType". */
function answerSorted<Row>(c: Context, rows: Row[], columns: Column<Row>[]) {
  const { sort, sortType } = c.req.query();
  return answerPage(c, inOrder(rows, columns[Number(sort) - 1], sortType));
}

/** The members whom the request means, with what they have brought in its period. */
export function answerMembers(c: Context<Api>, columns: Column<LowerUserInfo>[], isMeant: (member: Person) => boolean) {
  const leader = signedIn(c);
  const rows = leader.team.members.filter(isMeant).map((member) => asMember(member, leader, askedPeriod(c)));
  return answerSorted(c, rows, columns);
}

/** The members of one of the members. */
export function answerMembersOf(c: Context<Api>) {
  const leader = signedIn(c);
  const { members } = findMember(leader.team, c.req.query('lowerUserId')).team;
  const rows = members.map((member) => asMembersMember(member, leader));
  return answerSorted(c, rows, columnsOf(ofMembersMember));
}

/** What a member has sold, by brand ("type" 1) or by product. */
export function answerSales(c: Context<Api>, member: Person, whose: Parameters<typeof salesOf>[2], period: Period) {
  const products = salesOf(member, signedIn(c), whose, period);
  const rows = c.req.query('type') === '1' ? asBrandRows(products) : products.map(asProductRow);
  return answerSorted<MemberSalesRow>(c, rows, [
    ({ salesAmountSearch }) => Number(salesAmountSearch),
    ({ salesCountSearch }) => salesCountSearch,
  ]);
}

/** The leader's member with this number. */
export function findMember({ members }: Pick<Team, 'members'>, id: unknown) {
  const member = members.find((member) => member.id === Number(id));
  if (!member) throw new Refusal(1001, 'There is no such member');
  return member;
}
