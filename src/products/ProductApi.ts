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
  get: (query: OfGoods) => HttpHelper.get<GoodsInfo | null>('/api/goods/info', query),

  listSimilar: (query: PageQuery & OfGoods) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/same_type_list', query),

  listTopSellers: (query: PageQuery & OfGoods) => HttpHelper.get<{ list: HotUser[] }>('/api/goods/hot_user', query),

  getExclusiveRate: (query: OfGoods) => HttpHelper.get<BrokerageRate | null>('/api/boss/goods_brokerage_rate', query),

  search: (query: GoodsQuery) => HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/list_v2', query),

  /** With the same `randValue`, all pages are of the same mixture. */
  list: (query: PageQuery & { sort: number; randValue?: number; productName?: string; typeId?: number }) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/list', query),

  countNew: () => HttpHelper.get<{ goodsCount: number }>('/api/goods/last_week_goods_count'),

  listPicks: () => HttpHelper.get<{ list1?: RecommendGoods[]; list2?: RecommendGoods[] }>('/api/goods/recommend/list'),

  /** The categories below a parent. 0 is the top of the tree. */
  listSubcategories: (query: { parentId?: number }) => HttpHelper.get<GoodsType[]>('/api/goods/sub_type_list', query),

  /** With `saleLogStatus` 1, each product brings its sales of the last seven days. */
  listPickedByAI: (query: PageQuery & { saleLogStatus: 0 | 1 }) =>
    HttpHelper.get<PageResult<AIProduct>>('/api/goods/ai_list', query),

  listFavourites: (query: PageQuery) => HttpHelper.get<PageResult<GoodsCollect>>('/api/goods/collect/list', query),

  addFavourite: (body: OfGoods) => HttpHelper.post('/api/goods/collect/save', body),

  /** Takes the ids of the favourites, not those of the products. */
  deleteFavourites: (ids: number[]) => HttpHelper.post('/api/goods/collect/delete', ids),

  /** Reports that a product found by a campaign is added. Web pages know it as `id`. */
  reportFound: (body: { crawlId: string } | { id: string | number }) =>
    HttpHelper.post('/api/goods/crawl_campaign_product', body),

  getCreatorStatus: () => HttpHelper.get<CreatorStatus>('/api/tiktok/creator_status'),

  /** Whether the user may have a free sample. A refusal, too, brings the figures it was decided by. */
  checkFreeSample: (body: OfGoods, options?: RequestOptions) =>
    HttpHelper.post<{ tiktokUser?: TiktokUser }>('/api/receive/free_receive_check', body, options),

  orderFreeSample: (order: SampleOrder, options?: RequestOptions) =>
    HttpHelper.post('/api/receive/free_receive', order, options),

  /** Orders a sample for points. */
  orderSampleForPoints: (order: SampleOrder, options?: RequestOptions) =>
    HttpHelper.post('/api/receive/score_receive', order, options),

  /** Status: 0 all, 1 failed, 2 processing, 3 shipped, 4 completed. */
  listSamples: (query: PageQuery & { status: number }, options?: RequestOptions) =>
    HttpHelper.get<PageResult<ReceiveApply>>('/api/receive/list', query, options),

  confirmSample: (body: { receiveApplyId: number }, options?: RequestOptions) =>
    HttpHelper.post('/api/receive/confirm', body, options),

  /** Tells the prizes' rooms that the user is adding a product to the showcase. */
  reportAdding: (body: OfGoods) => HttpHelper.post('/api/level/mount_goods', body),

  /** Adds a product to those that the user promotes. */
  promote: (body: OfGoods, options?: RequestOptions) => HttpHelper.post('/api/sales/save', body, options),

  listOrders: (query: PageQuery & { settlementStatus?: number }) =>
    HttpHelper.get<PageResult<AffiliateOrder>>('/api/order/list', query),

  /** The orders of the user's team. */
  listTeamOrders: (query: PageQuery & { settlementStatus?: number }) =>
    HttpHelper.get<PageResult<AffiliateOrder>>('/api/boss/lower_order_list', query),

  /** When the orders were last brought up to date. */
  getOrderTime: () => HttpHelper.get<{ lastTime: string }>('/api/order/last_time'),

  /** Who sold how much in the last 24 hours. */
  getSalesOfDay: () => HttpHelper.get<{ userCount: number; orderCount: number }>('/api/order/last_day_sales'),

  /** For pages to come. A failure brings the last good answer. */
  listHot: (query: PageQuery) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/hot_list', query, { needCache: true }),
  /** For pages to come. A failure brings the last good answer. */
  listRecommended: (query: PageQuery) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/recommend_list', query, { needCache: true }),
  /** For pages to come. */
  listNewlyRecommended: (query: PageQuery) =>
    HttpHelper.get<PageResult<GoodsInfo>>('/api/goods/latest_recommend_list', query),
  /** For pages to come. */
  listCategories: () => HttpHelper.get<GoodsType[]>('/api/goods/type_list'),
  /** For pages to come. Those that the user promotes. */
  listPromoted: (query: PageQuery) => HttpHelper.get<PageResult<GoodsInfo>>('/api/sales/list', query),
  /** For pages to come. */
  addToCart: (body: OfGoods, options?: RequestOptions) => HttpHelper.post('/api/sales/cart/save', body, options),
};
