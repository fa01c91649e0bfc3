import { AppEventBus } from '@/app/events/AppEventBus';
import { I18n } from '@/app/I18n';
import { codeOf } from '@/app/requests/codeOf';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';

/**
 * Waits until a share is saved, and tells the user and every page that shows shares. Gives the failure's code, or 0.
 * Nothing is said of a failure with the code `quietCode`.
 */
export async function saveShare(request: Promise<unknown>, quietCode?: number) {
  const code = await LoadingToast.during(codeOf(request));
  if (code === 0) AppEventBus.activate('refreshTollanEvent', { onlyRefreshList: true });
  if (code !== quietCode) Toast.info(I18n.t(code === 0 ? 'commitSuccess' : 'commitFail'));
  return code;
}
