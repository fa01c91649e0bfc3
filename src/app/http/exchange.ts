import { I18n } from '@/app/I18n';
import { asText } from '@/app/tools/untrusted';
import { fetchJson, NoAnswer } from './fetchJson';
import { NO_ANSWER, RequestFailure } from './RequestFailure';
import { withoutNulls } from './withoutNulls';

/** What every answer of the servers looks like. */
type Envelope = {
  /** 0 is success, 501 a session that is no longer valid; the others belong to the feature that asked. */
  code: number;
  data: unknown;
  msg: string;
};

/** Sends a request and gives the server's answer, be it a refusal. Fails when none comes that can be used. */
export async function exchange(url: string, request: RequestInit, asItCame = false): Promise<Envelope> {
  try {
    const answer = await fetchJson(url, request);
    if (typeof answer?.code !== 'number') throw new NoAnswer(-1);
    log(request.method, url, 200, answer.code);
    const data = asItCame ? answer.data : withoutNulls(answer.data);
    return { ...answer, data, msg: asText(answer.msg) || I18n.t('error.systemErr') };
  } catch (error) {
    const { status, isLate } = error as NoAnswer;
    log(request.method, url, status, -1);
    throw new RequestFailure(NO_ANSWER, I18n.t('error.netTimeout'), undefined, status, isLate);
  }
}

/** Queries, headers, bodies and answers can hold secrets: the log gets none of them. */
function log(method = 'GET', url: string, status: number, code: number) {
  if (__DEV__) console.debug(method, url.split('?')[0], status, code);
}
