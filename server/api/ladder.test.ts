/*
 * Plays creators of different roles against the ladder's routes and checks the codes and room
 * records that come back. startAs builds a new world for its test, picks the person with the role
 * and binds the requests to them. Answers to post are compared as bare codes, with 0 for success,
 * while get yields the data. Where a route can't bring about a state, the tests reach into the
 * world itself: they let time pass, sell, settle or change the inviter, and then ask for the room
 * again.
 */
import type { SampleHosts } from '@/platform/samplePhone';
import { type ActivityRoom, type RecommendedRoom, type RoomGoods, RoomStatus } from '@/prizes/records';
import type { MarketEntry } from '../world/market';
import type { Person } from '../world/Person';
import type { Role } from '../world/people';
import type { Room } from '../world/Room';
import { World } from '../world/World';
import { askAs } from './askAs';

const { running, done, won, lost } = RoomStatus;

function startAs(role: Role) {
  const world = new World('ID', { files: 'http://files' } as SampleHosts);
  const person = world.people.find((person) => person.role === role) as Person;
  // Gathered once, so rooms that these people get later aren't found. The room objects themselves
  // are live, and their status, members and used links change during a test.
  const others = world.people.filter((person) => !person.role).flatMap(({ climb }) => climb.rooms);
  // The cast hides that nothing may match: a test relies on the world having such a room.
  const other = (level: number, isMeant: (room: Room) => boolean) =>
    others.find((room) => room.level.id === level && isMeant(room)) as Room;
  const ask = askAs(person);
  // Asks the server anew at each call. Sort 1 leaves the person's rooms in their own order, so
  // this is the record of climb.rooms[0].
  const room = async (): Promise<ActivityRoom> => (await ask.get('/level/room_list?sort=1')).list[0];
  return { world, person, other, room, ...ask };
}

const isFree = ({ status, isFull }: Room) => status === running && !isFull;

test('creators of every role are somewhere else on the ladder', () => {
  const { world } = startAs('wenlo');
  // People without a role yield an empty array, which flatMap drops.
  const statuses = Object.fromEntries(
    world.people.flatMap(({ role, climb }) => (role ? [[role, climb.rooms.map(({ status }) => status)]] : [])),
  );
  const expected = { newcomer: [], wenlo: [running], tollan: [done, won], tollanPro: [lost, won], dervan: [] };
  expect(statuses).toEqual({ ...expected, marbel: [running] });
});

test('a newcomer finds rooms to join first, and then those that are over', async () => {
  const { get } = startAs('newcomer');
  const { list } = await get('/level/recommend_room_list?levelId=1&page=1&limit=20');
  const statuses = list.map(({ status }: RecommendedRoom) => status);
  // All four statuses have to turn up within the first 20 rooms, or the order checked next would
  // prove little.
  expect(new Set(statuses)).toEqual(new Set([running, done, won, lost]));
  expect(statuses).toEqual(statuses.toSorted());
});

test('every reason against a start has its code', async () => {
  // A new world for each start, so that a room begun by one can't block the next.
  const start = (role: Role, levelId: number) => startAs(role).post('/level/create_room', { levelId });
  expect(await start('newcomer', 1)).toBe(100200);
  // The running room is noticed before the level is looked at.
  expect(await start('wenlo', 1)).toBe(109903);
  expect(await start('tollan', 4)).toBe(100201); // it is closed
  expect(await start('tollanPro', 3)).toBe(100201); // the level before was lost
  expect(await start('tollanPro', 2)).toBe(0); // and can be tried again
  expect(await start('tollan', 3)).toBe(0);
});

test('every reason against an invitation has its code', async () => {
  const { person, other, post } = startAs('newcomer');
  // Without a room the token is undefined and JSON leaves it out, which leads to the code for an
  // unknown invitation.
  const accept = (room?: Room) => post('/level/join_room_by_token', { token: room?.token });
  expect(await accept()).toBe(100401);
  // Refusals change nothing, so the same newcomer can go through them one after another.
  expect(await accept(other(1, ({ status }) => status === lost))).toBe(100404);
  expect(await accept(other(1, ({ status }) => status === done))).toBe(100405);
  expect(await accept(other(1, ({ status }) => status === won))).toBe(100407);
  expect(await accept(other(4, isFree))).toBe(100408);
  expect(await accept(other(1, ({ isFull }) => isFull))).toBe(100409);

  // Level 3 has links that work once. The room is kept in a variable because the next steps need
  // this very one, with its link used.
  const once = other(3, isFree);
  expect(await accept(once)).toBe(0);
  expect(person.climb.inviter).toBe(once.owner);
  expect(once.members.at(-1)?.person).toBe(person);
  // The newcomer has also joined this level by now, but the used link comes earlier in the order
  // of reasons.
  expect(await accept(once)).toBe(100403);
  expect(await accept(person.climb.rooms[0])).toBe(100402);
  // A link of the same level that is still unused gets past that reason, and so shows the next:
  // the level has been joined.
  expect(await accept(other(3, (room) => isFree(room) && !room.linkWasUsed))).toBe(100406);
  expect(await accept(other(1, isFree))).toBe(100400);
  // With the inviter matching the room's owner, only the newcomer's running room still stands in
  // the way.
  person.climb.inviter = other(1, isFree).owner;
  expect(await accept(other(1, isFree))).toBe(109903);
});

