import { RelationState } from '@/follows/records';
import { FollowerOrder, followerPackages } from './FollowerOrder';
import type { PaidFollow } from './PaidFollow';
import type { Person } from './Person';
import { DAY, HOUR } from './time';
import type { World } from './World';

const [ten] = followerPackages as [(typeof followerPackages)[0]];

/** How many creators wait for followers. */
const BUYERS = 24;

/** What creators have followed each other for before the world begins. */
export function makeFollows({ people, followerOrders }: World) {
  const buyers = people.filter(({ role }) => !role).slice(0, BUYERS);
  for (const [index, buyer] of buyers.entries()) {
    const order = new FollowerOrder(buyer, ten, Date.now() - (2 + index) * HOUR);
    order.deliver(index % 5, order.time + HOUR);
    followerOrders.unshift(order);
  }
  const orders = followerOrders.slice(0, 6);
  for (const person of people.filter(({ role }) => role && role !== 'newcomer')) {
    followOthers(person, orders);
    followerOrders.unshift(...buyFollowers(person));
  }
}

/** One order is complete, and the other under way: its followers stay, left, say that they are back, or are gone. */
function buyFollowers(person: Person) {
  const complete = new FollowerOrder(person, ten, Date.now() - 45 * DAY);
  complete.deliver(ten.followerCount, complete.time + 2 * DAY);

  const current = new FollowerOrder(person, ten, Date.now() - 3 * DAY);
  const [, , left, back, gone] = current.deliver(5, current.time + DAY) as PaidFollow[];
  left?.report(Date.now() - 20 * HOUR);
  back?.report(Date.now() - 30 * HOUR);
  if (back) back.relation = RelationState.answered;
  gone?.follower.unfollow(person);
  gone?.fail();
  return [current, complete];
}

/** The same from the other side. One report must be answered within minutes, another one tomorrow. */
function followOthers(person: Person, orders: FollowerOrder[]) {
  const [late, reported, answered, failed] = orders.map((order, index) => {
    person.follow(order.buyer);
    const follow = order.submit(person, Date.now() - (4 + index) * DAY);
    follow.verify();
    return follow;
  });
  late?.report(Date.now() - 46.6 * HOUR);
  reported?.report(Date.now() - 8.4 * HOUR);
  if (reported) person.unfollow(reported.followed);
  answered?.report(Date.now() - 40 * HOUR);
  if (answered) answered.relation = RelationState.answered;
  if (failed) person.unfollow(failed.followed);
  failed?.fail();
}
