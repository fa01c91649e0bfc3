import { NavigationService } from '@/app/navigation/NavigationService';
import { onceShown, type Showable } from '@/app/navigation/whenShown';
import { PostKind } from '../records';
import { findLostPost } from './pickMedia';

/** Opens the post again that the user was writing when the phone ended the application behind its camera. */
export async function resumePost(page: Showable) {
  const post = await findLostPost();
  if (!post?.text && !post?.media.length) return;
  const { kind, text, media: dataList } = post;
  const type = kind === PostKind.video ? 1 : 0;
  onceShown(page, () => NavigationService.navigate('PublishPage', { dataList, type, text }));
}
