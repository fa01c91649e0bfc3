import { I18n } from '@/app/I18n';
import { showActions } from '@/ui/overlays/ActionSheet';
import { hasDeletePrivacy } from '../rights';
import type { CommentThread, Remark } from './CommentThread';

/** After a long press on a comment. Whoever may not delete it sees nothing. */
export function offerToDelete(thread: CommentThread, remark: Remark) {
  if (!hasDeletePrivacy(thread.post, remark.comment)) return;
  showActions([{ text: I18n.t('delete'), action: () => thread.delete(remark) }]);
}
