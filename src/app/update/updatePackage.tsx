import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { loadNewestPackage, restart } from '@/platform/hotUpdate';
import { AlertSheet } from '@/ui/overlays/AlertSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { hideProgress, showProgress } from './PackageProgress';
import { whenAtRest } from './whenAtRest';

/** Replaces the application's own script package by a newer one. After a failure the next start tries again. */
export async function updatePackage() {
  const begin = async () => {
    await whenAtRest();
    showProgress(0); // from now on nobody begins anything that the restart would end
  };
  const isNew = await loadNewestPackage(ApiEnvironment.envType, begin, showProgress).catch(() => false);
  hideProgress();
  if (isNew) PageOverlay.show(<RestartSheet />, { forever: true });
}

const RestartSheet = () => (
  <AlertSheet
    img={require('@/res/nodata/unsupport.png')}
    title={I18n.t('component.updateSuccess')}
    text={I18n.t('component.isUpdating')}
    buttons={[{ title: I18n.t('component.reStart'), onPress: () => restart().catch(PageOverlay.hideNoAnimated) }]}
    hideClose
  />
);
