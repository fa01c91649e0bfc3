type Size = { width: number; height: number };

const LEAST = 150;

/** How high a post's pictures are shown: as high as the first one, but no more than half the screen. */
export function galleryHeight(screen: Size, first?: Size) {
  if (!first?.width || !first.height) return LEAST;
  const height = (screen.width * first.height) / first.width;
  return Math.max(LEAST, Math.min(height, screen.height / 2));
}
