import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery } from '@/app/requests/Pager';
import type { AppDialogItem, RewardActivityInfo } from './records';

type OfActivity = { activityId: number };

export const HomeApi = {
  /** Type 1: the dialogs of the start. 2: the icons that float over the home page. */
  getAppDialog: (query: PageQuery & { type: 1 | 2 }) =>
    HttpHelper.get<{ list: AppDialogItem[] }>('/app/dialog/list', query),

  getActivityInfo: (query: OfActivity) => HttpHelper.get<RewardActivityInfo | null>('/api/activity/info', query),

  /** Refusals: 910 there is no such activity, 911 it hasn't begun, 912 it is over, 913 the user takes part already. */
  applyActivity: (body: OfActivity) => HttpHelper.post('/api/activity/apply', body),
};
