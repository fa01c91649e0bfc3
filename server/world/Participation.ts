import { CheckStatus, type JoinedTask, LINKS, type NewTaskWork, type Task, type TaskWork } from '@/campaigns/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import { offerOf } from './campaigns';
import type { Transaction } from './Entry';
import type { Person } from './Person';
import { DAY, formatTime } from './time';

const BONUS = [Income.campaign, Income.teamCampaign, Income.partnerCampaign] as const;
const DEPOSIT = [Income.prepaidCampaign, Income.teamCampaign, Income.partnerCampaign] as const;

/** How long creators may hand videos in, and how long these must then stay online. */
const DAYS_TO_HAND_IN = 14;
const DAYS_ONLINE = 7;

const { running, passed, failed } = CheckStatus;

/** The reviews in their order, and the field that tells when each has ended. */
const ENDS = {
  join: 'joinCheckTime',
  quality: 'qualityCheckEndTime',
  online: 'onlineCheckEndTime',
  award: 'awardCheckTime',
} as const;
type Review = keyof typeof ENDS;

/** A creator's part in a campaign: the account is reviewed, then the videos, whether they stay online, and the bonus. */
export class Participation {
  readonly id: number;
  /** What was handed in, in its order. */
  works: TaskWork[] = [];
  private record: JoinedTask;
  /** What is paid when all reviews have passed. */
  private bonus?: Transaction;

  constructor(
    readonly person: Person,
    readonly task: Task,
    time = Date.now(),
  ) {
    const { award, prepaidAward, workCount } = offerOf(task) ?? task;
    this.id = person.world.newId();
    this.record = {
      task,
      award,
      prepaidAward,
      workCount,
      userId: person.id,
      createTime: formatTime(time),
      joinCheckStatus: running,
      qualityCheckStatus: running,
      onlineCheckStatus: running,
    };
  }

  /** What the application knows of it. */
  get info(): JoinedTask & { id: number } {
    return {
      ...this.record,
      id: this.id,
      agreeWorkCount: this.worksWith(passed).length,
      uncheckedWorkCount: this.worksWith(running).length,
      disagreeWorkCount: this.worksWith(failed).length,
    };
  }

  /** 1 in progress, 2 completed, 3 failed. */
  get outcome() {
    if (!this.next) return 2;
    return this.record[`${this.next}CheckStatus`] === failed ? 3 : 1;
  }

  /** Whether the creator waits for a review. Otherwise it is over, or there are videos to hand in. */
  get isUnderReview() {
    return this.outcome === 1 && (this.next !== 'quality' || this.worksWith(running).length > 0);
  }

  /** The first review that hasn't passed. */
  private get next() {
    return (Object.keys(ENDS) as Review[]).find((review) => this.record[`${review}CheckStatus`] !== passed);
  }

  worksWith(status: number) {
    return this.works.filter((work) => work.status === status);
  }

  handIn(works: NewTaskWork[]) {
    const saved = works.map((work) => ({ ...work, id: this.person.world.newId(), status: running }));
    this.works.push(...saved);
    return saved;
  }

  /** The brand rejects the first video that it hasn't looked at yet. */
  rejectWork(failureRemark: string, modifyRemark?: string) {
    const [work] = this.worksWith(running);
    if (work) Object.assign(work, { status: failed, failureRemark, modifyRemark });
  }

  /** The next review ends. With a reason it fails, and the campaign with it. */
  moveOn(refusal?: string, time = Date.now()) {
    const review = this.next;
    if (!review || this.outcome !== 1) return;
    if (review === 'quality' && !this.judgeWorks(refusal)) return;
    Object.assign(this.record, {
      [`${review}CheckStatus`]: refusal ? failed : passed,
      [`${review}CheckRemark`]: refusal,
      [ENDS[review]]: formatTime(time),
    });
    if (!refusal) this.follow[review](time);
    else if (this.bonus) this.bonus.isCancelled = true;
  }

  /** Gives whether the review is over: it has failed, or all videos that the campaign asks for are accepted. */
  private judgeWorks(refusal?: string) {
    const judgement = refusal ? { status: failed, failureRemark: refusal } : { status: passed };
    for (const work of this.worksWith(running)) Object.assign(work, judgement);
    return !!refusal || this.worksWith(passed).length >= this.record.workCount;
  }

  /** What begins when a review has passed. */
  private follow: Record<Review, (time: number) => void> = {
    join: (time) => {
      const { id, person, record } = this;
      const deposit = Number(record.prepaidAward);
      if (deposit) person.earn(DEPOSIT, { id, amount: deposit, time, settledTime: time });
      this.bonus = { id, amount: Number(record.award) - deposit, time };
      person.earn(BONUS, this.bonus);
      record.qualityCheckStartTime = formatTime(time);
      record.qualityCheckEndTime = formatTime(time + DAYS_TO_HAND_IN * DAY);
    },
    quality: (time) => {
      this.record.onlineCheckStartTime = formatTime(time);
      this.record.onlineCheckEndTime = formatTime(time + DAYS_ONLINE * DAY);
      // Files on a drive are never published.
      if (this.task.type === LINKS) this.moveOn(undefined, time);
    },
    online: () => {
      this.record.awardCheckStatus = running;
    },
    award: (time) => {
      if (this.bonus) this.bonus.settledTime = time;
    },
  };
}
