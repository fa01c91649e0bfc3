import { I18n } from '@/app/I18n';
import { succeeds } from '@/app/requests/succeeds';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';

/** What the user hears of something that they have told the server. */
type Outcome = { success: string; failure?: string; onSuccess: () => void };

export async function tellServer(request: Promise<unknown>, { success, failure = I18n.t('fail'), onSuccess }: Outcome) {
  const isDone = await LoadingToast.during(succeeds(request));
  Toast.info(isDone ? success : failure);
  if (isDone) onSuccess();
}
