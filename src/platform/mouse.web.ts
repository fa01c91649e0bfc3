/** What is a swipe and no longer a press, in pixels. */
const ENOUGH = 20;

/** With a mouse, what lies side by side can be swiped as with a finger. It moves when the button is released. */
export function swipeWithMouse() {
  addEventListener('pointerdown', ({ pointerType, target, clientX: start }) => {
    const strip = pointerType === 'mouse' && stripAround(target as Element);
    if (!strip) return;
    const end = ({ clientX }: PointerEvent) => Math.abs(start - clientX) > ENOUGH && swipe(strip, start - clientX);
    addEventListener('pointerup', end, { once: true });
  });
}

/** What can be scrolled sideways at this place. */
function stripAround(element: Element | null): Element | undefined {
  if (!element) return;
  const scrolls = element.scrollWidth > element.clientWidth && getComputedStyle(element).overflowX === 'auto';
  return scrolls ? element : stripAround(element.parentElement);
}

function swipe(strip: Element, way: number) {
  const { scrollLeft, clientWidth } = strip;
  const hasPages = getComputedStyle(strip).scrollSnapType !== 'none';
  const left = hasPages ? (Math.round(scrollLeft / clientWidth) + Math.sign(way)) * clientWidth : scrollLeft + way;
  strip.scroll({ left, behavior: 'smooth' }); // `scrollTo` is React Native's

  // The end of a swipe is no press on what lies under the mouse.
  const over = new AbortController();
  addEventListener('click', (event) => event.stopPropagation(), { capture: true, signal: over.signal });
  setTimeout(() => over.abort());
}
