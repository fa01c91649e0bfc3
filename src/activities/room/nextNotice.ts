import type { ActivityRoom } from '../records';
import { isUnderWay, tasksOf } from '../roomTasks';
import type { Notice } from '../shownNotices';

/** What an inviter adds to the progress of a new room, in percent. */
export const BOOST = 20;

/** What the room has to tell, and hasn't yet: one thing at a time. */
export function nextNotice(room: ActivityRoom, shown: Partial<Record<Notice, boolean>>, isInvited: boolean) {
  if (!isUnderWay(room)) return;
  const { showcase, sales, settled, group } = tasksOf(room);
  const news = {
    twentyAlert: isInvited && Number(room.withdrawPct) <= BOOST,
    secondRealTaskAlert: showcase && settled,
    firstTaskAlert: showcase,
    secondTaskAlert: sales,
    thirdTaskAlert: group,
  };
  return keysOf(news).find((notice) => news[notice] && !shown[notice]);
}

export type RoomNews = NonNullable<ReturnType<typeof nextNotice>>;

const keysOf = <Key extends string>(record: Record<Key, unknown>) => Object.keys(record) as Key[];
