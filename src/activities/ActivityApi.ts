import { HttpHelper } from '@/app/http/HttpHelper';
import type { RewardActivityInfo } from './records';

type OfActivity = { activityId: number };

export const ActivityApi = {
  /** The user's room of an activity; the newest one with `sort` 1. */
  api_room_list: (query: { sort: number }) =>
    HttpHelper.get<{ list?: { id: number }[] } | null>('/api/level/room_list', { page: 1, limit: 1, ...query }),

  getActivityInfo: (query: OfActivity) => HttpHelper.get<RewardActivityInfo | null>('/api/activity/info', query),

  /** Refusals: 910 there is no such activity, 911 it hasn't begun, 912 it is over, 913 the user takes part already. */
  applyActivity: (body: OfActivity) => HttpHelper.post('/api/activity/apply', body),
};
