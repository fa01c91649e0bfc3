/*
 * Gathers the requests about the user's account: signing in, deleting it, saving contacts and
 * listing points. Each method returns the promise of `HttpHelper`, so callers handle failures.
 */
import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type { LoginResult } from '@/app/session/LoginHelper';
import type { ScoreRecord } from './records';

export const AccountApi = {
  signInWithPassword: (body: { number: string; password: string }) =>
    HttpHelper.post<LoginResult>('/api/login_password', body),

  /** Sends a code to the phone, which `signInWithCode` takes. */
  sendCode: (number: string) => HttpHelper.get('/api/sms/login_captcha', { number }),

  signInWithCode: (body: { captcha: string; number: string }) =>
    HttpHelper.post<LoginResult>('/api/login_captcha', body),

  // Names no account, so the caller has no say in which one is deleted.
  deleteAccount: () => HttpHelper.post('/api/destroy'),

  // `ContactEditor` reads the value back from the user's record under this same name.
  saveWhatsApp: (whatsApp: string) => HttpHelper.post('/api/user/update_whats_app', { whatsApp }),

  saveLine: (line: string) => HttpHelper.post('/api/user/update_line', { line }),

  listPoints: (query: PageQuery) => HttpHelper.get<PageResult<ScoreRecord>>('/api/score/list', query),
};
