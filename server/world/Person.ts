import type { SelectedCategory } from '@/aitools/records';
import type { ISInfo, UserInfo } from '@/app/session/UserInfo';
import type { ReceiveApply, TiktokUser } from '@/products/records';
import { IncomeRecordType as Income, type WithdrawAccount } from '@/wallet/records';
import { asUser } from './asUser';
import { Climb } from './Climb';
import { PointSource, type Purse, type Transaction } from './Entry';
import { Ledger } from './Ledger';
import type { MarketEntry } from './market';
import type { Monitor } from './monitors';
import { Order } from './Order';
import type { Participation } from './Participation';
import type { Post } from './Post';
import type { Role } from './people';
import { type Decision, Team } from './Team';
import { DAY, formatTime } from './time';
import { Withdrawal } from './Withdrawal';
import type { World } from './World';

/** What a person or the server says about them; the rest of their record follows from teams and the ledger. */
export type Profile = Pick<
  UserInfo,
  | 'account'
  | 'name'
  | 'head'
  | 'tiktok'
  | 'tiktokUpdateTime'
  | 'grade'
  | 'bean'
  | 'credit'
  | 'whatsApp'
  | 'line'
  | 'categoryTagList'
  | 'partnerStatus'
  | 'bossStatus'
  | 'currentPct'
  | 'defaultPct'
>;

/** Who earns by a sale or a campaign, and how much of it in percent: a member's leader, and a Dervan or Marbel above. */
const LEADER_PCT = 10;
const TOP_LEADER_PCT = 3;

/** The numbers of what comes by oneself, by a member and by a member's member. */
const SALES = [Income.sales, Income.teamSales, Income.partnerSales] as const;

/** Before how many days creators were last seen. */
const DAYS_AWAY = [0, 3, 1, 9, 0, 20, 5, 2, 40, 0, 1, 15];

/** A creator in one country. */
export class Person {
  token = '';
  /** Whether they have deleted their account. */
  deleted = false;
  role?: Role;
  leader?: Person;
  /** When they joined their leader's team. */
  joinedAt = 0;
  team = new Team(this);
  /** What their leaders have decided about them, newest first. */
  decisions: Decision[] = [];
  /** All that they have earned and spent. */
  ledger = new Ledger();
  /** Who looks after them. */
  agent: Omit<ISInfo, 'success'> | null = null;
  followers = 0;
  /** Whom they follow on TikTok, and whether TikTok lets others see that. */
  follows = new Set<Person>();
  showsFollows = true;
  /** What they say of themselves on TikTok. */
  introduce = '';
  /** The category that they sell from. */
  categoryId = 1;
  lastLogin: number;
  /** Whether TikTok's creator marketplace is open to them. */
  isCreator = true;
  /** The samples they asked for, newest first. */
  samples: ReceiveApply[] = [];
  /** The campaigns that they take part in, newest first. */
  campaigns: Participation[] = [];
  /** How far they are on the ladder of prizes. */
  climb = new Climb(this);
  /** What they have published in the community. */
  posts: Post[] = [];
  /** The categories that the AI picks products from for them. */
  followed: SelectedCategory[] = [];
  /** By which rules products are found for them. */
  monitors: Monitor[] = [];
  /** The numbers of the products that they have asked to promote. */
  promoted = new Set<number>();
  /** Where their withdrawals go. */
  account?: WithdrawAccount;
  profile: Profile;

  constructor(
    readonly world: World,
    readonly id: number,
    profile: Partial<Profile>,
  ) {
    this.lastLogin = Date.now() - Number(DAYS_AWAY[id % DAYS_AWAY.length]) * DAY;
    this.profile = {
      account: '',
      name: '',
      head: '',
      tiktok: '',
      tiktokUpdateTime: formatTime(Date.now() - DAY),
      grade: 1,
      bean: 0,
      credit: 3,
      whatsApp: '',
      line: '',
      categoryTagList: [],
      partnerStatus: false,
      bossStatus: false,
      currentPct: 0,
      defaultPct: 0,
      ...profile,
    };
  }

  /** The record that the application knows of them. */
  get user() {
    return asUser(this);
  }

