import { HttpHelper } from '@/app/http/HttpHelper';

/** How many monitors the user has, and how many products these have found. */
export type MonitorCount = { monitorCount?: number; goodsCount?: number };

/** Product monitors: rules by which the server finds products for the user every day. */
export const MonitorApi = {
  count: () => HttpHelper.get<MonitorCount>('/api/monitor/count'),
};
