import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type { LoginResult } from '@/app/session/LoginHelper';
import type { ScoreRecord } from './records';

export const AccountApi = {
  api_login_password: (body: { number: string; password: string }) =>
    HttpHelper.post<LoginResult>('/api/login_password', body),

  /** Sends a code to the phone, which `api_login_captcha` takes. */
  api_sms_login_captcha: (number: string) => HttpHelper.get('/api/sms/login_captcha', { number }),

  api_login_captcha: (body: { captcha: string; number: string }) =>
    HttpHelper.post<LoginResult>('/api/login_captcha', body),

  api_account_destroy: () => HttpHelper.post('/api/destroy'),

  api_update_whats_app: (whatsApp: string) => HttpHelper.post('/api/user/update_whats_app', { whatsApp }),

  api_update_Line_app: (line: string) => HttpHelper.post('/api/user/update_line', { line }),

  api_score_list: (query: PageQuery) => HttpHelper.get<PageResult<ScoreRecord>>('/api/score/list', query),
};
