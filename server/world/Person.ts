import type { ISInfo, UserInfo } from '@/app/session/UserInfo';
import type { GoodsInfo, ReceiveApply, TiktokUser } from '@/products/records';
import type { MarketEntry, MarketGoods } from './market';
import type { Role } from './people';
import { randomFrom } from './random';
import { DAY, formatTime } from './time';

/** What a person or the server says about them; the rest of their record follows from teams and sales. */
export type Profile = Pick<
  UserInfo,
  | 'account'
  | 'name'
  | 'head'
  | 'tiktok'
  | 'tiktokUpdateTime'
  | 'grade'
  | 'bean'
  | 'score'
  | 'gold'
  | 'credit'
  | 'whatsApp'
  | 'line'
  | 'categoryTagList'
  | 'partnerStatus'
  | 'bossStatus'
  | 'bossLowerStatus'
  | 'currentPct'
  | 'defaultPct'
>;

/** Pieces of one product that a creator sold in one order. */
type Sale = { entry: MarketEntry; quantity: number; time: number; settled: boolean };

type PointsChange = { goods: GoodsInfo; points: number; time: number };

/** What a leader gets of a member's commission, in percent. */
const LEADERS_PCT = 10;

/** A creator in one country. */
export class Person {
  token = '';
  /** Whether they have deleted their account. */
  deleted = false;
  role?: Role;
  leader?: Person;
  /** Whether they have asked to leave their leader's team. */
  isLeaving = false;
  members: Person[] = [];
  sales: Sale[] = [];
  /** Who looks after them. */
  agent: Omit<ISInfo, 'success'> | null = null;
  followers = 0;
  /** What they say of themselves on TikTok. */
  introduce = '';
  /** The category that they sell from. */
  categoryId = 1;
  lastLogin: number;
  /** Whether TikTok's creator marketplace is open to them. */
  isCreator = true;
  /** The samples they asked for, newest first. */
  samples: ReceiveApply[] = [];
  /** What they paid with points. */
  bought: PointsChange[] = [];
  profile: Profile;

  constructor(
    readonly id: number,
    profile: Partial<Profile>,
  ) {
    this.lastLogin = Date.now() - (id % 12) * 4 * DAY;
    this.profile = {
      account: '',
      name: '',
      head: '',
      tiktok: '',
      tiktokUpdateTime: formatTime(Date.now() - DAY),
      grade: 1,
      bean: 0,
      score: 0,
      gold: 100,
      credit: 3,
      whatsApp: '',
      line: '',
      categoryTagList: [],
      partnerStatus: false,
      bossStatus: false,
      bossLowerStatus: false,
      currentPct: 0,
      defaultPct: 0,
      ...profile,
    };
  }

  /** The record that the application knows of them. */
  get user(): UserInfo {
    const own = this.commission(false);
    const team = sum(this.members.map((member) => member.bonusForLeader(false)));
    const teamSettled = sum(this.members.map((member) => member.bonusForLeader(true)));
    const { partnerStatus } = this.profile;
    return {
      ...this.profile,
      userId: this.id,
      lowerCount: this.members.length,
      upperUserId: this.leader?.id ?? 0,
      salesCount: this.sales.length,
      unlockCoin: Math.round(this.commission(true) + teamSettled),
      estimatedCoin: Math.round(own + team),
      salesCoinEstimated: Math.round(own),
      taskCoinEstimated: 0,
      taskCoinActual: 0,
      teamCoinEstimated: partnerStatus ? 0 : Math.round(team),
      teamTaskCoinEstimated: 0,
      partnerSalesCoinEstimated: partnerStatus ? Math.round(team) : 0,
      partnerTaskCoinEstimated: 0,
      lowerCoinEstimated: Math.round(team),
      lowerCoinActual: Math.round(teamSettled),
    };
  }

  /** What TikTok says of their account. */
  get tiktokUser(): TiktokUser {
    return {
      followers: this.followers,
      creatorStatus: this.isCreator,
      avgSalesVideoViews: Math.round(this.followers * 0.4),
      salesVideos: Math.round(this.sales.length / 3),
      updateTime: this.profile.tiktokUpdateTime,
    };
  }

  /** Whatever they wait for takes its next step: a sample is approved, then sent. */
  moveOn() {
    for (const sample of this.samples) {
      if (sample.checkStatus === 0) sample.checkStatus = 1;
      else if (sample.checkStatus === 1) Object.assign(sample, { sendStatus: true, sendOrder: `VNT${sample.id}` });
    }
  }

  payWithPoints(goods: GoodsInfo, points: number) {
    this.profile.score -= points;
    this.bought.push({ goods, points: -points, time: Date.now() });
  }

  /** How their points came and went, newest first. */
  get pointsChanges(): PointsChange[] {
    const earned = this.sales
      .filter(({ settled }) => settled)
      .map(({ entry: { goods }, quantity, time }) => ({ goods, points: 10 * quantity, time }));
    return [...earned, ...this.bought].sort((a, b) => b.time - a.time);
  }

  lead(...members: Person[]) {
    this.members.push(...members);
    for (const member of members) member.leader = this;
  }

  /** Sells some of these products in the last weeks. What was delivered two weeks ago is settled. */
  sellFrom(entries: MarketEntry[], seed: number) {
    const random = randomFrom(seed + 1);
    this.sales = entries.map((entry) => {
      const age = random() * 30;
      return { entry, quantity: 1 + Math.floor(random() * 3), time: Date.now() - age * DAY, settled: age > 14 };
    });
  }

  /** What their customers have paid since then. */
  revenue(since = 0) {
    const sales = this.sales.filter((sale) => sale.time >= since);
    return sum(sales.map(({ entry, quantity }) => quantity * entry.goods.saleMinPrice));
  }

  bonusForLeader(settled: boolean, since = 0) {
    return Math.round((this.commission(settled, since) * LEADERS_PCT) / 100);
  }

  /** The cashback on their own sales, settled or still to come. */
  commission(settled: boolean, since = 0) {
    const sales = this.sales.filter((sale) => sale.settled === settled && sale.time >= since);
    return sum(sales.map(({ entry, quantity }) => quantity * this.cashback(entry.goods)));
  }

  /** What one piece brings at their level. */
  private cashback({ gradeOneBrokerage, gradeTwoBrokerage, gradeThreeBrokerage }: MarketGoods) {
    return [gradeOneBrokerage, gradeTwoBrokerage, gradeThreeBrokerage][this.profile.grade - 1] ?? 0;
  }
}

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
