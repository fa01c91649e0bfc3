import { getCurrentTimeStr, getDiffMills, getHourMinStr } from '@/app/tools/dates';
import { type FollowingRecord, RelationState } from '../records';

/** Whether the user may still say that a follower has left. */
export const canReport = ({ status, checkTime }: FollowingRecord) =>
  status === RelationState.followed && getDiffMills(getCurrentTimeStr(), checkTime) >= 0;

/** How long a reported user has to answer: "1h20min". Nothing when it is too late. */
export const timeToAnswer = ({ refollowingTime }: FollowingRecord) =>
  getHourMinStr(getCurrentTimeStr(), refollowingTime);
