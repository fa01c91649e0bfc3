import type { Size } from '@/platform/Size';

/** How high the head of a scrolled page is, below the phone's status bar. */
export const HEAD = 200;

/** How high the row below the video is, which stays at the top with it. */
export const AUTHOR = 58;

/** An upright phone's, for a video whose size nobody knows yet. */
const USUAL = 9 / 16;

/** How much smaller a video gets until it fits into the head, and how far down it moves within its place. */
export function shrink({ width, height }: Size, aspectRatio = USUAL) {
  const shownHeight = Math.min(height, width / aspectRatio);
  return { scale: Math.min(1, HEAD / shownHeight), translateY: (height - HEAD) / 2 };
}
