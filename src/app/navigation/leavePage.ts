import { Keyboard } from 'react-native';
import { hideSigns } from '@/ui/overlays/hideSigns';
import { RootTop } from '@/ui/overlays/RootTop';

/** Call it before another page comes into view. What lies over a page stays with it. */
export function leavePage() {
  RootTop.hide();
  hideSigns();
  Keyboard.dismiss();
}
