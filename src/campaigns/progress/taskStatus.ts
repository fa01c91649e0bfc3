import { sumOf } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { CheckStatus, type TaskUser } from '../records';

/** Where a creator stands in a campaign, and the text that says so. */
export const TaskStatus = {
  failed: 0,
  accountInReview: 1,
  accountRefused: 2,
  videosWanted: 3,
  videosInReview: 4,
  videosOnline: 5,
  bonusOnItsWay: 6,
  completed: 7,
} as const;

const titles: TextKey[] = [
  'mission.joinCampaignFailed',
  'mission.reviewAccount',
  'mission.reviewAccountFailed',
  'mission.needUploadVideo',
  'mission.videoUnderReview',
  'mission.videoBeVerify',
  'mission.bonusProcessing',
  'success',
];

export function getTaskStatusText(taskUser: TaskUser) {
  const status = statusOf(taskUser);
  return { status, title: titles[status] as TextKey };
}

/** Whether the brand takes videos or links from this creator. */
export const takesWorks = ({ qualityCheckStatus }: TaskUser) => qualityCheckStatus === CheckStatus.running;

/** Why somebody has failed, as whoever looked last has put it. */
export function failureReason(taskUser: TaskUser) {
  if (taskUser.onlineCheckStatus === CheckStatus.failed) return taskUser.onlineCheckRemark;
  if (taskUser.qualityCheckStatus === CheckStatus.failed) return taskUser.qualityCheckRemark;
  if (taskUser.joinCheckStatus === CheckStatus.failed) return taskUser.joinCheckRemark;
  return taskUser.awardCheckRemark;
}

/** The reviews come one after the other: the first that hasn't passed decides. */
function statusOf(taskUser: TaskUser) {
  const { joinCheckStatus, qualityCheckStatus, onlineCheckStatus, awardCheckStatus } = taskUser;
  const { running, passed, failed } = CheckStatus;

  if (joinCheckStatus === running) return TaskStatus.accountInReview;
  if (joinCheckStatus === failed) return TaskStatus.accountRefused;
  if (joinCheckStatus !== passed) return TaskStatus.failed;

  if (qualityCheckStatus === running) {
    const handedIn = sumOf(taskUser.agreeWorkCount, taskUser.uncheckedWorkCount);
    return handedIn < taskUser.workCount ? TaskStatus.videosWanted : TaskStatus.videosInReview;
  }
  if (qualityCheckStatus !== passed) return TaskStatus.failed;

  if (onlineCheckStatus === running) return TaskStatus.videosOnline;
  if (onlineCheckStatus !== passed) return TaskStatus.failed;

  if (awardCheckStatus === running) return TaskStatus.bonusOnItsWay;
  return awardCheckStatus === passed ? TaskStatus.completed : TaskStatus.failed;
}
