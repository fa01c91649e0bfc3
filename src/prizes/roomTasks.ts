import { type MoneyAmount, sumOf } from '@/app/tools/money';
import { asNumber } from '@/app/tools/untrusted';
import { type ActivityRoom, type RoomMember, RoomStatus } from './records';

/** What the user has sold in a room, or a member of its group, settled or not. */
export const revenueOf = ({ estimatedGmv, actualGmv }: Pick<ActivityRoom, 'estimatedGmv' | 'actualGmv'>) =>
  sumOf(estimatedGmv, actualGmv);

/** Nothing reaches a target that nobody knows. */
const reaches = (value: MoneyAmount, target?: MoneyAmount) => sumOf(value) >= (asNumber(target) ?? Infinity);

/** What a room asks for, and when it is done. `tasks` has the words and pages for it. */
export const isDone = {
  showcase: (room: ActivityRoom) => reaches(room.mountGoodsCount, room.requiredGoodsCount),
  sales: (room: ActivityRoom) => reaches(revenueOf(room), room.level?.targetGmv),
  group: (room: ActivityRoom) => reaches(room.totalGmvLowerUserCount, room.level?.inviteUserCount),
};

export type TaskName = keyof typeof isDone;

export const taskNames = Object.keys(isDone) as TaskName[];

/** The tasks that are still to be done. Without any, the prize is on its way. */
export const openTasks = (room: ActivityRoom) => taskNames.filter((name) => !isDone[name](room));

/** Whether enough sales are final, so that none of them can be returned any more. */
export const isSettled = ({ actualGmv, level }: ActivityRoom) => reaches(actualGmv, level?.targetGmv);

/** Whether a member has sold what the room asks of them. */
export const hasSucceeded = (member: RoomMember) => reaches(revenueOf(member), member.targetGmv);

type Places = Pick<ActivityRoom, 'roomUserCount' | 'maxRoomUserCount' | 'level'>;

/** Whether nobody else can join the group. */
export const isFull = ({ roomUserCount, maxRoomUserCount, level }: Places) =>
  roomUserCount >= (maxRoomUserCount || level?.maxRoomUserCount || Infinity);

/** Whether there is still something to do or to decide in it. */
export const isUnderWay = ({ status }: ActivityRoom) => status === RoomStatus.running || status === RoomStatus.done;

/** Whether a smaller prize can be had at once: what the user had to do is settled, and only the group isn't done. */
export const mayGiveUpGroup = (room: ActivityRoom) =>
  isUnderWay(room) && isSettled(room) && openTasks(room).join() === 'group';

/** Which part of a target is reached, from 0 to 1, cut to whole percents. */
export function shareOf(value: unknown, target: unknown) {
  const share = Number(value) / Number(target);
  if (!(Number(target) > 0) || Number.isNaN(share)) return 0;
  return Math.min(1, Number(share.toFixed(3).slice(0, -1)));
}
