import type { ActivityRoom } from '../records';
import { isDone, isSettled, isUnderWay, type TaskName, taskNames } from '../roomTasks';
import type { Notice } from '../shownNotices';

/** What an inviter adds to the progress of a new room, in percent. */
export const BOOST = 20;

/** What the room's page tells. The pages of its tasks tell the others. */
export type RoomNews = Exclude<Notice, 'roomFull' | 'orderDeleteAlert'>;

/** Which notice tells that a task is done. */
const doneNotices: Record<TaskName, RoomNews> = {
  showcase: 'firstTaskAlert',
  sales: 'secondTaskAlert',
  group: 'thirdTaskAlert',
};

/** What the room has to tell, and hasn't yet: one thing at a time. */
export function nextNotice(room: ActivityRoom, shown: Partial<Record<Notice, boolean>>, isInvited: boolean) {
  if (!isUnderWay(room)) return;
  const news: RoomNews[] = taskNames.filter((name) => isDone[name](room)).map((name) => doneNotices[name]);
  if (isDone.showcase(room) && isSettled(room)) news.unshift('secondRealTaskAlert');
  if (isInvited && Number(room.withdrawPct) <= BOOST) news.unshift('twentyAlert');
  return news.find((notice) => !shown[notice]);
}
