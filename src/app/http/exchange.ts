import { I18n } from '@/app/I18n';
import { RequestFailure } from './RequestFailure';
import type { ResponseEnvelope } from './ResponseEnvelope';

const TIME_LIMIT = 20000;

/** Sends a request and gives the server's answer, be it a refusal. Fails when none comes in time, or none that can be used. */
export async function exchange(url: string, request: RequestInit): Promise<ResponseEnvelope> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIME_LIMIT);
  let status = -1;
  try {
    const response = await fetch(url, { ...request, signal: abort.signal });
    if (!response.ok) status = response.status;
    const answer = await response.json();
    if (response.status !== 200 || typeof answer?.code !== 'number') throw new Error('No usable answer');
    log(request.method, url, response.status, answer.code);
    return answer;
  } catch {
    log(request.method, url, status);
    throw new RequestFailure(-1, I18n.t('error.netTimeout'), undefined, status, abort.signal.aborted);
  } finally {
    clearTimeout(timer);
  }
}

/** Queries, headers, bodies and answers can hold secrets: the log gets none of them. */
function log(method: string | undefined, url: string, status: number, code?: number) {
  if (__DEV__) console.debug(method, url.split('?')[0], status, code ?? '');
}
