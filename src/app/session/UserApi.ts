import { HttpHelper } from '@/app/http/HttpHelper';
import type { TikTokAuthCode } from '@/app/tiktok/records';
import type { LoginResult } from './LoginHelper';
import type { ISInfo, UserInfo } from './UserInfo';

/** What the server thinks that the user should do next. Type 100 brings its own text, the others are known by number. */
export type Suggestion = { type: number | string; content?: string };

/** Sign-in, and what the server knows of the user. */
export const UserApi = {
  get: () => HttpHelper.get<UserInfo>('/api/user/info'),

  joinTeam: (body: { upperUserAccount: string }) => HttpHelper.post('/api/user/bind_upper_user', body),

  signInWithTiktok: (body: TikTokAuthCode & { inviteCode?: string | null; source?: string | null }) =>
    HttpHelper.post<LoginResult>('/api/login_tiktok_v2', body),

  bindTiktokName: (body: TikTokAuthCode) => HttpHelper.post('/api/bind_tiktok_username_v2', body),

  reportUse: () => HttpHelper.report('/api/user/last_login_time'),

  /** The server tells codes by `type`: 1 comes from TikTok's web page, 2 from the phone's browser. */
  getTiktokToken: (code: TikTokAuthCode) =>
    HttpHelper.get<{ accessToken: string }>('/api/tiktok_user_token_v2', { ...code, type: code.codeVerifier ? 2 : 1 }),

  listSuggestions: () => HttpHelper.get<Suggestion[] | null>('/api/user/suggest_list'),

  /** Whether the user may publish (1) or moderate (2): a list that isn't empty says yes. */
  getRights: (query: { type: 1 | 2 }) => HttpHelper.get<unknown[]>('/api/user/white', query),

  getAgent: () => HttpHelper.get<Omit<ISInfo, 'success'> | null>('/api/user/is_info'),
};
