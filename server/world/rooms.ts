import { sum } from './Ledger';
import type { Level } from './levels';
import type { Person } from './Person';
import { Room } from './Room';
import { DAY } from './time';
import type { World } from './World';

type Course = {
  daysAgo: number;
  /** Which part of the required products is in the showcase. */
  showcase: number;
  /** How many members there are, and whether they have sold enough. */
  members?: number;
  successful?: boolean;
  /** How long ago the prize was paid. */
  paid?: number;
};

/** Where other creators are who play a level. Newcomers may join the first of them. */
const COURSES: Course[] = [
  { daysAgo: 3, showcase: 0.5, members: 2 },
  { daysAgo: 0, showcase: 0 },
  { daysAgo: 9, showcase: 0.5, members: 1, successful: true },
  { daysAgo: 12, showcase: 0.5, members: Infinity },
  { daysAgo: 34, showcase: 0.5, members: 1 },
];
const DONE = { daysAgo: 28, showcase: 1, members: 3, successful: true };
const WON = { daysAgo: 56, showcase: 1, members: 3, successful: true, paid: 25 };

/** Who plays on the ladder when the world begins. A newcomer and a Dervan have nobody yet who has invited them. */
export function makeRooms({ people, levels }: World) {
  const [first, second, third, closed, last] = levels as [Level, Level, Level, Level, Level];
  const others = people.filter(({ role }) => !role);
  const inRole = (role: Person['role']) => people.find((person) => person.role === role) as Person;
  const [wenlo, tollan, tollanPro, marbel] = [inRole('wenlo'), inRole('tollan'), inRole('tollanPro'), inRole('marbel')];
  const open = (person: Person, level: Level, course: Course) => openRoom(person, level, course, others);

  // Those who sell most have done all tasks; some have been paid
  const players = others.toSorted((a, b) => soldSince(b, Date.now() - 28 * DAY) - soldSince(a, Date.now() - 28 * DAY));
  for (const level of [third, second, first]) open(players.shift() as Person, level, DONE);
  for (const level of [second, first]) open(players.shift() as Person, level, WON);
  for (const level of [first, second, third])
    for (const course of COURSES) open(players.shift() as Person, level, course);
  for (const level of [closed, last]) open(players.shift() as Person, level, { daysAgo: 3, showcase: 0.5 });

  open(wenlo, first, { daysAgo: daysSinceSelling(wenlo, Number(first.targetGmv) / 2), showcase: 0.7, members: 1 });
  open(tollan, first, WON);
  open(tollan, second, { daysAgo: 24, showcase: 1, members: 2, successful: true }); // done
  open(tollanPro, first, WON);
  open(tollanPro, second, { daysAgo: 33, showcase: 0.5, members: 1 }); // time was over
  open(marbel, first, { daysAgo: 25, showcase: 1, members: 2 }); // only the group isn't done
  for (const person of [wenlo, tollan, tollanPro]) person.climb.inviter = person.leader;
  marbel.climb.inviter = players[0];
}

function openRoom(owner: Person, level: Level, course: Course, others: Person[]) {
  const startedAt = Date.now() - course.daysAgo * DAY;
  const room = new Room(owner, level, startedAt);
  owner.climb.rooms.unshift(room);

  const added = room.requiredGoods.slice(0, Math.floor(course.showcase * level.goodsCount));
  for (const { goods } of added) owner.climb.showcase.set(goods.id, startedAt);

  const hasSold = (person: Person) => soldSince(person, startedAt, room.endsAt) >= level.memberTarget;
  const suited = others.filter((person) => person !== owner && hasSold(person) === !!course.successful);
  const places = Math.min(course.members ?? 0, level.maxRoomUserCount);
  const seat = owner.id % (suited.length - places); // not the same ones everywhere
  for (const person of suited.slice(seat, seat + places)) room.invite(person, startedAt);

  if (course.paid) room.pay(Number(level.award), Date.now() - course.paid * DAY);
}

/** How long it took somebody to sell as much, at most, until now. */
function daysSinceSelling({ ledger }: Person, amount: number) {
  let sold = 0;
  const newestFirst = ledger.orders.toSorted((a, b) => b.time - a.time);
  const next = newestFirst.find(({ base }) => {
    sold += base;
    return sold > amount;
  });
  return (Date.now() - Number(next?.time) - 1) / DAY;
}

const soldSince = ({ ledger }: Person, start = 0, end = Date.now()) =>
  sum(ledger.orders.filter(({ time }) => time >= start && time <= end).map(({ base }) => base));
