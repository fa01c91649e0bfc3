import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type { AffiliateOrder } from '@/products/records';
import type {
  ActivityLevel,
  ActivityRoom,
  AffiliateGroup,
  LevelUserInfo,
  RecommendedRoom,
  RewardActivityInfo,
  RoomGoods,
  RoomMember,
  RoomOrderGoods,
} from './records';

type OfActivity = { activityId: number };
type OfLevel = { levelId: number };
type OfRoom = { roomId: number };
type OfMember = OfRoom & { userId: number };
type Invitation = { token: string };

/** 1: the current room comes first. 2: the one with the highest prize. */
export type RoomQuery = { levelId?: number; sort: 1 | 2 };

/** Pages of members tell how many there are. */
export type MemberPage = PageResult<RoomMember> & { totalCount: number };

// A product's way into the showcase begins with `ProductApi.reportAdding`.
export const PrizeApi = {
  // The reward for sales
  getActivityInfo: (query: OfActivity) => HttpHelper.get<RewardActivityInfo | null>('/api/activity/info', query),
  /** Refusals: 910 there is no such prize, 911 it hasn't begun, 912 it is over, 913 the user takes part already. */
  applyActivity: (body: OfActivity) => HttpHelper.post('/api/activity/apply', body),

  // The ladder of prizes
  listLevels: () => HttpHelper.get<{ list?: ActivityLevel[] } | null>('/api/level/list', { page: 1, limit: 20 }),
  getInviter: () => HttpHelper.get<LevelUserInfo | null>('/api/level/user_info'),
  /** The first of the user's rooms. */
  listRooms: (query: RoomQuery) =>
    HttpHelper.get<{ list?: ActivityRoom[] } | null>('/api/level/room_list', { page: 1, limit: 1, ...query }),

  // Ways into a room of one's own. All refuse with 109903 when the user is in another one
  /** Refusals: 100200 the user has no inviter yet and has to join somebody, 100201 the level isn't available. */
  startRoom: (body: OfLevel) => HttpHelper.post<ActivityRoom>('/api/level/create_room', body),
  listRecommendedRooms: (query: PageQuery & OfLevel) =>
    HttpHelper.get<PageResult<RecommendedRoom>>('/api/level/recommend_room_list', query),
  /** Refusals: 100303 the user is in a room of this level, 100306 the group is full. */
  joinRoom: (body: OfRoom) => HttpHelper.post<ActivityRoom>('/api/level/join_room', body),
  /** The room that an invitation comes from. */
  getInvitingRoom: (query: Invitation) => HttpHelper.get<ActivityRoom | null>('/api/level/room_info_by_token', query),
  /**
   * Refusals: 100400 somebody else has invited the user before, 100401 and 100403 the link has expired, 100402 the room
   * is the user's own, 100404, 100405, 100407 and 100408 it is over, 100406 the user has joined before, 100409 it is full.
   */
  acceptInvitation: (body: Invitation) => HttpHelper.post<ActivityRoom>('/api/level/join_room_by_token', body),

  // One room
  getRoom: (query: OfRoom) => HttpHelper.get<ActivityRoom | null>('/api/level/room_info', query),
  /** Gives up the group, for the consolation prize. */
  giveUpGroup: (body: OfRoom) => HttpHelper.post('/api/level/immediate_withdraw', body),
  setAutoMatch: (body: OfRoom & { isRecommend: boolean }) =>
    HttpHelper.post('/api/level/room_update_recommend_status', body),

  // Its products. `isRequired` 1: those of the task, 0: further ones
  listGoods: (query: PageQuery & OfRoom & { isRequired: 0 | 1 }) =>
    HttpHelper.get<PageResult<RoomGoods>>('/api/level/room_goods_list', query),

  // Its sales. `settlementStatus`: 0 not finished, 1 settled, 2 refunded; without it all
  listSoldGoods: (query: PageQuery & OfRoom) =>
    HttpHelper.get<PageResult<RoomOrderGoods>>('/api/level/room_order_goods_list', query),
  listOrders: (query: PageQuery & OfRoom & { settlementStatus?: number }) =>
    HttpHelper.get<PageResult<AffiliateOrder>>('/api/level/room_order_list', query),

  // Its group
  listMembers: (query: PageQuery & OfRoom) => HttpHelper.get<MemberPage>('/api/level/room_user_list', query),
  /** What an invitation's link carries. */
  getToken: (query: OfRoom) => HttpHelper.get<Invitation | null>('/api/level/room_token', query),
  /** Refusal 100601: three times are enough. */
  remindMember: (body: OfMember) => HttpHelper.post('/api/level/push_message', body),
  removeMember: (body: OfMember) => HttpHelper.post('/api/level/remove_room_user', body),

  // `isRecommend` 1: the recommended WhatsApp groups, 0: the others
  listWhatsAppGroups: (query: PageQuery & { isRecommend: 0 | 1 }) =>
    HttpHelper.get<PageResult<AffiliateGroup>>('/api/level/group_list', query),
};
