import { oneAtATime } from '@/app/requests/oneAtATime';
import { checkVersion, rememberOffer } from './checkVersion';
import { showUpdateAlert } from './UpdateAlert';
import { updatePackage } from './updatePackage';
import { whenAtRest } from './whenAtRest';

/** Looks for a newer version in the store, else for a newer script package. One search runs at a time. */
export const checkAppUpdate = oneAtATime(async () => {
  const storeUpdate = await checkVersion();
  await whenAtRest(); // the page comes first
  if (!storeUpdate) return updatePackage();
  showUpdateAlert(storeUpdate);
  rememberOffer(storeUpdate);
});
