import { NavigationService } from '@/app/navigation/NavigationService';
import { beingSent } from '@/app/requests/beingSent';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { isAnythingOpen } from '@/ui/overlays/Overlay';

/** What somebody writes lies in a sheet, or on a page above the main ones. */
const isAtRest = () =>
  NavigationService.openPages().length < 2 && !isAnythingOpen() && !LoadingToast.isShown && !beingSent.isAnything();

/** Waits until a restart takes nothing from the user, a second at least. */
export async function whenAtRest() {
  do await new Promise((resolve) => setTimeout(resolve, 1000));
  while (!isAtRest());
}
