import { failureOf } from '@/app/http/RequestFailure';

/** What came of a request, for pages that tell the refusals apart: 0 when it went well, else the failure's code. */
export const codeOf = (request: Promise<unknown>) =>
  request.then(
    () => 0,
    (error) => failureOf(error).code,
  );
