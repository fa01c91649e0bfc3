import { asNumber } from '@/app/tools/untrusted';
import type { SocialNews } from './records';

/** Width by height, if both are known. */
export function ratioOf(width: unknown, height: unknown) {
  const ratio = (asNumber(width) ?? 0) / (asNumber(height) ?? 0);
  return ratio > 0 && Number.isFinite(ratio) ? ratio : undefined;
}

/** That of a post's first picture, or of its video's cover. */
export const coverRatio = ({ coverWidth, coverHeight }: SocialNews) => ratioOf(coverWidth, coverHeight);

export const videoRatio = (post: SocialNews) =>
  ratioOf(post.videoCoverWidth, post.videoCoverHeight) ?? coverRatio(post);
