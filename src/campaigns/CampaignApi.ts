import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type {
  AccountCheck,
  ChangedTaskWork,
  JoinedTask,
  NewTaskWork,
  Task,
  TaskInfo,
  TaskUserInfo,
  TaskWork,
  WorkSaveResult,
} from './records';

type SortedQuery = PageQuery & {
  /** 0 recommended, 1 bonus, 2 participants, 3 newest. */
  orderField: number;
  /** "1" ascending, "2" descending. */
  orderType: '1' | '2';
};

/** Bounds that are missing don't narrow the list down. */
type TaskQuery = SortedQuery & {
  minFollowers?: number;
  maxFollowers?: number;
  minGrade?: number;
  /** As the servers count money. */
  minGmv?: number;
  maxGmv?: number;
  /** 0 open to sign up, 1 announced. */
  status: number;
};

type OfTask = { taskId: number };

export const CampaignApi = {
  // Campaigns to find. `listOffers` has the targeted ones that wait for the user's answer
  list: (query: TaskQuery) => HttpHelper.get<PageResult<Task>>('/api/task/task_list_v2', query),
  listOffers: () => HttpHelper.get<Task[]>('/api/task/direct_task_list'),
  /** The community's post that tells what campaigns pay. */
  findExplanation: () =>
    HttpHelper.readByPost<{ resourceId?: number } | null>(`${ApiEnvironment.getCommunityHost()}/api/resource-niche`, {
      resourceNicheCode: 'REWARD_DESCRIPTION',
    }),
  getInfo: (query: OfTask) => HttpHelper.get<TaskInfo>('/api/task/info', query),

  // The user's own. `status`: 0 all, 1 in progress, 2 completed, 3 failed
  listMine: (query: PageQuery & { status: number }) =>
    HttpHelper.get<PageResult<JoinedTask>>('/api/task/my_list', query),
  listUnfinished: (query: PageQuery) => HttpHelper.get<PageResult<Task>>('/api/task/my_uncompleted_task_list', query),
  getParticipation: (query: { taskUserId: number | string }) =>
    HttpHelper.get<TaskUserInfo>('/api/task/task_user_info', query),

  /** Whether the user's account suits the campaign. What is missing comes with the refusal, as an `AccountCheck` too. */
  checkAccount: (query: OfTask) => HttpHelper.get<AccountCheck>('/api/task/check_account', query),
  /** Refusal 661: the user has signed up before. 663: the campaign is full. */
  signUp: (body: OfTask) => HttpHelper.post('/api/task/apply', body),

  // The videos and links that the user has handed in, all at once
  listWorks: (query: OfTask) =>
    HttpHelper.get<{ list?: TaskWork[] } | null>('/api/task/work/list', { ...query, limit: 1000 }),
  /** Refusal 673: some videos fail the campaign's terms. It brings a `WorkSaveResult`, too: the others are saved. */
  saveWorks: (body: OfTask & { taskWorkList: NewTaskWork[] }) =>
    HttpHelper.post<WorkSaveResult>('/api/task/work/save', body),
  updateWorks: (body: { taskWorkList: ChangedTaskWork[] }) => HttpHelper.post('/api/task/work/update', body),
  deleteWorks: (ids: number[]) => HttpHelper.post('/api/task/work/delete', ids),
  saveVideoCode: (body: { taskWorkId: number; code: string }) => HttpHelper.post('/api/task/work/update_code', body),

  /** For pages to come. */
  listAll: (query: PageQuery) => HttpHelper.get<PageResult<Task>>('/api/task/list', query),
  /** For pages to come. Those that can be joined. */
  listOpen: (query: SortedQuery) => HttpHelper.get<PageResult<Task>>('/api/task/task_list', query),
  /** For pages to come. The targeted ones that the user takes part in. */
  listAcceptedOffers: (query: PageQuery) => HttpHelper.get<PageResult<Task>>('/api/task/my_direct_task_list', query),
};
