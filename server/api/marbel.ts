/*
 * Serves a leader's view of the team: its members and their sales, the shares that the leader
 * grants, and the exclusive products with the rate that the person asking gets. Lists of members
 * and sales are handed on to memberLists, which filters, sorts and pages them. The two routes for
 * shares write straight into the profiles. A member's current share also decides who passes
 * isTollanPro, so setting it to 0 takes them out of the lists narrowed by that test.
 */
import { Hono } from 'hono';
import type { ExclusiveProduct } from '@/marbel/records';
import type { BrokerageRate } from '@/products/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { exclusiveRate } from '../world/exclusive';
import type { Person } from '../world/Person';
import { shuffle } from '../world/random';
import { filtered, sorted } from '../world/selection';
import { DAY, formatTime } from '../world/time';
import type { World } from '../world/World';
import { answerMembers, answerMembersOf, answerSales, askedPeriod, findMember } from './memberLists';

/** What the numbers of "objectType" ask for. */
const WHOSE = ['all', 'own', 'lower', 'all'] as const;

/** By what the numbers of "sort" sort the exclusive products, and in which direction: see `sorted`. */
const SORTS = [
  [0, 2],
  [2, 2],
  [3, 2],
  [3, 1],
] as const;

const isTollanPro = ({ profile }: Person) => profile.currentPct > 0;

/** A Marbel's members, the commission that they share, and the products that it is on. */
export function marbel({ market, startedAt }: World) {
  return new Hono<Api>()
    .get('/team/lower_user_list_by_boss', (c) => {
      // Here 1 narrows the list to members with a share; in the boss list below it is 2 that does
      // so.
      const isMeant = c.req.query('lowerType') === '1' ? isTollanPro : () => true;
      return answerMembers(c, 'all', isMeant);
    })
    .get('/team/lower_lower_user_list_by_boss', (c) => answerMembersOf(c, 'gmvEstToUpperUpper'))
    .get('/order/lower_sales_list_by_boss', (c) => {
      const { lowerUserId, objectType } = c.req.query();
      // The number is an index: 2 gives 'lower'. A missing one becomes NaN, finds nothing and
      // falls back to 'all'.
      const whose = WHOSE[Number(objectType)] ?? 'all';
      // Only the asker's own team is searched, so the number of anybody else's member is refused.
      return answerSales(c, findMember(signedIn(c).team, lowerUserId), whose, askedPeriod(c));
    })
    .get('/boss/lower_user_list', (c) => {
      const { lowerType, tiktokUserName = '' } = c.req.query();
      // An empty name matches everybody. Only the search text is lowered, which relies on handles
      // being kept in lower case.
      const isMeant = (member: Person) =>
        member.profile.tiktok.includes(tiktokUserName.toLowerCase()) && (lowerType !== '2' || isTollanPro(member));
      // These columns replace the usual ones, so sort 1 means the number of members here, not
      // revenue.
      return answerMembers(c, 'all', isMeant, ['lowerCount', 'revenue', 'pieces']);
    })
    .post('/boss/update_default_pct', async (c) => {
      const { profile } = signedIn(c);
      const { defaultPct } = await c.req.json();
      if (!profile.bossStatus || !isShare(defaultPct)) throw new Refusal(500, 'This share is not possible');
      profile.defaultPct = Number(defaultPct);
      return answer(c);
    })
    .post('/boss/update_current_pct', async (c) => {
      const leader = signedIn(c);
      const { lowerUserId, currentPct } = await c.req.json();
      // Looked up before the share is checked, so an unknown member is refused with 1001 whatever
      // the share.
      const member = findMember(leader.team, lowerUserId);
      // Zero is allowed besides the usual range, to take a share away: 0 and 30 pass, 29 doesn't.
      const isPossible = Number(currentPct) === 0 || isShare(currentPct);
      if (!leader.profile.bossStatus || !isPossible) throw new Refusal(500, 'This share is not possible');
      member.profile.currentPct = Number(currentPct);
      return answer(c);
    })
    .get('/boss/goods_list', (c) => {
      const person = signedIn(c);
      const { productName, randValue, sort } = c.req.query();
      // A product without a rate for this person, or with a rate of 0, isn't exclusive to them and
      // drops out.
      const exclusive = filtered(market, { productName }).filter((entry) => exclusiveRate(entry, person));
      // A missing or unknown sort falls back to the first pair. Shuffling happens before sorting,
      // so the chosen column has the last word.
      const [column, direction] = SORTS[Number(sort)] ?? SORTS[0];
      return answerPage(
        c,
        sorted(shuffle(exclusive, Number(randValue)), column, direction).map(
          (entry): ExclusiveProduct => ({ ...entry.goods, brokerageRatePct: exclusiveRate(entry, person) }),
        ),
      );
    })
    .get('/boss/goods_brokerage_rate', (c) => {
      // Product ids count from 1 in the order of the market, so id 1 is at index 0. This holds
      // only while the market isn't reordered.
      const entry = market[Number(c.req.query('goodsId')) - 1];
      if (!entry) throw new Refusal(1001, 'There is no such product');
      // Odd ids get a rate that ends 20 days after the world's start, even ids an empty end. The
      // person is read without signedIn, and may be absent.
      const rate: BrokerageRate = {
        brokerageRatePct: exclusiveRate(entry, c.get('person')),
        endTime: entry.goods.id % 2 ? formatTime(startedAt + 20 * DAY) : '',
      };
      return answer(c, rate);
    });
}

/**
 * Both ends are included. Whatever isn't a number becomes NaN, fails both comparisons and is
 * refused.
 */
const isShare = (pct: unknown) => Number(pct) >= 30 && Number(pct) <= 100;