  /** What TikTok says of their account. */
  get tiktokUser(): TiktokUser {
    return {
      followers: this.followers,
      creatorStatus: this.isCreator,
      avgSalesVideoViews: Math.round(this.followers * 0.4),
      salesVideos: Math.round(this.ledger.orders.length / 3),
      updateTime: this.profile.tiktokUpdateTime,
    };
  }

  /**
   * A day passes, and what they wait for takes its next step: a sample is approved, then sent; a withdrawal is approved,
   * then transferred; a campaign's next review ends. With a reason the step fails. What they have asked a leader becomes
   * older, or is refused. Their posts are shown to others. Follows for coins are looked at, and followers come.
   */
  moveOn(refusal?: string) {
    this.joinedAt -= DAY;
    for (const request of this.world.requests.filter(({ creator }) => creator === this)) request.moveOn(!!refusal);
    for (const sample of this.samples) {
      if (sample.checkStatus === 0) Object.assign(sample, { checkStatus: refusal ? 2 : 1, remark: refusal });
      else if (sample.checkStatus === 1) Object.assign(sample, { sendStatus: true, sendOrder: `VNT${sample.id}` });
    }
    for (const withdrawal of this.ledger.withdrawals.filter(({ isUnderWay }) => isUnderWay)) {
      withdrawal.time -= DAY; // it was yesterday
      this.moveWithdrawal(withdrawal, refusal);
    }
    for (const campaign of this.campaigns) if (campaign.isUnderReview) campaign.moveOn(refusal);
    for (const post of this.posts) post.review(!refusal);
    for (const order of this.world.followerOrders) order.moveOn(this, !!refusal);
    this.climb.moveOn();
  }

  /** On TikTok. */
  follow(person: Person) {
    if (!this.follows.has(person)) person.followers++;
    this.follows.add(person);
  }

  unfollow(person: Person) {
    if (this.follows.delete(person)) person.followers--;
  }

  /** Whether their members lead teams of their own. */
  get leadsLeaders() {
    return this.profile.partnerStatus || this.profile.bossStatus;
  }

  /** Books what is final at once: a gift, a prize, a payment. */
  book(purse: Purse, source: number, amount: number, details: Partial<Transaction> = {}, member?: Person) {
    const time = details.time ?? Date.now();
    this.ledger.add(purse, source, { id: this.world.newId(), amount, time, settledTime: time, ...details }, { member });
  }

  /** Books an order or a campaign, also for the leaders who earn by it. */
  earn([own, team, partner]: readonly [number, number, number], transaction: Transaction) {
    const { leader } = this;
    const top = leader?.leader;
    this.ledger.add('money', own, transaction);
    leader?.ledger.add('money', team, transaction, { member: this, leader, pct: LEADER_PCT });
    if (top?.leadsLeaders) top.ledger.add('money', partner, transaction, { member: this, leader, pct: TOP_LEADER_PCT });
  }

  /** A buyer orders something in their showcase. */
  sell(entry: MarketEntry, quantity = 1, time = Date.now()) {
    const { gradeOneRatePct, gradeTwoRatePct, gradeThreeRatePct } = entry.goods;
    const ratePct = [gradeOneRatePct, gradeTwoRatePct, gradeThreeRatePct][this.profile.grade - 1];
    const order = new Order(this.world, this.world.newId(), entry, quantity, time, Number(ratePct));
    this.earn(SALES, order);
    return order;
  }

  /** The buyer can no longer return it: the money is the creator's, and so are the points. */
  settle(order: Order, time = Date.now()) {
    if (!order.isOpen) return;
    order.settledTime = time;
    const points = 10 * order.pieces * (this.world.country === 'ID' ? 100 : 1);
    this.book('points', PointSource.sale, points, { time, goods: order.entry.goods });
  }

  withdraw(amount: number, accountNumber: string, time = Date.now()) {
    const withdrawal = new Withdrawal(this.world.newId(), -amount, time, accountNumber);
    this.ledger.add('money', Income.withdrawal, withdrawal);
    return withdrawal;
  }

  /** Through review and transfer. If one of them fails for a reason, the money comes back. */
  moveWithdrawal(withdrawal: Withdrawal, refusal?: string, time = Date.now()) {
    withdrawal.moveOn(time, refusal);
    if (refusal) this.book('money', Income.returnedWithdrawal, -withdrawal.amount, { id: withdrawal.id, time });
  }
}
