import { CoinSource, type FollowingRecord, FollowState, RelationState, type VerifiedFollow } from '@/follows/records';
import type { FollowerOrder } from './FollowerOrder';
import type { Person } from './Person';
import { DAY, formatTime, HOUR } from './time';

/** So long a follow can be reported as lost, and so long a reported follower has to answer. */
const TIME_TO_REPORT = 30 * DAY;
const TIME_TO_ANSWER = 48 * HOUR;

/** TikTok shows a new follow only after a while: so often the server looks in vain. */
const VAIN_LOOKS = 2;

/** What the follower's credit loses when a follow doesn't last. */
const CREDIT = 2;

/** A creator follows another one for a coin. Whether they really do, TikTok knows: `Person.follows`. */
export class PaidFollow {
  check: VerifiedFollow = { status: FollowState.waiting };
  /** One of `RelationState`; none until the follow was found to be true. */
  relation?: number;
  /** When the followed creator last said that the follower has left. */
  reportedAt?: number;
  private looks = 0;

  constructor(
    readonly order: FollowerOrder,
    readonly follower: Person,
    public time = Date.now(),
    readonly id = follower.world.newId(),
  ) {}

  get followed() {
    return this.order.buyer;
  }

  get canBeReported() {
    return this.relation === RelationState.followed && Date.now() < this.time + TIME_TO_REPORT;
  }

  private get isTrue() {
    return this.follower.follows.has(this.followed);
  }

  /** The follower says that they follow, perhaps once more after a failure. */
  submit() {
    if (this.relation) return;
    this.looks = 0;
    this.check = { status: FollowState.waiting };
  }

  /** Looks on TikTok for a new follow. */
  look() {
    if (this.check.status === FollowState.waiting && ++this.looks > VAIN_LOOKS) this.verify();
    return this.check;
  }

  /** The coin comes with a follow that TikTok shows. */
  verify() {
    const { follower, isTrue, time } = this;
    const isFound = isTrue && follower.showsFollows;
    this.check = isFound ? { status: FollowState.verified } : { status: FollowState.failed, type: isTrue ? 1 : 0 };
    if (!isFound) return;
    this.relation = RelationState.followed;
    follower.book('coins', CoinSource.follow, 1, { time });
  }

  report(time = Date.now()) {
    this.relation = RelationState.reported;
    this.reportedAt = time;
  }

  fail() {
    this.relation = RelationState.failed;
    this.follower.profile.credit -= CREDIT;
    this.follower.book('coins', CoinSource.lostFollow, -1);
  }

  /** Whose days it counts: those of somebody who can be signed in as, where there is one. */
  private get clock() {
    return this.follower.role || !this.followed.role ? this.follower : this.followed;
  }

  /** A day of somebody's passes. Creators without a role have answered reports by then, or believed an answer. */
  moveOn(person: Person, isRefused: boolean) {
    if (this.clock !== person) return;
    this.time -= DAY;
    if (this.reportedAt) this.reportedAt -= DAY;

    if (this.check.status === FollowState.waiting) this.verify();
    else if (this.relation === RelationState.reported) {
      if (Date.now() > Number(this.reportedAt) + TIME_TO_ANSWER) this.fail();
      else if (!this.follower.role) this.relation = RelationState.answered;
    } else if (this.relation === RelationState.answered && !this.followed.role) {
      if (this.isTrue && !isRefused) this.relation = RelationState.followed;
      else this.fail();
    }
  }

  /** As both creators' lists show it. */
  get record(): FollowingRecord {
    const { profile: a } = this.followed;
    const { profile: b } = this.follower;
    return {
      id: this.id,
      status: this.relation ?? 0,
      checkTime: formatTime(this.time + TIME_TO_REPORT),
      refollowingTime: this.reportedAt ? formatTime(this.reportedAt + TIME_TO_ANSWER) : '',
      auserHead: a.head,
      auserName: a.name,
      atiktokUserName: a.tiktok,
      atiktokId: a.tiktok,
      buserHead: b.head,
      buserName: b.name,
      btiktokUserName: b.tiktok,
      btiktokId: b.tiktok,
    };
  }
}
