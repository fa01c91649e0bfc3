/*
 * Builds the menu of a post from who is looking at it, and carries out the removals that it
 * offers. Both removals go through one function, which asks first and sends the request only after
 * the user has confirmed. They differ in the request and in the words.
 */
import { AppEventBus } from '@/app/events/AppEventBus';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { submit } from '@/app/requests/submit';
import { UserModel } from '@/app/session/UserModel';
import type { TextKey } from '@/i18n/Translations';
import type { SheetAction } from '@/ui/overlays/ActionSheet';
import { showCenterAlert } from '@/ui/overlays/CenterAlert';
import { CommunityApi } from '../CommunityApi';
import { renewTips } from '../readTips';
import { isOwn, rights } from '../rights';
import type { OpenPost } from './OpenPost';

/** What the user may do with a post, beside reading it. */
export function getNavAction(open: OpenPost): SheetAction[] {
  const { post } = open;
  const report = {
    text: I18n.t('community.report'),
    action: () => NavigationService.navigate('ComplaintPage', { postData: post }),
  };
  if (!UserModel.isLogin) return [];
  // Ownership is asked before the right to moderate, so a moderator gets deletion for their own
  // post, and neither rejection nor report.
  if (isOwn(post)) return [{ text: I18n.t('community.delete'), action: () => showDeleteModal(open) }];
  if (!rights().may('moderate')) return [report];
  return [{ text: I18n.t('community.unApproved'), action: () => showExamModal(open) }, report];
}

/** Two ways to take a post from everybody's sight: its author deletes it, or a moderator rejects it. */
const showDeleteModal = (open: OpenPost) =>
  askToRemove(open, CommunityApi.deletePost, {
    question: 'community.confirmDelete',
    success: 'community.deleteSuccess',
    failure: 'community.deleteFailed',
  });

const showExamModal = (open: OpenPost) =>
  askToRemove(open, CommunityApi.rejectPost, {
    question: 'community.confirmOperation',
    success: 'community.operationSuccess',
    failure: 'community.operationFailed',
  });

/**
 * Keys, not texts: each is translated only when it is needed.
 */
type Words = Record<'question' | 'success' | 'failure', TextKey>;

function askToRemove({ post, navigation, route }: OpenPost, request: (id: number) => Promise<unknown>, words: Words) {
  const confirm = () =>
    submit(navigation, {
      name: `post ${post.id}`,
      // The id is all that the request gets, which lets deletion and rejection share this code.
      send: () => request(post.id),
      renew: () => {
        AppEventBus.activate('postsChanged');
        renewTips(); // the same post can be a tip
      },
      closes: route,
      success: I18n.t(words.success),
      // It takes no argument, so the text is the same whatever the reason of the refusal.
      refusal: () => I18n.t(words.failure),
    });
  showCenterAlert({ title: I18n.t(words.question), okText: I18n.t('ok'), confirm });
}
