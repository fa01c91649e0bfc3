import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type { MoneyAmount } from '@/app/tools/money';
import type { IncomeProduct, IncomeRow, IncomeStats, SeenMember, TeamUserInfo } from './records';

/** `filterType` is a `Period`. */
type OfPeriod = { filterType: number };

/** These lists don't say how many pages there are alone, but also which one came. */
type CountedPage<Row> = PageResult<Row> & { currPage: number };

export const IncomeApi = {
  /** What the user and the team have done in a period. */
  getFigures: (query: OfPeriod) => HttpHelper.get<TeamUserInfo | null>('/api/team/user_info', query),

  /** What the user has sold, for campaigns that ask for it. */
  getSales: (query: OfPeriod) => HttpHelper.get<{ gmvEst?: MoneyAmount } | null>('/api/team/info', query),

  /** The same since the first of this month. */
  getMonth: () => HttpHelper.get<IncomeStats | null>('/api/team/month_income'),

  /** One row for each full hour of today, or for each day of another period. `limit` says how many. */
  listHistory: (query: PageQuery & OfPeriod) =>
    HttpHelper.get<{ list?: IncomeRow[] } | null>('/api/team/income_list', query),

  /** Whose sales count: `objectType` 1 the user's, 2 the members', 3 those of their members, 4 both. */
  listProducts: (query: PageQuery & OfPeriod & { objectType: number }) =>
    HttpHelper.get<CountedPage<IncomeProduct>>('/api/team/goods_list', query),

  /** `status`: 1 active members, 2 stagnant, 3 inactive ones. */
  listMembers: (query: PageQuery & { status: number }) =>
    HttpHelper.get<CountedPage<SeenMember>>('/api/team/lower_user_list_of_status', query),
};
