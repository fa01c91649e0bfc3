import { Loading } from '@/ui/loading/Loading';
import { LoadingToast } from './LoadingToast';

/** Call it when something else comes into view: a loading sign covers only what waits for it. */
export function hideSigns() {
  LoadingToast.hide();
  Loading.hide();
}
