/*
 * Runs the exchange in which creators earn coins by following others and spend them on followers.
 * All state hangs on the shared list of follower orders: each order holds its follows and counts
 * how often it was passed over. A follow is submitted, then looked at until its check is decided;
 * afterwards its `relation` moves between followed, reported and answered, depending on which side
 * speaks. Every list is worked out from the orders at the time of the request.
 */
import { type Context, Hono } from 'hono';
import { type FollowingRecord, RelationState } from '@/follows/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { FollowerOrder, followerPackages } from '../world/FollowerOrder';
import { inOrder } from '../world/inOrder';
import type { PaidFollow } from '../world/PaidFollow';
import type { Person } from '../world/Person';
import { formatTime, midnight } from '../world/time';
import type { World } from '../world/World';

/** How many creators are recommended at a time. */
const CARDS = 8;

/** Creators follow each other for coins, and exchange the coins for followers. */
export function following({ followerOrders }: World) {
  // Collected anew on each call, so follows submitted since the last request are included.
  const allFollows = () => followerOrders.flatMap(({ follows }) => follows);
  const ofPerson = (person: Person) => followerOrders.filter(({ buyer }) => buyer === person);

  /** Whoever waits for followers, except those whom the person follows already. Who was passed over comes later. */
  function recommend(person?: Person) {
    // Counts the person's follows since midnight, for whomever they were; a guest has none.
    const today = allFollows().filter(({ follower, time }) => follower === person && time > midnight()).length;
    // Filtering makes a new array, so sorting leaves the shared list alone. Orders passed over
    // equally often keep their order: with 0, 1 and 0 passes, the second one moves to the end.
    return followerOrders
      .filter(({ buyer, isOpen }) => isOpen && buyer !== person && !person?.follows.has(buyer))
      .sort((a, b) => passes(a, person) - passes(b, person))
      .slice(0, CARDS)
      .map((order) => order.recommend(today));
  }

  /** The follow that a request is about, if it is the person's business and in this state. */
  async function findFollow(c: Context<Api>, side: 'followed' | 'follower', relation: number) {
    const person = signedIn(c);
    const { followingId } = await c.req.json();
    // The person has to be on the given side, so nobody can answer their own report or act on a
    // follow between others.
    const follow = allFollows().find((one) => one.id === followingId && one[side] === person);
    // A follow that was not found has no relation and is refused here as well.
    if (follow?.relation !== relation) throw new Refusal(500, 'Nothing can be done about this follow now');
    return follow;
  }

  /** Who was reported says that they follow: the creator who reported them looks for it. */
  const answerReport = async (c: Context<Api>) => {
    const follow = await findFollow(c, 'follower', RelationState.reported);
    follow.relation = RelationState.answered;
    return answer(c);
  };

  return new Hono<Api>()
    .get('/following/recommend_list', (c) => answer(c, { recommendUserList: recommend(c.get('person')) }))
    .post('/following/submit', async (c) => {
      const person = signedIn(c);
      const { buyId, followingStatus } = await c.req.json();
      const order = followerOrders.find(({ id }) => id === buyId);
      if (!order || order.buyer === person) throw new Refusal(500, 'Nobody to follow');
      if (!followingStatus) {
        // Passing over adds one to this person's count only and creates no follow; other people
        // still see the order in its usual place.
        order.passes.set(person, passes(order, person) + 1);
        return answer(c);
      }
      const { id, check } = order.submit(person);
      return answer(c, { id, status: check.status });
    })
    .get('/following/submit_result', (c) => {
      const person = signedIn(c);
      const follow = allFollows().find(({ id, follower }) => id === Number(c.req.query('id')) && follower === person);
      if (!follow) throw new Refusal(500, 'No such follow');
      // The result may differ from one look to the next, so the client asks again while the status
      // is waiting.
      return answer(c, { result: follow.look() });
    })
    .get('/following/list', (c) => {
      const person = signedIn(c);
      // Any type but 2 lists the follows that the person received. Follows that have no relation
      // yet are left out of both lists.
      const side = c.req.query('type') === '2' ? 'follower' : 'followed';
      return answerPage(
        c,
        sorted(
          c,
          allFollows().filter((follow) => follow.relation && follow[side] === person),
        ),
      );
    })
    .post('/following/cancel_feedback', async (c) => {
      const follow = await findFollow(c, 'followed', RelationState.followed);
      // Being in the right state is not enough: the follow itself says whether it can still be
      // reported.
      if (!follow.canBeReported) throw new Refusal(500, 'Too late');
      follow.report();
      return answer(c);
    })
    .post('/following/appeal_check', async (c) => {
      const follow = await findFollow(c, 'followed', RelationState.answered);
      const { checkStatus } = await c.req.json();
      // Disbelief puts the follow back to reported, from where the follower can answer once more.
      follow.relation = checkStatus ? RelationState.followed : RelationState.reported;
      return answer(c);
    })
    .post('/following/appeal', answerReport)
    .post('/following/resubmit', answerReport)

    .get('/following/buy_config_list', (c) => answerPage(c, followerPackages))
    .post('/following/buy', async (c) => {
      const person = signedIn(c);
      const { buyConfigId } = await c.req.json();
      const chosen = followerPackages.find(({ id }) => id === buyConfigId);
      // Having exactly the price is enough: 12 coins buy a package of 12. An unknown package gets
      // the same refusal.
      if (!chosen || chosen.goldCount > person.ledger.balance('coins')) throw new Refusal(500, 'Not enough coins');
      // Goes to the front, so that among equally often passed orders the newest purchase is
      // recommended first.
      followerOrders.unshift(new FollowerOrder(person, chosen));
      return answer(c);
    })
    .get('/following/buy_list', (c) =>
      answerPage(
        c,
        ofPerson(signedIn(c)).map(({ record }) => record),
      ),
    )
    .get('/following/follower_list', (c) => {
      // Searches only the person's own orders; the id of somebody else's order gives an empty
      // list.
      const order = ofPerson(signedIn(c)).find(({ id }) => id === Number(c.req.query('orderId')));
      const follows = c.req.query('type') === '2' ? order?.failed : order?.delivered;
      return answerPage(c, sorted(c, follows ?? []));
    })

    .get('/gold/list', (c) => {
      const entries = signedIn(c).ledger.entries.filter(({ purse }) => purse === 'coins');
      // Sorts a copy, because `entries` still refers to the ledger's own array if nothing was
      // filtered into a new one.
      const newest = entries.toSorted((a, b) => b.time - a.time);
      return answerPage(
        c,
        newest.map(({ source, amount, time }) => ({ type: source, value: amount, createTime: formatTime(time) })),
      );
    });
}

/**
 * Both a guest and a person who never passed over this order count as 0.
 */
const passes = (order: FollowerOrder, person?: Person) => (person && order.passes.get(person)) ?? 0;

/** The newest first, unless the oldest are asked for. */
const sorted = (c: Context, follows: PaidFollow[]): FollowingRecord[] =>
  inOrder(follows, ({ time }) => time, c.req.query('sort') === '2' ? 1 : 2).map(({ record }) => record);
