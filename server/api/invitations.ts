/*
 * Serves the leaderboards, the list of people somebody has invited, and the joining of a team by
 * an inviter's code. Ranks and amounts are derived from the ledgers on each request. The invited
 * people are found through the invitation income in the inviter's ledger, each entry leading to
 * the member it came from.
 */
import { Hono } from 'hono';
import type { InvitedUser, InviteRankEntry, Inviter } from '@/team/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import type { Entry } from '../world/Entry';
import { followInvitation } from '../world/followInvitation';
import { sum, total } from '../world/Ledger';
import { profileOf } from '../world/memberRecords';
import type { Person } from '../world/Person';
import { rankedLeaders } from '../world/teamRecords';
import type { World } from '../world/World';

/** How many creators each leaderboard names. */
const PLACES = 20;

/** Who invited whom, and what came of it. */
export function invitations(world: World) {
  const { people } = world;

  return new Hono<Api>()
    .get('/user/rank_list', (c) => {
      // Each row carries both numbers; the type only decides which one sorts them, sales unless it
      // is 2.
      const column = c.req.query('rankType') === '2' ? 'lowerCount' : 'salesAmount';
      const rows = people.map(asRanked).sort((a, b) => Number(b[column]) - Number(a[column]));
      return answer(c, { list: rows.slice(0, PLACES) });
    })
    .get('/user/lower_list_of_register', (c) => {
      // The status is still text here, so '0' counts as given and selects the estimated ones; only
      // a missing or empty status shows all.
      const { sidx, salesTaskStatus } = c.req.query();
      const invitations = signedIn(c).ledger.income(Income.invitation);
      const rows = invitations.sort((a, b) => b.time - a.time).map(asInvited);
      // Sorting is stable, so people with equal sales stay in the order of the first sort, the
      // newest first.
      if (sidx !== 'create_time') rows.sort((a, b) => Number(b.salesAmount) - Number(a.salesAmount));
      return answerPage(
        c,
        rows.filter((row) => !salesTaskStatus || row.salesTaskStatus === Number(salesTaskStatus)),
      );
    })
    .get('/user/rand_user', (c) => {
      const leaders = rankedLeaders(world).filter((leader) => leader.leader && leader.team.hasRoom);
      // The remainder keeps the index within the list: id 17 with 5 leaders gives index 2.
      const { profile } = leaders[world.newId() % leaders.length] as Person;
      const inviter: Inviter = { userName: profile.name, userHead: profile.head, userAccount: profile.account };
      return answer(c, inviter);
    })
    .post('/user/bind_upper_user', async (c) => {
      const person = signedIn(c);
      const { upperUserAccount } = await c.req.json();
      // A returned value is the code of the refusal and goes to the client unchanged; without one
      // the invitation has been accepted.
      const refusal = followInvitation(person, upperUserAccount);
      if (refusal) throw new Refusal(refusal, 'This code is not for you');
      return answer(c);
    });
}

/** Where the income comes from that creators are compared by. */
const EARNED = [
  Income.sales,
  Income.campaign,
  Income.prepaidCampaign,
  Income.teamSales,
  Income.teamCampaign,
  Income.partnerSales,
  Income.partnerCampaign,
  Income.prize,
];

/** A creator's place is decided by the members, or by what they have earned. */
const asRanked = (person: Person): InviteRankEntry => ({
  ...profileOf(person),
  salesAmount: total(person.ledger.income(...EARNED).filter(({ state }) => state !== 'cancelled')),
});

/**
 * Splits the invited person's own orders into open and closed revenue, leaving out cancelled ones:
 * open orders of 100 and 50 and a closed one of 30 give a `salesAmount` of 150 and a `signAmount`
 * of 30. The status, however, is that of the inviter's entry. The entry must have a member as its
 * origin, which is why only invitation income is passed in.
 */
function asInvited({ origin, state }: Entry): InvitedUser {
  const { profile, ledger } = origin.member as Person;
  const orders = ledger.orders.filter(({ isCancelled }) => !isCancelled);
  const revenue = (isOpen: boolean) => sum(orders.filter((order) => order.isOpen === isOpen).map(({ base }) => base));
  return {
    head: profile.head,
    name: profile.name,
    grade: profile.grade,
    salesAmount: revenue(true),
    signAmount: revenue(false),
    salesTaskStatus: { estimated: 0, settled: 1, cancelled: 2 }[state],
  };
}
