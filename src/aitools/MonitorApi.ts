import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type { MonitorGoods, MonitorRule, ProductMonitor } from './records';

/** How many monitors the user has, and how many products these have found. */
export type MonitorCount = { monitorCount?: number; goodsCount?: number };

/** `typeId` is the category, the last one of its path. */
export type MonitorBody = MonitorRule & { calculateType: 1; typeId?: number | string };

/** Product monitors: rules by which the server finds products for the user every day. */
export const MonitorApi = {
  count: () => HttpHelper.get<MonitorCount>('/api/monitor/count'),

  list: (query: PageQuery) => HttpHelper.get<PageResult<ProductMonitor>>('/api/monitor/list', query),

  save: (body: MonitorBody) => HttpHelper.post('/api/monitor/save', body),

  update: (body: MonitorBody & { id: number }) => HttpHelper.post('/api/monitor/update', body),

  delete: (body: { id: number }) => HttpHelper.post('/api/monitor/delete', body),

  /** `sort` is 3 for the price, 4 for the newest; `sortType` 1 ascending, 2 descending. */
  products: (query: PageQuery & { id: number; sort: number; sortType: 1 | 2 }) =>
    HttpHelper.get<PageResult<MonitorGoods>>('/api/monitor/goods_list', query),
};
