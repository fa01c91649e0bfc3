import { sumOf } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { ANNOUNCED, CheckStatus, LINKS, type TaskInfo } from '../records';

export type FootAction = 'seeDates' | 'signUp' | 'add' | 'showAll';

/** Without an action the button only says how things stand. */
type FootButton = { text: TextKey; action?: FootAction };

/** What the button at the foot of a campaign's page does. `isClosed`: the server has refused a sign-up for good. */
export function footActionOf({ task, taskUser }: TaskInfo, isClosed: boolean): FootButton | undefined {
  if (task.showStatus === ANNOUNCED) return { text: 'mission.registeNow', action: 'seeDates' };
  if (isClosed) return { text: 'mission.taskClosed' };
  if (!taskUser) {
    const isFull = sumOf(task.currentUserCount) >= (task.maxUserCount ?? Number.POSITIVE_INFINITY);
    return isFull ? { text: 'mission.fullQuota' } : { text: 'mission.seeData', action: 'signUp' };
  }
  if (taskUser.joinCheckStatus !== CheckStatus.passed) return;

  const { qualityCheckStatus, agreeWorkCount, uncheckedWorkCount, disagreeWorkCount } = taskUser;
  const isLinks = task.type === LINKS;
  if (qualityCheckStatus === CheckStatus.running) {
    // Links can be replaced until they are accepted.
    const done = sumOf(agreeWorkCount, isLinks ? 0 : uncheckedWorkCount);
    const text = isLinks ? 'mission.uploadVideoLink' : 'mission.uploadVideo';
    return { text, action: done < sumOf(taskUser.workCount) ? 'add' : undefined };
  }
  const hasWorks = sumOf(agreeWorkCount, uncheckedWorkCount, disagreeWorkCount) > 0;
  const isJudged = qualityCheckStatus === CheckStatus.passed || (qualityCheckStatus === CheckStatus.failed && hasWorks);
  if (isJudged) return { text: isLinks ? 'mission.seeVideoLink' : 'mission.seeAllVideo', action: 'showAll' };
}
