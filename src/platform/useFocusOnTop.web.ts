import { useLayoutEffect, useRef } from 'react';

/**
 * The focus goes into the sheet that comes on top, unless an input there has it, and back to where the keyboard was at work.
 * What was only tapped would get a frame by it.
 */
export function useFocusOnTop(top: object = document, showing?: number) {
  const places = useRef(new WeakMap<object, Element | null>()).current;
  useLayoutEffect(() => {
    focus(places.get(top));
    const sheets = [...document.querySelectorAll<HTMLElement>('[role=dialog]')];
    const sheet = sheets.findLast((sheet) => !sheet.closest('[inert]'));
    if (sheet && !sheet.contains(document.activeElement)) {
      sheet.tabIndex = -1;
      sheet.style.outline = 'none';
      focus(sheet);
    }
    return () => {
      places.set(top, document.querySelector(':focus-visible'));
    };
  }, [top, showing]);
}

/** A sheet is still out of sight then, and must not be scrolled to. */
const focus = (element?: Element | null) => (element as HTMLElement | null)?.focus({ preventScroll: true });
