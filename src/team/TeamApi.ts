import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type { MoneyAmount } from '@/app/tools/money';
import type { GoodsInfo } from '@/products/records';
import type {
  BindRequest,
  InvitedUser,
  InviteRankEntry,
  LowerUserInfo,
  MemberSalesRow,
  TeamPage,
  TeamRankItem,
  UnbindRequest,
  UpperUserInfo,
} from './records';

/** `sort` is a column, from 1. `sortType`: 1 ascending, 2 descending. */
type Sorted = PageQuery & { sort: number; sortType: number };

/** `lowerType` is a kind of members, 0 for all. `filterType`: 0 all time, 1 today, 2 the last 7 days. */
type TeamListQuery = Sorted & { lowerType: number; filterType?: number };

/** `type`: 1 by brand, 2 by product. Without times, all that was ever sold. */
type MemberSalesQuery = Sorted & { type: number; startTime?: string; endTime?: string };

/** `status` 0 asks for the requests that nobody has answered yet, `type` 1 for the user's own. */
type RequestQuery = PageQuery & { status?: number; type?: number };

type Answer = { id: number; isAgree: boolean };
type Member = { lowerUserId: number };

export const TeamApi = {
  // The user's team among the others
  api_team_info: (query: { filterType: number }) =>
    HttpHelper.get<{ gmvEst?: MoneyAmount } | null>('/api/team/info', query),
  api_team_rank_list: (query: PageQuery) => HttpHelper.get<TeamPage<TeamRankItem>>('/api/team/rank_list', query),
  api_team_month_gmv: () => HttpHelper.get<{ gmvEst: MoneyAmount; lowerGmvEst: MoneyAmount }>('/api/team/month_gmv'),
  /** The answer holds a list of `TeamLimitBand` as JSON. */
  api_team_max_lower_count: () => HttpHelper.get<{ config: string }>('/api/max_lower_count_config'),
  api_team_increase_lower_count: () => HttpHelper.post('/api/team/increase_max_lower_count'),

  // Invitations. `rankType`: 2 who invited most, 3 who earned most
  api_rank_list: (query: { rankType: 2 | 3 }) =>
    HttpHelper.get<{ list: InviteRankEntry[] }>('/api/user/rank_list', query),
  api_lower_list_register: (query: PageQuery & { order: string; sidx: string; salesTaskStatus?: number }) =>
    HttpHelper.get<PageResult<InvitedUser>>('/api/user/lower_list_of_register', query),

  // The leader
  api_team_upper_user_info: (query: { upperUserId: number }) =>
    HttpHelper.get<UpperUserInfo | null>('/api/team/upper_user_info', query),
  api_team_recommend_list: (query: PageQuery) =>
    HttpHelper.get<TeamPage<UpperUserInfo>>('/api/team/recommend_list', query),

  // The members: a Tollan's, a Dervan's, and those of a Dervan's Tollan
  api_team_lower_user_list: (query: TeamListQuery) =>
    HttpHelper.get<TeamPage<LowerUserInfo>>('/api/team/lower_user_list', query),
  api_team_lower_user_list_partner: (query: TeamListQuery) =>
    HttpHelper.get<TeamPage<LowerUserInfo>>('/api/team/lower_user_list_by_partner', query),
  api_team_lower_lower_user_list: (query: Sorted & Member) =>
    HttpHelper.get<TeamPage<LowerUserInfo>>('/api/team/lower_lower_user_list', query),
  api_team_lower_user_info: (query: Member) => HttpHelper.get<LowerUserInfo | null>('/api/team/lower_user_info', query),
  api_order_lower_sales_list: (query: MemberSalesQuery & { userId: number }) =>
    HttpHelper.get<TeamPage<MemberSalesRow>>('/api/order/lower_sales_list', query),
  api_team_delete_wenlo: (body: Member) => HttpHelper.post('/api/team/unbind', body),

  // Joining and leaving
  api_team_bind_apply: (body: { upperUserId: number }) => HttpHelper.post('/api/team/bind_apply', body),
  api_team_bind_check: (body: Answer) => HttpHelper.post('/api/team/bind_check', body),
  api_team_bind_list: (query: RequestQuery) => HttpHelper.get<TeamPage<BindRequest>>('/api/team/bind_list', query),
  api_team_unbind_apply: () => HttpHelper.post('/api/team/unbind_apply'),
  api_team_unbind_check: (body: Answer) => HttpHelper.post('/api/team/unbind_check', body),
  api_team_unbind_list: (query: RequestQuery) =>
    HttpHelper.get<TeamPage<UnbindRequest>>('/api/team/unbind_list', query),

  // A Marbel's members, the members of one of them, and what the Marbel gives them
  api_marbel_lower_user_list: (query: TeamListQuery) =>
    HttpHelper.get<TeamPage<LowerUserInfo>>('/api/team/lower_user_list_by_boss', query),
  api_marbel_lower_lower_user_list: (query: Sorted & Member) =>
    HttpHelper.get<TeamPage<LowerUserInfo>>('/api/team/lower_lower_user_list_by_boss', query),
  lower_sales_list_marbel: (query: MemberSalesQuery & Member & { filterType: number; objectType: number }) =>
    HttpHelper.get<TeamPage<MemberSalesRow>>('/api/order/lower_sales_list_by_boss', query),
  api_marbel_lower_user_share_list: (query: TeamListQuery & { tiktokUserName?: string }) =>
    HttpHelper.get<TeamPage<LowerUserInfo>>('/api/boss/lower_user_list', query),
  api_marbel_update_default_pct: (body: { defaultPct: number }) =>
    HttpHelper.post('/api/boss/update_default_pct', body),
  update_current_pct: (body: Member & { currentPct: number }) => HttpHelper.post('/api/boss/update_current_pct', body),
  /** `sort`: 0 none, 1 best sellers, 2 and 3 by price. */
  api_team_marbel_goods: (query: PageQuery & { randValue: number; sort: number; productName?: string }) =>
    HttpHelper.get<TeamPage<GoodsInfo>>('/api/boss/goods_list', query),
};
