/*
 * Shows and changes the rooms found under the signed-in person's `climb`. Reading routes take the
 * room from the query, changing ones from the body, and both end in `findRoom`, which searches
 * just that person's rooms. `roomOf` and `memberOf` add the refusals, so a route that gets past
 * them has a room or member to work with. Products wait in `climb.adding` after a request to mount
 * them, and the product list reads their state from there and from `climb.showcase`.
 */
import { type Context, Hono } from 'hono';
import { ShowcaseStatus } from '@/prizes/goods/showcaseStatus';
import type { RoomGoods, RoomMember, RoomOrderGoods } from '@/prizes/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { groupBy } from '../world/groupBy';
import { sum } from '../world/Ledger';
import type { MarketEntry } from '../world/market';
import type { Order } from '../world/Order';
import type { Person } from '../world/Person';
import type { Member, Room } from '../world/Room';
import { answerOrders } from './orders';

/** One room of the ladder: its products, sales and group. Nobody sees those of others. */
export function rooms() {
  return new Hono<Api>()
    .get('/room_info', (c) => answer(c, findRoom(c, c.req.query('roomId'))?.info))
    .get('/room_goods_list', (c) => {
      const { owner, requiredGoods, furtherGoods } = roomOf(c);
      // Anything but '1', a missing value included, asks for the further products.
      const goods = c.req.query('isRequired') === '1' ? requiredGoods : furtherGoods;
      return answerPage(
        c,
        goods.map((entry) => asRoomGoods(entry, owner)),
      );
    })
    .post('/mount_goods', async (c) => {
      const { goodsId } = await c.req.json();
      const climb = c.get('person')?.climb;
      // Only queues the product; it is not in the showcase yet. One that is there already is left
      // alone, and without a person the request succeeds with no effect.
      if (!climb?.showcase.has(Number(goodsId))) climb?.adding.add(Number(goodsId));
      return answer(c);
    })
    .get('/room_order_list', (c) => answerOrders(c, roomOf(c).orders))
    .get('/room_order_goods_list', (c) => answerPage(c, soldGoods(roomOf(c))))
    .get('/room_user_list', (c) => {
      const room = roomOf(c);
      return answerPage(
        c,
        room.members.map((member) => asRoomMember(member, room)),
      );
    })
    .get('/room_token', (c) => answer(c, { token: roomOf(c).token }))
    .post('/push_message', async (c) => {
      const { member } = await memberOf(c);
      // Checked before counting: the third reminder raises the count from 2 to 3, and the fourth
      // is refused.
      if (member.reminders >= 3) throw new Refusal(100601, 'They were reminded three times');
      member.reminders++;
      return answer(c);
    })
    .post('/remove_room_user', async (c) => {
      const { room, member } = await memberOf(c);
      // Compares by identity, which works because `memberOf` returns the very object from the
      // room's list.
      room.members = room.members.filter((other) => other !== member);
      return answer(c);
    })
    .post('/room_update_recommend_status', async (c) => {
      const { roomId, isRecommend } = await c.req.json();
      // The id has to be passed on here, since `roomOf` would otherwise look for it in the query.
      const room = roomOf(c, roomId);
      room.isMatched = isRecommend;
      return answer(c);
    })
    .post('/immediate_withdraw', async (c) => {
      const { roomId } = await c.req.json();
      const room = roomOf(c, roomId);
      // A room without a consolation, or with one of 0, is refused before anything is paid.
      if (!room.consolation) throw new Refusal(100500, 'There is nothing to pay');
      room.pay(room.consolation);
      return answer(c);
    });
}

/**
 * Gives undefined for a missing or foreign id instead of refusing, so `/room_info` can answer
 * without a room.
 */
const findRoom = (c: Context<Api>, roomId?: string) => signedIn(c).climb.rooms.find(({ id }) => id === Number(roomId));

function roomOf(c: Context<Api>, roomId = c.req.query('roomId')) {
  const room = findRoom(c, roomId);
  if (!room) throw new Refusal(100500, 'There is no such room');
  return room;
}

async function memberOf(c: Context<Api>) {
  const { roomId, userId } = await c.req.json();
  const room = roomOf(c, roomId);
  // `userId` is compared strictly and must have the same type as the person's id, unlike `roomId`,
  // which is converted.
  const member = room.members.find(({ person }) => person.id === userId);
  if (!member) throw new Refusal(100600, 'They are not in the group');
  return { room, member };
}

function asRoomGoods({ goods }: MarketEntry, { climb }: Person): RoomGoods {
  // Being in the showcase wins over waiting for it: a product in both sets gets the status
  // `added`. `mountCrawlerStatus` looks at the waiting alone, as 1 or 0.
  const isMount = climb.showcase.has(goods.id);
  const isAdding = climb.adding.has(goods.id);
  const status = isMount ? ShowcaseStatus.added : isAdding ? ShowcaseStatus.inCheck : undefined;
  return { ...goods, goodsId: goods.id, isMount, mountCrawlerStatus: Number(isAdding), status };
}

function asRoomMember(member: Member, room: Room): RoomMember {
  const { id, profile, followers } = member.person;
  return {
    userId: id,
    userHead: profile.head,
    tiktokUserName: profile.tiktok,
    tiktokId: profile.tiktok,
    followers,
    ...room.revenue(member),
    targetGmv: room.level.memberTarget,
    messagePushCount: member.reminders,
  };
}

/** The sales of each product. The best seller comes first. */
function soldGoods({ orders }: Room) {
  // Cancelled orders are dropped first, so they count neither for the amounts nor for the rank.
  const sold = orders.filter(({ state }) => state !== 'cancelled').map(({ transaction }) => transaction as Order);
  const revenue = (orders: Order[]) => sum(orders.map(({ base }) => base));
  // Groups by the product object itself, not by its id. Open and closed orders count alike for the
  // rank: 30 open and 50 closed come before 70 closed, though the row shows the two amounts apart.
  return [...groupBy(sold, ({ entry }) => entry.goods)]
    .sort(([, a], [, b]) => revenue(b) - revenue(a))
    .map(
      ([goods, orders]): RoomOrderGoods => ({
        productImage: goods.productImage,
        productName: goods.productName,
        salePrice: goods.saleMinPrice,
        salesEstimatedAmount: revenue(orders.filter(({ isOpen }) => isOpen)),
        salesActualAmount: revenue(orders.filter(({ isOpen }) => !isOpen)),
      }),
    );
}
