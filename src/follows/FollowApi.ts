import { HttpHelper } from '@/app/http/HttpHelper';
import type { CountedPage, PageQuery, PageResult } from '@/app/requests/Pager';
import type { PurchaseProof } from '@/platform/Purchase';
import type {
  FollowingBuyConfig,
  FollowingBuyOrder,
  FollowingRecord,
  GoldRecord,
  RecommendUser,
  SubmittedFollow,
  TopupConfig,
  TopupOrder,
  VerifiedFollow,
} from './records';

/** `sort`: 1 the newest first, 2 the oldest first. */
export type Sorted = PageQuery & { sort: number };

/** Where the phone's users pay. Each has calls of its own. */
type Store = 'apple' | 'google';

/** The number of a `FollowingRecord`. */
type OfFollow = { followingId: number };

export const FollowApi = {
  // Following others for coins. `buyId` is a recommended card's `id`
  listRecommended: () =>
    HttpHelper.get<{ recommendUserList?: RecommendUser[] } | null>('/api/following/recommend_list'),
  /** `followingStatus`: true the user has followed, false they pass the card over. */
  submitFollow: (body: { buyId: number; followingStatus: boolean }) =>
    HttpHelper.post<SubmittedFollow | null>('/api/following/submit', body),
  checkFollow: (query: { id: number }) =>
    HttpHelper.get<{ result: VerifiedFollow }>('/api/following/submit_result', query),

  // What became of the follows
  /** `type`: 1 who follows the user, 2 whom the user follows. */
  listFollows: (query: Sorted & { type: number }) =>
    HttpHelper.get<CountedPage<FollowingRecord>>('/api/following/list', query),
  /** A follower has left, the user says. */
  reportUnfollow: (body: OfFollow) => HttpHelper.post('/api/following/cancel_feedback', body),
  /** Whether a reported follower is back. */
  answerFollowBack: (body: OfFollow & { checkStatus: boolean }) => HttpHelper.post('/api/following/appeal_check', body),
  /** Reported, the user says that they never left … */
  appeal: (body: OfFollow) => HttpHelper.post('/api/following/appeal', body),
  /** … or has followed again. */
  followBack: (body: OfFollow) => HttpHelper.post('/api/following/resubmit', body),

  // Followers for coins
  listFollowerPackages: () =>
    HttpHelper.get<PageResult<FollowingBuyConfig>>('/api/following/buy_config_list', { page: 1, limit: 1000 }),
  buyFollowers: (body: { buyConfigId: number }) => HttpHelper.post('/api/following/buy', body),
  /** Without a page, the latest orders. */
  listFollowerOrders: (query?: PageQuery) =>
    HttpHelper.get<CountedPage<FollowingBuyOrder>>('/api/following/buy_list', query),
  /** `type`: 1 the followers that an order has brought, 2 the follows that failed. */
  listDelivered: (query: Sorted & { type: number; orderId: number | string }) =>
    HttpHelper.get<CountedPage<FollowingRecord>>('/api/following/follower_list', query),

  // Coins, and buying them
  listCoinRecords: (query: PageQuery) => HttpHelper.get<PageResult<GoldRecord>>('/api/gold/list', query),
  listCoinPackages: (store: Store) =>
    HttpHelper.get<PageResult<TopupConfig>>('/api/gold/topup_config_list', {
      page: 1,
      limit: 1000,
      type: store === 'apple' ? 1 : 2,
    }),
  orderCoins: (store: Store, body: { topupConfigId: number }) =>
    HttpHelper.post<TopupOrder>(`/api/payment/${store}_topup`, body),
  /** The server checks the purchase with the store, then adds the coins. */
  confirmPurchase: (store: Store, body: { orderId: string } & PurchaseProof) =>
    HttpHelper.post(`/api/payment/${store}_notify`, body),
};
