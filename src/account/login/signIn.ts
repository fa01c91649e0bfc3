import { failureOf, type RequestFailure } from '@/app/http/RequestFailure';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { OpenPage, Routes } from '@/app/navigation/Routes';
import { LoginHelper, type LoginResult } from '@/app/session/LoginHelper';
import { getISInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { asRecord } from '@/app/tools/untrusted';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';

/**
 * Waits until the server lets the user in, and leaves the sign-in then. A refusal is told in the server's words, unless
 * `explain` has others. Whoever closes the page meanwhile stays signed out.
 */
export const signIn = (page: OpenPage, request: Promise<LoginResult>, explain = ({ msg }: RequestFailure) => msg) =>
  LoadingToast.during(enter(page, request, explain));

async function enter(page: OpenPage, request: Promise<LoginResult>, explain: (failure: RequestFailure) => string) {
  try {
    const result = await request;
    if (!NavigationService.isOpen(page)) return;
    await LoginHelper.afterLogin(result);
    getISInfo(); // the profile depends on it
    goOn();
  } catch (failure) {
    if (NavigationService.isOpen(page)) Toast.info(explain(failureOf(failure)));
  }
}

/**
 * Leads back to where the sign-in was asked for, or on to what asked for it. Whose session had ended finds all pages as
 * they were, and a guest those above the main ones. Nobody sees the pages of another user.
 */
function goOn() {
  const pages = NavigationService.openPages();
  const place = pages.findIndex(({ name }) => name === 'TiktokLoginPage');
  const next = asRecord((pages[place]?.params as Routes['TiktokLoginPage'])?.next);
  const isThere = next && NavigationService.isOpen(next);
  const { formerId, userInfo } = UserModel;
  if (place > 0 && formerId === userInfo.userId) {
    NavigationService.close(pages.length - place);
    if (next && !isThere) NavigationService.navigate(next.name as keyof Routes, next.params as never);
  } else if (formerId) NavigationService.renewBelow(...(next ? [{ name: next.name, params: next.params }] : []));
  else NavigationService.renewBelow(...pages.slice(1, Math.max(1, place)), ...(next && !isThere ? [next] : []));
}
