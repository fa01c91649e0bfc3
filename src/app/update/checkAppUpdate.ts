import { when } from 'mobx';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { isAnythingOpen } from '@/ui/overlays/Overlay';
import { checkVersion } from './checkVersion';
import { showUpdateAlert } from './UpdateAlert';
import { updatePackage } from './updatePackage';

/** Looks for a newer version in the store, else for a newer script package. One search runs at a time. */
export const checkAppUpdate = oneAtATime(async () => {
  const storeUpdate = await checkVersion();
  await new Promise((resolve) => setTimeout(resolve, 1000)); // the page comes first
  await when(() => !isAnythingOpen()); // somebody may be typing there
  if (storeUpdate) showUpdateAlert(storeUpdate);
  else await updatePackage();
});
