import type { Size } from '@/platform/Size';

/** From the lower right. */
export type Place = { x: number; y: number };

const TOP_MARGIN = 80;

/** Where a floating button rests after a drag: at the nearer edge of its frame, and never out of reach. */
export const restingPlace = ({ x, y }: Place, frame: Size, width: number): Place => ({
  x: x > frame.width / 2 ? frame.width - width : 0,
  y: y < 0 ? 20 : Math.min(y, frame.height - TOP_MARGIN),
});
