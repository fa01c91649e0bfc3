/*
 * Gathers the requests about tasks and the works handed in for them. Apart from the upload, each
 * entry hands its argument to `HttpHelper` and names the type of the answer; nothing is checked or
 * remembered here. Reading goes by GET, changing by POST.
 */
import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type {
  AccountCheck,
  JoinedTask,
  NewTaskWork,
  Task,
  TaskInfo,
  TaskUserInfo,
  TaskWork,
  WorkSaveResult,
} from './records';
import { uploadPicture } from './uploadPicture';

/**
 * The paging fields plus order and filters, sent as they are.
 */
type TaskQuery = PageQuery & {
  /** 0 recommended, 1 bonus, 2 participants, 3 newest. */
  orderField: number;
  /** "1" ascending, "2" descending. */
  orderType: '1' | '2';
  /** 0 open to sign up, 1 announced. */
  status: number;
  /**
   * The limits below are optional and independent of each other; the grade has only a lower one.
   */
  minFollowers?: number;
  maxFollowers?: number;
  minGrade?: number;
  minGmv?: number;
  maxGmv?: number;
};

/**
 * For requests about the task itself. A `taskUserId` or `taskWorkId` is another number and can't
 * stand in for it.
 */
type OfTask = { taskId: number };

export const MissionApi = {
  api_task_task_list_v2: (query: TaskQuery) => HttpHelper.get<PageResult<Task>>('/api/task/task_list_v2', query),

  /** The targeted campaigns that wait for the user's answer. */
  api_direct_task_list: () => HttpHelper.get<Task[]>('/api/task/direct_task_list'),

  api_task_uncompleted_task__list: (query: PageQuery) =>
    HttpHelper.get<PageResult<Task>>('/api/task/my_uncompleted_task_list', query),

  /** Status: 0 all, 1 in progress, 2 completed, 3 failed. */
  api_my_task_list: (query: PageQuery & { status: number }) =>
    HttpHelper.get<PageResult<JoinedTask>>('/api/task/my_list', query),

  api_task_user_info: (query: { taskUserId: number }) =>
    HttpHelper.get<TaskUserInfo>('/api/task/task_user_info', query),

  api_task_info: (query: OfTask) => HttpHelper.get<TaskInfo>('/api/task/info', query),

  api_task_check_account: (query: OfTask) => HttpHelper.get<AccountCheck>('/api/task/check_account', query),

  api_task_apply: (body: OfTask) => HttpHelper.post('/api/task/apply', body),

  // The caller can't ask for pages here, so a limit of 1000 is sent to get the works in one
  // request.
  api_task_tiktok_list: (query: OfTask) =>
    HttpHelper.get<{ list: TaskWork[] }>('/api/task/work/list', { ...query, limit: 1000 }),

  // New works share the one `taskId` given beside the list.
  api_task_save: (body: OfTask & { taskWorkList: NewTaskWork[] }) =>
    HttpHelper.post<WorkSaveResult>('/api/task/work/save', body),

  // Here each work carries its own `taskWorkId` instead, and no task is named.
  api_task_update: (body: { taskWorkList: (NewTaskWork & { taskWorkId: number })[] }) =>
    HttpHelper.post('/api/task/work/update', body),

  // The body is the bare array of ids, not an object around it.
  api_task_tiktok_del: (ids: number[]) => HttpHelper.post('/api/task/work/delete', ids),

  api_task_updateCode: (body: { taskWorkId: number; code: string }) =>
    HttpHelper.post('/api/task/work/update_code', body),

  api_task_upload: uploadPicture,
};
