import { isEmptyStr } from '@/app/tools/texts';
import type { TextKey } from '@/i18n/Translations';
import { PostKind } from '../records';
import { getMSize } from './getMSize';
import { type NewPost, sizeOf } from './NewPost';

/** What is missing in a post or too large, as the text that says so. */
export function mistakeIn({ kind, text, media, cover }: NewPost): TextKey | undefined {
  if (isEmptyStr(text)) return 'community.editContent';
  const size = getMSize(sizeOf(media));
  if (kind === PostKind.pictures) {
    if (media.length === 0) return 'community.selectPhoto';
    return Math.round(size) > 40 ? 'community.photoSize' : undefined;
  }
  if (media.length === 0) return 'community.selectVideo';
  if (getMSize(cover?.size) > 2) return 'community.videoCoverSize';
  if (size > 200) return 'community.videoSize';
}
