import { AppModel } from '@/app/AppModel';
import { keptAnswers } from '@/app/requests/keptAnswers';
import { isEmptyStr } from '@/app/tools/texts';
import { RequestFailure } from './RequestFailure';

/** Keeps what an address answers, and hands it over with its next failures. After the time limit nobody waits for it. */
export async function orKept<Data>(address: string, request: Promise<Data>) {
  const name = `all_${address}_${AppModel.country}`;
  try {
    const data = await request;
    keptAnswers.write(name, data ?? null);
    return data;
  } catch (failure) {
    const { code, msg, status, isLate } = failure as RequestFailure;
    if (isLate) throw failure;
    const kept = await keptAnswers.read(name);
    throw new RequestFailure(code, msg, isEmptyStr(kept) ? null : kept, status);
  }
}
