import { HttpHelper, type RequestOptions } from '@/app/http/HttpHelper';
import type { CountedPage, PageQuery, PageResult } from '@/app/requests/Pager';
import type { MoneyAmount } from '@/app/tools/money';
import type {
  BindRequest,
  InvitedUser,
  InviteRankEntry,
  Inviter,
  LowerUserInfo,
  MemberSalesRow,
  TeamRankItem,
  UnbindRequest,
  UpperUserInfo,
} from './records';

/** `sort` is a column of the page, from 1. `sortType`: 1 ascending, 2 descending. */
export type Sorted = PageQuery & { sort: number; sortType: number };

/**
 * `lowerType`: 0 all members, 1 those who sell a lot, 2 something, 3 little.
 * `filterType`: 0 all time, 1 today, 2 the last 7 days.
 */
export type MembersQuery = Sorted & { lowerType: number; filterType?: number };

/** `type`: 1 by brand, 2 by product. */
export type SalesQuery = Sorted & { type: number };

export type OfMember = { lowerUserId: number };

/** What a leader says to a request. */
export type Reply = { id: number; isAgree: boolean };

// The user's own figures of a period, and how the team stands, come from `IncomeApi.getFigures`.
export const TeamApi = {
  // Inviting
  /** `rankType`: 2 who invited most, 3 who earned most. */
  listLeaderboard: (query: { rankType: 2 | 3 }) =>
    HttpHelper.get<{ list?: InviteRankEntry[] } | null>('/api/user/rank_list', query),
  /** `sidx` is what they are sorted by. `salesTaskStatus` asks for those of one status. */
  listInvited: (
    query: PageQuery & { order: string; sidx: string; salesTaskStatus?: number },
    options?: RequestOptions,
  ) => HttpHelper.get<PageResult<InvitedUser>>('/api/user/lower_list_of_register', query, options),
  /** Somebody whose code the user may enter. */
  getRandomInviter: () => HttpHelper.get<Inviter | null>('/api/user/rand_user'),

  // Joining a team, and leaving it
  getLeader: (query: { upperUserId: number }) =>
    HttpHelper.get<UpperUserInfo | null>('/api/team/upper_user_info', query),
  listRecommendedLeaders: (query: PageQuery) =>
    HttpHelper.get<CountedPage<UpperUserInfo>>('/api/team/recommend_list', query),
  askToJoin: (body: { upperUserId: number }) => HttpHelper.post('/api/team/bind_apply', body),
  /** For pages to come. Asks for another leader than one's own. */
  askToChange: (body: { upperUserId: number }) => HttpHelper.post('/api/team/rebind_apply', body),
  askToLeave: () => HttpHelper.post('/api/team/unbind_apply'),

  // Whoever wants to join or leave the user's team. `status` 0 asks for those who still wait for an answer
  /** `type` 1 asks for the user's own requests instead; `userName` is the leader's then. */
  listJoinRequests: (query: PageQuery & { status?: number; type?: number }) =>
    HttpHelper.get<CountedPage<BindRequest>>('/api/team/bind_list', query),
  answerJoining: (body: Reply) => HttpHelper.post('/api/team/bind_check', body),
  listLeaveRequests: (query: PageQuery & { status?: number }) =>
    HttpHelper.get<CountedPage<UnbindRequest>>('/api/team/unbind_list', query),
  answerLeaving: (body: Reply) => HttpHelper.post('/api/team/unbind_check', body),

  // The members: a Tollan's; a Dervan's, who are Tollans, and the members of one of them
  listMembers: (query: MembersQuery) => HttpHelper.get<CountedPage<LowerUserInfo>>('/api/team/lower_user_list', query),
  listTollans: (query: MembersQuery) =>
    HttpHelper.get<CountedPage<LowerUserInfo>>('/api/team/lower_user_list_by_partner', query),
  listMembersOfTollan: (query: Sorted & OfMember) =>
    HttpHelper.get<CountedPage<LowerUserInfo>>('/api/team/lower_lower_user_list', query),

  // One member
  getMember: (query: OfMember) => HttpHelper.get<LowerUserInfo | null>('/api/team/lower_user_info', query),
  /** Without times, all that the member ever sold. */
  listMemberSales: (query: SalesQuery & { userId: number; startTime?: string; endTime?: string }) =>
    HttpHelper.get<CountedPage<MemberSalesRow>>('/api/order/lower_sales_list', query),
  removeMember: (body: OfMember) => HttpHelper.post('/api/team/unbind', body),

  // The team among the others, and how many members it may have
  listRanking: (query: PageQuery) => HttpHelper.get<CountedPage<TeamRankItem>>('/api/team/rank_list', query),
  getMonthSales: () =>
    HttpHelper.get<{ gmvEst?: MoneyAmount; lowerGmvEst?: MoneyAmount } | null>('/api/team/month_gmv'),
  /** The answer holds a list of `TeamLimitBand` as JSON. */
  getLimits: () => HttpHelper.get<{ config: string } | null>('/api/max_lower_count_config', {}, { asItCame: true }),
  /** Raises the limit on trial, until the month ends. */
  raiseLimit: () => HttpHelper.post('/api/team/increase_max_lower_count'),
};
