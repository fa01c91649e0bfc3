export const ENTRY_WIDTH = 60;
const TOP_MARGIN = 80;

/** Where the entry rests after a drag: at the nearer edge, and never out of reach. Measured from the lower right. */
export function restingPlace({ x, y }: { x: number; y: number }, screen: { width: number; height: number }) {
  const highest = screen.height - TOP_MARGIN;
  return { x: x > screen.width / 2 ? screen.width - ENTRY_WIDTH : 0, y: y < 0 ? 20 : Math.min(y, highest) };
}
