import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/app/ScreenMetrics';

export const ENTRY_WIDTH = 60;
const TOP_MARGIN = 80;

/** Where the entry rests after a drag: at the nearer edge, and never out of reach. Measured from the lower right. */
export function restingPlace({ x, y }: { x: number; y: number }) {
  const highest = SCREEN_HEIGHT - TOP_MARGIN;
  return { x: x > SCREEN_WIDTH / 2 ? SCREEN_WIDTH - ENTRY_WIDTH : 0, y: y < 0 ? 20 : Math.min(y, highest) };
}
