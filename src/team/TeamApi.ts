import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery } from '@/app/requests/Pager';
import type { TeamRequests } from './records';

/** `status` 0 asks for the requests that the leader hasn't answered yet. */
type RequestQuery = PageQuery & { status?: number };

export const TeamApi = {
  api_team_bind_list: (query: RequestQuery) => HttpHelper.get<TeamRequests>('/api/team/bind_list', query),

  api_team_unbind_list: (query: RequestQuery) => HttpHelper.get<TeamRequests>('/api/team/unbind_list', query),
};
