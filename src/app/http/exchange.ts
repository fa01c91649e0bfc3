import { I18n } from '@/app/I18n';
import { asText } from '@/app/tools/untrusted';
import { fetchJson, NoAnswer } from './fetchJson';
import { NO_ANSWER, RequestFailure } from './RequestFailure';

/** What every answer of the servers looks like. */
type Envelope = {
  /** 0 is success, 501 a session that is no longer valid; the others belong to the feature that asked. */
  code: number;
  data: unknown;
  msg: string;
};

/** Sends a request and gives the server's answer, be it a refusal. Fails when none comes that can be used. */
export async function exchange(url: string, request: RequestInit): Promise<Envelope> {
  try {
    const answer = await fetchJson(url, request);
    if (typeof answer?.code !== 'number') throw new NoAnswer(-1);
    log(request.method, url, 200, answer.code);
    return { ...answer, data: withoutNulls(answer.data), msg: asText(answer.msg) || I18n.t('error.systemErr') };
  } catch (error) {
    const { status, isLate } = error as NoAnswer;
    log(request.method, url, status, -1);
    throw new RequestFailure(NO_ANSWER, I18n.t('error.netTimeout'), undefined, status, isLate);
  }
}

/** What servers write for something that a record lacks. */
const NOTHING: unknown[] = [null, 'null', '[]'];

/** Only what is undefined gets the defaults that the code gives it. A null among a list's items is none. */
function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).filter(([, field]) => !NOTHING.includes(field));
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)]));
}

/** Queries, headers, bodies and answers can hold secrets: the log gets none of them. */
function log(method = 'GET', url: string, status: number, code: number) {
  if (__DEV__) console.debug(method, url.split('?')[0], status, code);
}
