import { type ActivityRoom, RoomStatus } from '@/prizes/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import type { Entry } from './Entry';
import { groupBy } from './groupBy';
import { sum } from './Ledger';
import type { Level } from './levels';
import type { MarketEntry } from './market';
import type { Order } from './Order';
import type { Person } from './Person';
import { DAY, formatTime } from './time';

/** How long a room is open. */
const DAYS = 30;

/** What the platform adds to the progress of those who were invited. */
const BOOST = 20;

const PRIZE = { id: 'Hadiah Kampanye', th: 'รางวัลแคมเปญ' };

/** Somebody in a room's group. Their sales count from the day on which they have joined. */
export type Member = { person: Person; joinedAt: number; reminders: number };

/** A creator's attempt at a level of the ladder. All that it shows follows from showcases and sales. */
export class Room {
  readonly id: number;
  members: Member[] = [];
  /** Whether the platform finds members by itself. */
  isMatched = false;
  /** Whether somebody has come by its link. */
  linkWasUsed = false;
  endsAt: number;
  /** What was paid in the end, and the orders that it was paid for. They count in no other room. */
  prize?: { amount: number; time: number; orders: Entry[] };
  private offered?: MarketEntry[];

  constructor(
    readonly owner: Person,
    readonly level: Level,
    readonly startedAt = Date.now(),
  ) {
    this.id = owner.world.newId();
    this.endsAt = startedAt + DAYS * DAY;
  }

  /** What an invitation's link carries. */
  get token() {
    return (this.id * 7919).toString(36);
  }

  get status() {
    if (this.prize) return RoomStatus.won;
    if (this.tasks.every((share) => share === 1)) return RoomStatus.done;
    return this.endsAt <= Date.now() ? RoomStatus.lost : RoomStatus.running;
  }

  /** Whether it opens the next level. */
  get isDone() {
    return this.status === RoomStatus.done || this.status === RoomStatus.won;
  }

  get isFull() {
    return this.members.length >= this.level.maxRoomUserCount;
  }

  /** An offer of every product, the owner's category first. Each level has its own. */
  private get goods() {
    this.offered ??= this.chooseGoods();
    return this.offered;
  }

  private chooseGoods() {
    const { world, categoryId } = this.owner;
    const isOwn = ({ typeIds }: MarketEntry) => typeIds.includes(categoryId);
    const market = [...world.market.filter(isOwn), ...world.market.filter((entry) => !isOwn(entry))];
    const offers = [...groupBy(market, ({ product }) => product).values()];
    return offers.map((alike) => alike[this.level.id % alike.length] as MarketEntry);
  }

  /** What the first task asks for. */
  get requiredGoods() {
    return this.goods.slice(0, this.level.goodsCount);
  }

  get furtherGoods() {
    return this.goods.slice(this.level.goodsCount);
  }

  /** The owner's sales since it began, without those that have won another room meanwhile. */
  get orders() {
    if (this.prize) return this.prize.orders;
    const { ledger, climb } = this.owner;
    const paid = new Set(climb.rooms.flatMap(({ prize }) => prize?.orders ?? []));
    return ledger.income(Income.sales).filter((entry) => this.isSince(this.startedAt, entry) && !paid.has(entry));
  }

  private isSince(start: number, { time }: Entry) {
    return time >= start && time <= this.endsAt;
  }

  /** What the owner has sold, or a member. */
  revenue(member?: Member) {
    const orders = member
      ? member.person.ledger.income(Income.sales).filter((entry) => this.isSince(member.joinedAt, entry))
      : this.orders;
    const inState = (wanted: Entry['state']) =>
      sum(orders.filter(({ state }) => state === wanted).map(({ transaction }) => (transaction as Order).base));
    return { estimatedGmv: inState('estimated'), actualGmv: inState('settled') };
  }

  get succeeded() {
    return this.members.filter((member) => sum(Object.values(this.revenue(member))) >= this.level.memberTarget);
  }

  private get mounted() {
    const { showcase } = this.owner.climb;
    return this.requiredGoods.filter(({ goods }) => Number(showcase.get(goods.id)) <= this.endsAt);
  }

  /** How far each task is, from 0 to 1. */
  private get tasks() {
    const { goodsCount, targetGmv, inviteUserCount } = this.level;
    return [
      this.mounted.length / goodsCount,
      sum(Object.values(this.revenue())) / Number(targetGmv),
      this.succeeded.length / inviteUserCount,
    ].map((share) => Math.min(1, share));
  }

  invite(person: Person, joinedAt = Date.now()) {
    this.members.push({ person, joinedAt, reminders: 0 });
  }

  /** A day passes: the prize of a done room comes as soon as the sales are settled. */
  moveOn() {
    const { targetGmv, award } = this.level;
    if (this.status === RoomStatus.done && this.revenue().actualGmv >= Number(targetGmv)) this.pay(Number(award));
    if (this.endsAt > Date.now()) this.endsAt = Math.max(this.endsAt - DAY, Date.now()); // today's sales still count
    if (this.isMatched && !this.isFull && this.status === RoomStatus.running) this.matchSomebody();
  }

  private matchSomebody() {
    const { people } = this.owner.world;
    const isNew = (one: Person) =>
      !one.role && one !== this.owner && !this.members.some(({ person }) => person === one);
    const found = people.find(isNew);
    if (found) this.invite(found);
  }

  /**
   * What the owner gets for giving up the group: a part of the prize, and one more for each member who has succeeded.
   * Nothing before the showcase is complete and enough sales are settled.
   */
  get consolation() {
    const { award, comfortAwardPct, targetGmv } = this.level;
    const [showcase, , group] = this.tasks;
    const isSettled = this.revenue().actualGmv >= Number(targetGmv);
    if (this.status !== RoomStatus.running || showcase !== 1 || !isSettled || group === 1) return 0;
    const parts = 1 + this.succeeded.length;
    return Math.floor((parts * Number(award) * Math.round(100 * Number(comfortAwardPct))) / 10_000);
  }

  pay(amount: number, time = Date.now()) {
    this.prize = { amount, time, orders: this.orders };
    this.owner.book('money', Income.prize, amount, { time, remark: PRIZE[this.owner.world.language] });
  }

  /** What the application knows of it. */
  get info(): ActivityRoom {
    const { owner, level, status, prize } = this;
    const wonMeanwhile = owner.climb.rooms.find(
      (other) => other !== this && Number(other.prize?.time) > this.startedAt,
    );
    return {
      id: this.id,
      userId: owner.id,
      userHead: owner.profile.head,
      tiktokUserName: owner.profile.tiktok,
      levelId: level.id,
      level,
      award: level.award,
      actualAward: prize?.amount,
      status,
      currentTime: formatTime(Date.now()),
      expireTime: formatTime(this.endsAt),
      requiredGoodsCount: level.goodsCount,
      mountGoodsCount: this.mounted.length,
      ...this.revenue(),
      totalGmvLowerUserCount: this.succeeded.length,
      roomUserCount: this.members.length,
      maxRoomUserCount: level.maxRoomUserCount,
      isRecommend: this.isMatched,
      withdrawPct: Math.floor(BOOST + ((100 - BOOST) * sum(this.tasks)) / this.tasks.length),
      completedRoomId: wonMeanwhile?.id,
    };
  }
}
