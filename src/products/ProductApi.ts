import { HttpHelper, type RequestOptions } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type {
  AffiliateOrder,
  AIProduct,
  BrokerageRate,
  CreatorStatus,
  GoodsCollect,
  GoodsInfo,
  GoodsType,
  HotUser,
  ReceiveApply,
  RecommendGoods,
  SampleOrder,
  TiktokUser,
} from './records';

/** What the marketplace can be searched by. */
export type GoodsQuery = PageQuery & {
  /** 0 the server's order, 1 sales of the last 7 days, 2 all sales, 3 price, 4 commission, 5 newest. */
  sort: number;
  /** 1 ascending, 2 descending. */
  sortType: number;
  minPrice?: number;
  maxPrice?: number;
  minRatePct?: number;
  maxRatePct?: number;
  minSaleQuantity?: number;
  maxSaleQuantity?: number;
  typeId?: number;
  /** 1: only products that have samples. */
  minSampleStock?: number;
};

type OfGoods = { goodsId: number };

export const ProductApi = {
  api_good_info: (query: OfGoods) => HttpHelper.get<GoodsInfo | null>('/api/goods/info', query),

  api_goods_same_type_list: (query: PageQuery & OfGoods) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/same_type_list', query),

  api_goods_hot_user: (query: PageQuery & OfGoods) => HttpHelper.get<{ list: HotUser[] }>('/api/goods/hot_user', query),

  goodsBrokerageRate: (query: OfGoods) => HttpHelper.get<BrokerageRate | null>('/api/boss/goods_brokerage_rate', query),

  api_goods_list_v2: (query: GoodsQuery) => HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/list_v2', query),

  /** With the same `randValue`, all pages are of the same mixture. */
  api_good_list: (query: PageQuery & { sort: number; randValue?: number; productName?: string; typeId?: number }) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/list', query),

  api_last_week_goods_count: () => HttpHelper.get<{ goodsCount: number }>('/api/goods/last_week_goods_count'),

  api_recommend_list: () =>
    HttpHelper.get<{ list1?: RecommendGoods[]; list2?: RecommendGoods[] }>('/api/goods/recommend/list'),

  /** The categories below a parent. 0 is the top of the tree. */
  api_goods_sub_type_list: (query: { parentId?: number }) =>
    HttpHelper.get<GoodsType[]>('/api/goods/sub_type_list', query),

  /** With `saleLogStatus` 1, each product brings its sales of the last seven days. */
  goodsAIList: (query: PageQuery & { saleLogStatus: 0 | 1 }) =>
    HttpHelper.get<PageResult<AIProduct>>('/api/goods/ai_list', query),

  api_goods_collect_list: (query: PageQuery) =>
    HttpHelper.get<PageResult<GoodsCollect>>('/api/goods/collect/list', query),

  api_goods_collect_save: (body: OfGoods) => HttpHelper.post('/api/goods/collect/save', body),

  /** Takes the ids of the favourites, not those of the products. */
  api_goods_collect_delete: (ids: number[]) => HttpHelper.post('/api/goods/collect/delete', ids),

  /** Reports that a product found by a campaign is added. Web pages know it as `id`. */
  api_crawl_campaign_product: (body: { crawlId: string } | { id: string | number }) =>
    HttpHelper.post('/api/goods/crawl_campaign_product', body),

  api_creator_status: () => HttpHelper.get<CreatorStatus>('/api/tiktok/creator_status'),

  /** Whether the user may have a free sample. A refusal, too, brings the figures it was decided by. */
  api_receive_free_receive_check: (body: OfGoods, options?: RequestOptions) =>
    HttpHelper.post<{ tiktokUser?: TiktokUser }>('/api/receive/free_receive_check', body, options),

  api_receive_free_receive: (order: SampleOrder, options?: RequestOptions) =>
    HttpHelper.post('/api/receive/free_receive', order, options),

  /** Orders a sample for points. */
  api_receive_save: (order: SampleOrder, options?: RequestOptions) =>
    HttpHelper.post('/api/receive/score_receive', order, options),

  /** Status: 0 all, 1 failed, 2 processing, 3 shipped, 4 completed. */
  api_receive_list: (query: PageQuery & { status: number }, options?: RequestOptions) =>
    HttpHelper.get<PageResult<ReceiveApply>>('/api/receive/list', query, options),

  api_receive_confirm: (body: { receiveApplyId: number }, options?: RequestOptions) =>
    HttpHelper.post('/api/receive/confirm', body, options),

  /** Tells the activities that the user is adding a product to the showcase. */
  api_mount_goods: (body: OfGoods) => HttpHelper.post('/api/level/mount_goods', body),

  /** Adds a product to those that the user promotes. */
  api_sales_save: (body: OfGoods, options?: RequestOptions) => HttpHelper.post('/api/sales/save', body, options),

  api_order_list: (query: PageQuery & { settlementStatus?: number }) =>
    HttpHelper.get<PageResult<AffiliateOrder>>('/api/order/list', query),

  /** The orders of the user's team. */
  lowerOrderList: (query: PageQuery & { settlementStatus?: number }) =>
    HttpHelper.get<PageResult<AffiliateOrder>>('/api/boss/lower_order_list', query),

  /** When the orders were last brought up to date. */
  api_order_last_time: () => HttpHelper.get<{ lastTime: string }>('/api/order/last_time'),

  /** Who sold how much in the last 24 hours. */
  get_last_day_sales: () => HttpHelper.get<{ userCount: number; orderCount: number }>('/api/order/last_day_sales'),

  // For pages to come. A failure of the first two brings the last good answer
  listHot: (query: PageQuery) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/hot_list', query, { needCache: true }),
  listRecommended: (query: PageQuery) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/recommend_list', query, { needCache: true }),
  listNewlyRecommended: (query: PageQuery) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/latest_recommend_list', query),
  listCategories: () => HttpHelper.get<GoodsType[]>('/api/goods/type_list'),
  /** Those that the user promotes. */
  listPromoted: (query: PageQuery) => HttpHelper.get<PageResult<GoodsInfo>>('/api/sales/list', query),
  addToCart: (body: OfGoods, options?: RequestOptions) => HttpHelper.post('/api/sales/cart/save', body, options),
};
