import { CheckStatus, type JoinedTask, type Task } from '@/missions/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import type { Person } from './Person';
import { DAY, formatTime } from './time';

/** A creator's part in a campaign. */
export type Participation = JoinedTask & { id: number };

const BONUS = [Income.campaign, Income.teamCampaign, Income.partnerCampaign] as const;
const PREPAID_BONUS = [Income.prepaidCampaign, Income.teamCampaign, Income.partnerCampaign] as const;

const { running, passed, failed } = CheckStatus;

/** How far each review is for a campaign in progress, a completed and a failed one, and how long ago they began. */
const PROGRESS = [
  { daysAgo: 4, reviews: [passed, running, running, running] },
  { daysAgo: 24, reviews: [passed, passed, passed, passed] },
  { daysAgo: 31, reviews: [passed, failed, running, running] },
] as const;

/** Lets a creator take part in three campaigns, of which one is in progress, one completed and one failed. */
export function joinCampaigns(person: Person, tasks: Task[]) {
  person.campaigns = PROGRESS.map(({ daysAgo, reviews }, index) => {
    const [joinCheckStatus, qualityCheckStatus, onlineCheckStatus, awardCheckStatus] = reviews;
    const task = tasks[index] as Task;
    const { award, prepaidAward, workCount } = task;
    const id = person.world.newId();
    const time = Date.now() - (daysAgo + (person.id % 3)) * DAY;

    // The account has passed: the first part is paid, the rest when everything has.
    const restTime = awardCheckStatus === passed ? time + 12 * DAY : undefined;
    const isCancelled = qualityCheckStatus === failed;
    if (Number(prepaidAward)) person.earn(PREPAID_BONUS, { id, amount: Number(prepaidAward), time, settledTime: time });
    const rest = Number(award) - Number(prepaidAward);
    person.earn(BONUS, { id, amount: rest, time, settledTime: restTime, isCancelled });

    return {
      id,
      userId: person.id,
      createTime: formatTime(time),
      joinCheckStatus,
      qualityCheckStatus,
      onlineCheckStatus,
      awardCheckStatus,
      award,
      prepaidAward,
      workCount,
      agreeWorkCount: awardCheckStatus === passed ? workCount : 0,
      uncheckedWorkCount: 0,
      disagreeWorkCount: 0,
      task,
    };
  });
}
