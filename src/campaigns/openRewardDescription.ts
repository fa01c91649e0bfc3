import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { CampaignApi } from './CampaignApi';

/** Opens the post that explains what campaigns pay, unless the user leaves the page meanwhile. */
export const openRewardDescription = oneAtATime(async (page: Page) => {
  const post = await LoadingToast.during(CampaignApi.findExplanation().catch(() => null));
  if (!page.isFocused()) return;
  if (post?.resourceId) NavigationService.navigate('PostPage', { id: post.resourceId, taskId: -1 });
  else Toast.info(I18n.t('component.loadFailed'));
});
