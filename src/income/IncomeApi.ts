import { HttpHelper } from '@/app/http/HttpHelper';
import type { TeamUserInfo } from './records';

export const IncomeApi = {
  /** What the user and the team have done in a period. `filterType`: 0 all time, 1 today, 2 the last 7 days. */
  getFigures: (query: { filterType: number }) => HttpHelper.get<TeamUserInfo | null>('/api/team/user_info', query),
};
