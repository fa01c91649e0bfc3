/*
 * Leads the user to the application's page in the store of the phone's platform, with a message as
 * the fallback.
 */
import { I18n } from '@/app/I18n';
import { openAddress } from '@/platform/openAddress';
import { isAndroid } from '@/platform/phoneKind';
import { Toast } from '@/ui/overlays/Toast';
import { expo } from '../../../app.json';

const page = isAndroid
  ? `market://details?id=${expo.android.package}`
  : `itms-apps://itunes.apple.com/app/id${process.env.EXPO_PUBLIC_IOS_STORE_ID}`;

/** Opens the application's page in the phone's store. */
export function openStore() {
  // The address needs a store application; where opening it fails, the toast names the store
  // instead.
  openAddress(page).catch(() =>
    Toast.info(I18n.t(isAndroid ? 'component.downloadToGooglePlay' : 'component.downloadToAppStore')),
  );
}
