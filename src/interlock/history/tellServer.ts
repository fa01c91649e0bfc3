import { NO_ANSWER, SESSION_ENDED } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { codeOf } from '@/app/requests/codeOf';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';

/** What the user hears of something that they have told the server, and what shows it. */
export type Outcome = { success: string; failure?: string; renew: () => void };

/** Without an answer the server may know it all the same: the list shows it. */
export async function tellServer(request: Promise<unknown>, { success, failure = I18n.t('fail'), renew }: Outcome) {
  const code = await LoadingToast.during(codeOf(request));
  if (code === SESSION_ENDED) return;
  Toast.info(code ? failure : success);
  if (!code || code === NO_ANSWER) renew();
}
