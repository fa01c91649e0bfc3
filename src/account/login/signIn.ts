import type { RequestFailure } from '@/app/http/RequestFailure';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { LoginHelper, type LoginResult } from '@/app/session/LoginHelper';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';

/**
 * Waits until the server lets the user in, and goes home then. A refusal is told in the server's words, unless
 * `explain` has others. Whoever closes the sign-in page meanwhile stays signed out.
 */
export async function signIn(page: Page, request: Promise<LoginResult>, explain = ({ msg }: RequestFailure) => msg) {
  LoadingToast.show();
  try {
    const result = await request;
    if (!page.isFocused()) return;
    await LoginHelper.afterLogin(result);
    NavigationService.backHome();
  } catch (failure) {
    if (page.isFocused()) Toast.info(explain(failure as RequestFailure));
  } finally {
    LoadingToast.hide();
  }
}