test('every reason against joining has its code', async () => {
  const { other, post } = startAs('newcomer');
  const join = (room: Room) => post('/level/join_room', { roomId: room.id });
  // Has to come before the successful join: whoever is in a running room is told that first, and
  // never learns that the group is full.
  expect(await join(other(1, ({ isFull }) => isFull))).toBe(100306);
  expect(await join(other(1, ({ status }) => status === lost))).toBe(100305);
  expect(await join(other(1, isFree))).toBe(0);
  // A second room of the same level has a code of its own; one of another level, as below, gets
  // the general one.
  expect(await join(other(1, isFree))).toBe(100303);
  expect(await join(other(2, isFree))).toBe(109903);
});

test('a room goes through its three tasks to the prize', async () => {
  const { world, person, other, room, get, post } = startAs('newcomer');
  await post('/level/join_room', { roomId: other(1, isFree).id });
  const { id, level } = await room();
  // Taken before any sale, so that the last line can measure commission and award together.
  const balance = person.ledger.balance('money');

  const goods: RoomGoods[] = (await get(`/level/room_goods_list?roomId=${id}&isRequired=1`)).list;
  for (const { goodsId } of goods) await post('/level/mount_goods', { goodsId });
  // Mounting alone doesn't count yet; the products are counted once time has moved on.
  expect(await room()).toMatchObject({ status: running, mountGoodsCount: 0, withdrawPct: 20 });
  person.moveOn();
  expect(await room()).toMatchObject({ mountGoodsCount: goods.length });

  // toSorted works on a copy and leaves the market in its order, by which products are looked up
  // elsewhere.
  const dear = world.market.toSorted((a, b) => b.goods.saleMinPrice - a.goods.saleMinPrice)[0] as MarketEntry;
  const order = person.sell(dear, 20);
  // The sale counts as estimated only, and the room keeps running because nobody invited has sold
  // anything.
  expect(await room()).toMatchObject({ status: running, estimatedGmv: order.base, actualGmv: 0 });
  expect(await post('/level/immediate_withdraw', { roomId: id })).toBe(100500); // nor can the group be given up
  const friend = world.people.at(-1) as Person;
  person.climb.rooms[0]?.invite(friend);
  friend.sell(dear);
  expect(await room()).toMatchObject({ status: done, totalGmvLowerUserCount: 1, withdrawPct: 100 });

  person.moveOn(); // the sales aren't settled yet
  expect(await room()).toMatchObject({ status: done });
  // Settling must come before the next step in time, as it is that step which turns the room from
  // done to won.
  person.settle(order);
  person.moveOn();
  expect(await room()).toMatchObject({ status: won, actualAward: level?.award });
  expect(person.ledger.balance('money') - balance).toBe(order.amount + Number(level?.award));
});

test('who gives up the group is consoled once', async () => {
  const { world, person, room, post } = startAs('marbel');
  const { id: roomId } = await room();
  // Changes the level in place before the group is given up, so that the percentage applies to
  // this withdrawal. 8.2 percent of 100000 is 8200, and the exact comparison below leaves no room
  // for a floating-point remainder.
  Object.assign(world.levels[0] as object, { comfortAwardPct: 8.2 });
  const balance = person.ledger.balance('money');
  expect(await post('/level/immediate_withdraw', { roomId })).toBe(0);
  // Any code but 0 will do here; the balance below shows that the money came once.
  expect(await post('/level/immediate_withdraw', { roomId })).not.toBe(0);
  expect(await room()).toMatchObject({ status: won, actualAward: 8200 });
  expect(person.ledger.balance('money')).toBe(balance + 8200);
});

test('time runs out, and what is sold later counts no more', async () => {
  const { world, person, room } = startAs('wenlo');
  // Remembered while the room runs, to compare with it after the loss and again after the late
  // sale.
  const { estimatedGmv } = await room();
  for (let day = 0; day < 30; day++) person.moveOn();
  expect(await room()).toMatchObject({ status: lost, estimatedGmv });
  // A real pause, so that the clock has moved on between the end of the room and the sale.
  await new Promise((resolve) => setTimeout(resolve, 2));
  person.sell(world.market[0] as MarketEntry);
  expect(await room()).toMatchObject({ estimatedGmv });
});
