import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type { AppDialogItem, CelebrityInfo, HotRankItem, SquareCreator } from './records';

export const HomeApi = {
  /** Type 1: the dialogs of the start. 2: the icons that float over the home page. */
  listDialogs: (query: PageQuery & { type: 1 | 2 }) =>
    HttpHelper.get<{ list: AppDialogItem[] }>('/app/dialog/list', query),

  /** Type 0 ranks by all sales, 1 by those of a day, 2 of a week, 3 of a month. */
  listRanking: (query: PageQuery & { type: number; typeId?: number }) =>
    HttpHelper.get<PageResult<HotRankItem>>('/api/goods/hot_rank', query),

  listTopCreators: (query: PageQuery & { categoryId?: number }) =>
    HttpHelper.get<PageResult<SquareCreator>>('/api/user/list_by_gmv', query),

  listCelebrities: (query: PageQuery & { type: number }) =>
    HttpHelper.get<PageResult<CelebrityInfo>>('/api/celebrity/list', query),

  /** For pages to come. A failure brings the last good answer. */
  listHomeCelebrities: (query: PageQuery) =>
    HttpHelper.get<PageResult<CelebrityInfo>>('/api/celebrity/list_home', query, { needCache: true }),
};
