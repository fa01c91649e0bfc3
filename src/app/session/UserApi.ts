import { HttpHelper } from '@/app/http/HttpHelper';
import type { TikTokAuthCode } from '@/app/tiktok/records';
import type { LoginResult } from './LoginHelper';
import type { ISInfo, UserInfo } from './UserInfo';

/** What the server thinks that the user should do next. Type 100 brings its own text, the others are known by number. */
export type Suggestion = { type: number | string; content?: string };

/** Sign-in, and what the server knows of the user. */
export const UserApi = {
  api_user_info: () => HttpHelper.get<UserInfo>('/api/user/info'),

  api_user_bind_upper: (body: { upperUserAccount: string }) => HttpHelper.post('/api/user/bind_upper_user', body),

  api_login_tiktok_v2: (body: TikTokAuthCode & { inviteCode?: string | null; source?: string | null }) =>
    HttpHelper.post<LoginResult>('/api/login_tiktok_v2', body),

  api_tikok_username_v2: (body: TikTokAuthCode) => HttpHelper.post('/api/bind_tiktok_username_v2', body),

  api_last_login_time: () => HttpHelper.post('/api/user/last_login_time'),

  /** The server tells codes by `type`: 1 comes from TikTok's web page, 2 from the phone's browser. */
  api_tiktok_user_token_v2: (code: TikTokAuthCode) =>
    HttpHelper.get<{ accessToken: string }>('/api/tiktok_user_token_v2', { ...code, type: code.codeVerifier ? 2 : 1 }),

  get_suggest_list: () => HttpHelper.get<Suggestion[] | null>('/api/user/suggest_list'),

  /** Whether the user may publish (1) or moderate (2): a list that isn't empty says yes. */
  get_user_white: (query: { type: 1 | 2 }) => HttpHelper.get<unknown[]>('/api/user/white', query),

  get_is_info: () => HttpHelper.get<Omit<ISInfo, 'success'> | null>('/api/user/is_info'),
};
