import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { LoginHelper } from '@/app/session/LoginHelper';
import type { PickedMedia } from '@/platform/PickedMedia';
import { showActions } from '@/ui/overlays/ActionSheet';
import { Toast } from '@/ui/overlays/Toast';
import { rights } from '../rights';
import { PublishManager } from './PublishManager';
import { pickPictures, pickVideo } from './pickMedia';

/** Lets the user pick pictures or a video, and then write a post for them. There is one post at a time. */
export function beginPost(page: Page) {
  if (!LoginHelper.checkLogin() || !rights().may('publish')) return;
  if (PublishManager.job) return Toast.info(I18n.t('community.publishing'));
  const write = (type: 0 | 1) => (dataList: PickedMedia[]) =>
    NavigationService.navigate('PublishPage', { dataList, type });
  showActions([
    { text: I18n.t('community.photo'), action: () => pickPictures(page, write(0)) },
    { text: I18n.t('community.video'), action: () => pickVideo(page, write(1)) },
  ]);
}
