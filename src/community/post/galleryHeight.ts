import type { Size } from '@/platform/Size';

const LEAST = 150;

/** How high a post's pictures are shown: as high as the first one, but no more than half the screen. */
export function galleryHeight(screen: Size, firstRatio?: number) {
  const height = firstRatio ? screen.width / firstRatio : 0;
  return Math.max(LEAST, Math.min(height, screen.height / 2));
}
