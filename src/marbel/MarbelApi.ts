import { HttpHelper } from '@/app/http/HttpHelper';
import type { CountedPage, PageQuery } from '@/app/requests/Pager';
import type { LowerUserInfo, MemberSalesRow } from '@/team/records';
import type { MembersQuery, OfMember, SalesQuery, Sorted } from '@/team/TeamApi';
import type { ExclusiveProduct } from './records';

/** A Marbel's members, and the exclusive commission that the Marbel shares with them. */
export const MarbelApi = {
  /** `lowerType`: 0 all members, 1 Tollan Pros. */
  listMembers: (query: MembersQuery) =>
    HttpHelper.get<CountedPage<LowerUserInfo>>('/api/team/lower_user_list_by_boss', query),

  /** The members of one of them. */
  listMembersOf: (query: Sorted & OfMember) =>
    HttpHelper.get<CountedPage<LowerUserInfo>>('/api/team/lower_lower_user_list_by_boss', query),

  /**
   * `objectType`: 1 what the member sold, 2 what the member's own members did, 3 both.
   * `filterType`: 0 all time, 1 today, 2 the last 7 days.
   */
  listMemberSales: (query: SalesQuery & OfMember & { objectType: number; filterType: number }) =>
    HttpHelper.get<CountedPage<MemberSalesRow>>('/api/order/lower_sales_list_by_boss', query),

  /** The members with their shares. `lowerType`: 1 all, 2 those who have one. */
  listShares: (query: Sorted & { lowerType: number; tiktokUserName?: string }) =>
    HttpHelper.get<CountedPage<LowerUserInfo>>('/api/boss/lower_user_list', query),

  /** Sets what members get who become Tollan Pros. */
  setBaseShare: (body: { defaultPct: number }) => HttpHelper.post('/api/boss/update_default_pct', body),

  /** Sets one member's share, in percent; 0 ends it. The share sheet sends what was typed. */
  setShare: (body: OfMember & { currentPct: number | string }) => HttpHelper.post('/api/boss/update_current_pct', body),

  /** `sort`: 0 none, 1 best sellers, 2 the dearest first, 3 the cheapest. `randValue` mixes them. */
  listProducts: (query: PageQuery & { randValue: number; sort: number; productName?: string }) =>
    HttpHelper.get<CountedPage<ExclusiveProduct>>('/api/boss/goods_list', query),
};
