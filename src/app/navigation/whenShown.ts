import { AppEventBus } from '@/app/events/AppEventBus';
import { UserModel } from '@/app/session/UserModel';
import { whenInFrontAgain } from '@/platform/inFront';
import type { Page } from './Routes';

export type Showable = Page & { addListener(event: 'focus' | 'blur', listener: () => void): () => void };

/**
 * Acts whenever a page comes into view, and gives a function that ends it. Call it when the page has mounted: one that
 * had to load first is not told of its first showing any more.
 */
export function whenShown(page: Showable, action: () => void) {
  let shown = page.isFocused();
  if (shown) action();
  const stopFocus = page.addListener('focus', () => {
    if (!shown) action();
    shown = true;
  });
  const stopBlur = page.addListener('blur', () => {
    shown = false;
  });
  return () => {
    stopFocus();
    stopBlur();
  };
}

/** The same, but also when the user comes back to it from another app. */
export function whenSeen(page: Showable, action: () => void) {
  const stopShown = whenShown(page, action);
  const stopInFront = whenInFrontAgain(() => {
    if (page.isFocused()) action();
  });
  return () => {
    stopShown();
    stopInFront();
  };
}

/**
 * Loads what a page shows whenever it comes into view, and whenever something that the user has changed has its outcome
 * meanwhile. Gives a function that ends it.
 */
export function keepCurrent(page: Showable, load: () => void) {
  const stopShown = whenShown(page, load);
  const { remove } = AppEventBus.register('submitted', () => page.isFocused() && load());
  return () => {
    stopShown();
    remove();
  };
}

/**
 * Acts once for each user who sees a page, and gives a function that ends it. Whoever signs in from there returns as
 * another one.
 */
export function onceForEachUser(page: Showable, action: () => void) {
  let token: string | undefined;
  return whenShown(page, () => {
    if (token === UserModel.token) return;
    token = UserModel.token;
    action();
  });
}

/** Acts whenever the user comes back to a page, and gives a function that ends it. */
export function whenBack(page: Showable, action: () => void) {
  let isFirst = true;
  return whenShown(page, () => {
    if (!isFirst) action();
    isFirst = false;
  });
}

/** Acts whenever the user leaves a page, and gives a function to call when the page goes: it acts a last time. */
export function whenLeft(page: Showable, action: () => void) {
  const stop = page.addListener('blur', action);
  return () => {
    stop();
    action();
  };
}

/** Acts once, as soon as a page is in view. */
export function onceShown(page: Showable, action: () => void) {
  if (page.isFocused()) return action();
  const stop = page.addListener('focus', () => {
    stop();
    action();
  });
}
