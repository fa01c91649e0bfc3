/*
 * Asks for the explaining post and goes to its page, with `askFirst` between the request and the
 * answer.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { Toast } from '@/ui/overlays/Toast';
import { CampaignApi } from './CampaignApi';

/** Opens the post that explains what campaigns pay. */
export const openRewardDescription = (page: Page) =>
  askFirst(page, CampaignApi.findExplanation(), (post) => {
    // A missing answer and one without a `resourceId` end alike: with the toast, and no page
    // opened.
    if (post?.resourceId) NavigationService.navigate('PostPage', { id: post.resourceId, taskId: -1 });
    else Toast.info(I18n.t('component.loadFailed'));
  });
