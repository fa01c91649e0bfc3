import { failureOf, NO_ANSWER, type RequestFailure } from '@/app/http/RequestFailure';
import { inTime } from '@/app/tools/inTime';

/** What came of a change. Without an answer it may be done all the same. */
export type Outcome<Answer> = { isDone: boolean; answer?: Answer; failure?: RequestFailure };

type Way<Answer> = { send: () => Promise<Answer>; hasArrived?: () => Promise<boolean | { answer: Answer }> };

/** How long the server is asked whether a change has arrived, in milliseconds. Its answer was lost: the line may be dead. */
const PATIENCE = 8000;

/** Sends a change, and finds out what came of it. */
export async function settle<Answer>({ send, hasArrived = async () => false }: Way<Answer>): Promise<Outcome<Answer>> {
  try {
    return { isDone: true, answer: await send() };
  } catch (error) {
    const failure = failureOf(error);
    const proof = failure.code === NO_ANSWER && (await inTime(hasArrived().catch(isUnknown), PATIENCE, false));
    return { isDone: !!proof, answer: typeof proof === 'object' ? proof.answer : undefined, failure };
  }
}

/** A question without an answer proves nothing. */
const isUnknown = (error: unknown) => !failureOf(error);
