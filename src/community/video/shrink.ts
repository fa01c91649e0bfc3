import { asNumber } from '@/app/navigation/params';
import type { Size } from '@/platform/VideoProps';
import type { SocialNews } from '../records';

/** How high the head of a scrolled page is, below the phone's status bar. */
export const HEAD = 200;

/** How high the row below the video is, which stays at the top with it. */
export const AUTHOR = 58;

/** An upright phone's, for a video whose size nobody knows yet. */
const USUAL = 16 / 9;

/** How high a post's video is for each point of its width, if the post says it. */
export function shapeOf({ videoCoverWidth, videoCoverHeight, coverWidth, coverHeight }: SocialNews) {
  const ofVideo = (asNumber(videoCoverHeight) ?? 0) / (asNumber(videoCoverWidth) ?? 0);
  const ofCover = (asNumber(coverHeight) ?? 0) / (asNumber(coverWidth) ?? 0);
  return [ofVideo, ofCover].find((shape) => shape > 0 && Number.isFinite(shape));
}

/** How much smaller a video gets until it fits into the head, and how far down it moves within its place. */
export function shrink({ width, height }: Size, shape = USUAL) {
  const shownHeight = Math.min(height, width * shape);
  return { scale: Math.min(1, HEAD / shownHeight), translateY: (height - HEAD) / 2 };
}
