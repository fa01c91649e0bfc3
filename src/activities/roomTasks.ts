import { sumOf } from '@/app/tools/money';
import { type ActivityRoom, type RoomMember, RoomStatus } from './records';

/** What the user has sold in a room, or a member of its group, settled or not. */
export const revenueOf = ({ estimatedGmv, actualGmv }: Pick<ActivityRoom, 'estimatedGmv' | 'actualGmv'>) =>
  sumOf(estimatedGmv, actualGmv);

/** Which of a room's three tasks are done, and whether the sales are settled besides. */
export function tasksOf(room: ActivityRoom) {
  const { level } = room;
  const isSold = (amount: number) => !!level && amount >= sumOf(level.targetGmv);
  return {
    showcase: room.mountGoodsCount >= room.requiredGoodsCount,
    sales: isSold(revenueOf(room)),
    settled: isSold(sumOf(room.actualGmv)),
    group: !!level && room.totalGmvLowerUserCount >= level.inviteUserCount,
  };
}

/** Whether a member has sold what the room asks of them. */
export const hasSucceeded = (member: RoomMember) => revenueOf(member) >= sumOf(member.targetGmv);

type Places = Pick<ActivityRoom, 'roomUserCount' | 'maxRoomUserCount' | 'level'>;

/** Whether nobody else can join the group. */
export const isFull = ({ roomUserCount, maxRoomUserCount, level }: Places) =>
  roomUserCount >= (maxRoomUserCount || level?.maxRoomUserCount || Infinity);

/** Whether there is still something to do or to decide in it. */
export const isUnderWay = ({ status }: ActivityRoom) => status === RoomStatus.running || status === RoomStatus.done;

/** Whether a smaller prize can be had at once: what the user had to do is settled, and only the group isn't done. */
export function mayGiveUpGroup(room: ActivityRoom) {
  const { showcase, settled, group } = tasksOf(room);
  return isUnderWay(room) && showcase && settled && !group;
}

/** Which part of a target is reached, from 0 to 1, cut to whole percents. */
export function shareOf(value: unknown, target: unknown) {
  const share = Number(value) / Number(target);
  if (!(Number(target) > 0) || Number.isNaN(share)) return 0;
  return Math.min(1, Number(share.toFixed(3).slice(0, -1)));
}
