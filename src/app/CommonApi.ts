import { HttpHelper } from './http/HttpHelper';
import type { PageQuery, PageResult } from './requests/Pager';

export type Banner = { imgUrl: string; linkUrl: string };

/** The newest versions, and the oldest ones that still work. `id` holds the news, a line each. */
export type AppVersions = Partial<
  Record<`${'android' | 'ios'}${'Version' | 'MinVersion'}`, string> &
    Record<`${'android' | 'ios'}UpdateContent`, { id?: string }>
>;

type GoodsQuery = PageQuery & { sort?: number; randValue?: number; productName?: string; typeId?: number };

/** General lists and questions. Products and creators are records of the features that show them. */
export const CommonApi = {
  /** Site 1 is the home page. */
  api_home_banner: (query: { siteId: number }) => HttpHelper.get<{ list: Banner[] }>('/api/banner/list', query),

  api_hot: <Goods>(query: PageQuery) =>
    HttpHelper.get<PageResult<Goods>>('/api/goods/hot_list', query, { needCache: true }),

  api_recommend: <Goods>(query: PageQuery) =>
    HttpHelper.get<PageResult<Goods>>('/api/goods/recommend_list', query, { needCache: true }),

  api_celebrity_list: <Creator>(query: PageQuery & { type: number }) =>
    HttpHelper.get<PageResult<Creator>>('/api/celebrity/list', query),

  api_celebrity_list_home: <Creator>(query: PageQuery) =>
    HttpHelper.get<PageResult<Creator>>('/api/celebrity/list_home', query, { needCache: true }),

  api_event_save: (event: object) => HttpHelper.post('/api/event/save', event),

  api_app_version: () => HttpHelper.get<AppVersions | null>('/api/app_version'),

  api_good_list: <Goods>(query: GoodsQuery) => HttpHelper.get<PageResult<Goods>>('/api/goods/list', query),

  api_good_type_list: <Category>() => HttpHelper.get<Category[]>('/api/goods/type_list'),

  /** Type 0 ranks by all sales, 1 by those of a day, 2 of a week, 3 of a month. */
  api_goods_hot_rank: <Goods>(query: PageQuery & { type: number; typeId?: number }) =>
    HttpHelper.get<PageResult<Goods>>('/api/goods/hot_rank', query),

  api_user_list_by_gmv: <Creator>(query: PageQuery & { categoryId?: number }) =>
    HttpHelper.get<PageResult<Creator>>('/api/user/list_by_gmv', query),

  api_last_week_goods_count: () => HttpHelper.get<{ goodsCount: number }>('/api/goods/last_week_goods_count'),

  api_create_short_url: (longUrl: string) => HttpHelper.post<string>('/api/url/create_short_url', { longUrl }),

  /** The answer is a JSON text: {"whatsapp": numbers, "line": ids}. */
  api_customer_service: () => HttpHelper.get<string>('/api/customer_service'),
};
