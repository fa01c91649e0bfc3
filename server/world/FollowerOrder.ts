import {
  CoinSource,
  type FollowingBuyConfig,
  type FollowingBuyOrder,
  type RecommendUser,
  RelationState,
} from '@/follows/records';
import { PaidFollow } from './PaidFollow';
import type { Person } from './Person';
import { shuffle } from './random';
import { DAY, formatTime } from './time';

/** So many creators follow a buyer in a day. */
const FOLLOWS_A_DAY = 3;

/** Followers for coins. */
export const followerPackages: FollowingBuyConfig[] = [
  { id: 1, followerCount: 10, goldCount: 12 },
  { id: 2, followerCount: 50, goldCount: 58 },
  { id: 3, followerCount: 100, goldCount: 110 },
  { id: 4, followerCount: 500, goldCount: 520 },
];

/** A creator has exchanged coins for followers. Until these have come, the buyer is recommended to others. */
export class FollowerOrder {
  readonly id: number;
  readonly count: number;
  follows: PaidFollow[] = [];
  /** How often others have passed the buyer over. */
  readonly passes = new Map<Person, number>();

  constructor(
    readonly buyer: Person,
    { followerCount, goldCount }: FollowingBuyConfig,
    public time = Date.now(),
  ) {
    this.id = buyer.world.newId();
    this.count = followerCount;
    buyer.book('coins', CoinSource.followers, -goldCount, { time });
  }

  /** The follows that were true, and still are. */
  get delivered() {
    return this.follows.filter(({ relation }) => relation && relation !== RelationState.failed);
  }

  get failed() {
    return this.follows.filter(({ relation }) => relation === RelationState.failed);
  }

  get isOpen() {
    return this.delivered.length < this.count;
  }

  /** A creator says that they follow the buyer. */
  submit(follower: Person, time?: number) {
    const follow = this.follows.find((one) => one.follower === follower) ?? new PaidFollow(this, follower, time);
    if (!this.follows.includes(follow)) this.follows.push(follow);
    follow.submit();
    return follow;
  }

  /** Creators follow the buyer on TikTok, and the server finds it out. */
  deliver(count: number, time?: number) {
    const { buyer } = this;
    const strangers = buyer.world.people.filter((one) => !one.role && one !== buyer && !one.follows.has(buyer));
    return shuffle(strangers, this.id)
      .slice(0, count)
      .map((follower) => {
        follower.follow(buyer);
        const follow = this.submit(follower, time);
        follow.verify();
        return follow;
      });
  }

  /** A day of somebody's passes: their own orders bring some of the followers. */
  moveOn(person: Person, isRefused: boolean) {
    for (const follow of this.follows) follow.moveOn(person, isRefused);
    if (person !== this.buyer) return;
    this.time -= DAY;
    this.deliver(Math.min(FOLLOWS_A_DAY, this.count - this.delivered.length));
  }

  get record(): FollowingBuyOrder {
    return {
      id: this.id,
      count: this.count,
      currentCount: this.delivered.length,
      followerHeadList: this.delivered.map(({ follower }) => follower.profile.head),
      showStatus: this.isOpen ? 0 : 2,
      createTime: formatTime(this.time),
    };
  }

  /** The card that recommends the buyer to somebody who has followed so many others today. */
  recommend(followingCount: number): RecommendUser {
    const { head, name, tiktok } = this.buyer.profile;
    return { id: this.id, tiktokId: tiktok, userHead: head, userName: name, tiktokUserName: tiktok, followingCount };
  }
}
