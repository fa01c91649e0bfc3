import { Keyboard } from 'react-native';
import { hideSigns } from '@/ui/overlays/hideSigns';
import { PageOverlay } from '@/ui/overlays/PageOverlay';

/** Call it before another page comes into view. What lies over a page stays with it. */
export function leavePage() {
  PageOverlay.hide();
  hideSigns();
  Keyboard.dismiss();
}
