import { failureOf, type RequestFailure } from '@/app/http/RequestFailure';
import type { Page } from '@/app/navigation/Routes';
import { LoadingToast } from '@/ui/overlays/LoadingToast';

/**
 * Asks for what the next step needs, and takes that step with the answer, or with the reason why there is none. Meanwhile
 * the user sees a sign. Once they have gone on to something else, or pressed again, nobody wants that step any more.
 */
export async function askFirst<Answer>(
  page: Page,
  request: Promise<Answer>,
  takeStep: (answer?: Answer, failure?: RequestFailure) => unknown,
) {
  const withOutcome = (answer?: Answer, failure?: RequestFailure) => () => takeStep(answer, failure);
  const asking = request.then(withOutcome, (error) => withOutcome(undefined, failureOf(error)));
  const step = await LoadingToast.during(asking);
  if (LoadingToast.isLatest(asking) && page.isFocused()) await step();
}
