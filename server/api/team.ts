/*
 * Answers what a leader asks about the team: its figures and rank, its limit of members, the
 * members themselves and their sales. Each route starts from the signed-in person, and most hand
 * the listing and the choice of period to shared helpers. Raising the limit and removing a member
 * change the world directly, so later requests see the result.
 */
import { type Context, Hono } from 'hono';
import type { TeamLimitBand } from '@/team/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { asMember, classOf } from '../world/memberRecords';
import type { Person } from '../world/Person';
import { figuresOf, periodOf, thisMonth } from '../world/statistics';
import { asRanked, rankedLeaders, teamOf } from '../world/teamRecords';
import { MEMBER_LIMITS } from '../world/teams';
import type { World } from '../world/World';
import { answerMembers, answerMembersOf, answerSales, askedPeriod, findMember } from './memberLists';

/** A creator's team: how it stands, its members, and what they sell. */
export function team(world: World) {
  return new Hono<Api>()
    .get('/team/user_info', (c) => answer(c, teamOf(signedIn(c), askedPeriod(c))))
    .get('/team/month_gmv', (c) => answer(c, figuresOf(signedIn(c).ledger.entries, thisMonth())))
    .get('/team/rank_list', (c) => answerPage(c, rankedLeaders(world).map(asRanked)))
    .get('/max_lower_count_config', (c) => {
      // Each band ends where the next one starts. The last has no next, so its maxGmv is undefined
      // and JSON.stringify leaves it out.
      const bands = MEMBER_LIMITS.map(
        ({ count, from }, index): TeamLimitBand => ({
          count,
          minGmv: from[world.country],
          maxGmv: MEMBER_LIMITS[index + 1]?.from[world.country],
        }),
      );
      return answer(c, { config: JSON.stringify(bands) });
    })
    .post('/team/increase_max_lower_count', (c) => {
      const { limit } = signedIn(c).team;
      // A raise lifts the limit to that of last month and uses up one of the raises. With now 10,
      // lastMonth 30 and one raise left, the limit becomes 30, and a second try is refused.
      if (!limit.raises || limit.now >= limit.lastMonth) throw new Refusal(500, 'The limit cannot be raised');
      limit.now = limit.lastMonth;
      limit.raises--;
      return answer(c);
    })
    .get('/team/lower_user_list', (c) => answerMembers(c, 'own', isOfClass(c)))
    .get('/team/lower_user_list_by_partner', (c) => answerMembers(c, 'all', isOfClass(c)))
    .get('/team/lower_lower_user_list', (c) => answerMembersOf(c, 'gmvEstToUpper'))
    .get('/team/lower_user_info', (c) => {
      const leader = signedIn(c);
      const member = asMember(findMember(leader.team, c.req.query('lowerUserId')), leader, periodOf(0));
      return answer(c, { ...member, distributionPct: 0 }); // only lists tell it
    })
    .post('/team/unbind', async (c) => {
      const leader = signedIn(c);
      const { lowerUserId } = await c.req.json();
      const member = findMember(leader.team, lowerUserId);
      leader.team.release(member);
      leader.team.tell(member, 'removed');
      return answer(c);
    })
    .get('/order/lower_sales_list', (c) => {
      const { userId, startTime, endTime } = c.req.query();
      const { members } = signedIn(c).team;
      // A leader may look at the sales of two levels, so the search covers the members and the
      // members of those.
      const seen = { members: members.flatMap((member) => [member, ...member.team.members]) };
      // The end moves one second past endTime, so 23:59:59 becomes midnight. Unless both times are
      // given, the period is periodOf(0).
      const period =
        startTime && endTime ? { start: Date.parse(startTime), end: Date.parse(endTime) + 1000 } : periodOf(0);
      return answerSales(c, findMember(seen, userId), 'own', period);
    });
}

/** Whether a member belongs to the class that is asked for; 0 asks for all. */
function isOfClass(c: Context) {
  // Without lowerType this is 0, and text that is no number gives NaN. Both let every member
  // through.
  const wanted = Number(c.req.query('lowerType') ?? 0);
  return (member: Person) => !wanted || classOf(member) === wanted;
}
