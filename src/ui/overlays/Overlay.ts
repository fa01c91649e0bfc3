import { makeAutoObservable, observable, observableRef } from 'mobx';
import type { ReactElement } from 'react';
import { Animated, Keyboard } from 'react-native';
import { useNativeDriver } from '@/platform/useNativeDriver';
import { hideSigns } from './hideSigns';

export type OverlayOptions = {
  /** In the middle of the screen instead of at its foot. A tap beside it never closes it. */
  isCenter?: boolean;
  /**
   * For pages to come. Neither sheet nor box: it comes and goes at once, lies where it says itself, and the back key
   * passes it by.
   */
  isBare?: boolean;
  /** False: a tap beside a sheet leaves it open, so that nothing typed there is lost. */
  enableBackgroundTouchClose?: boolean;
  /** Nothing in the sheet closes it, only a tap beside it. */
  closesBesideOnly?: boolean;
  /** For pages to come. A sheet gets a handle at its top, by which it can be dragged shut. */
  isDraggable?: boolean;
  /** Nothing closes or replaces the element but `hideNoAnimated`. */
  forever?: boolean;
};

const shown = observable.set<Overlay>([], { deep: false });

/** Whether a sheet or box is open on any page, also on one that is covered. */
export const isAnythingOpen = () => shown.size > 0;

/** Shows one element at a time over the pages. A new one takes the old one's place. */
export class Overlay {
  element: ReactElement | null = null;
  options: OverlayOptions = {};
  /** While the element leaves it takes no more touches. */
  closing = false;
  /** Counts the elements. */
  showing = 0;
  /** Counts how often one came into sight, rather than into another's place. */
  opening = 0;
  /** When the element came into sight, in milliseconds. On a slow phone that is long after it was asked for. */
  shownAt = 0;
  /** 1 while the element is out of sight, 0 when it is at rest. */
  readonly hidden = new Animated.Value(1);

  /** One with a level lies over all pages, and over those of lower levels. The others belong to a page. */
  constructor(readonly level = 0) {
    makeAutoObservable(this, { element: observableRef, options: observableRef, hidden: false }, { autoBind: true });
  }

  /** Whether there is an element that isn't leaving. */
  get isOpen() {
    return !!this.element && !this.closing;
  }

  show(element: ReactElement, options: OverlayOptions = {}) {
    Keyboard.dismiss();
    if (this.options.forever) return;
    hideSigns();
    const { isCenter, isBare } = this.options;
    const replaces = this.isOpen && isCenter === options.isCenter && isBare === options.isBare;
    this.element = element;
    shown.add(this);
    this.showing++;
    this.shownAt = replaces ? Date.now() : Number.POSITIVE_INFINITY;
    this.options = options;
    this.closing = false;
    if (replaces) return;
    this.hidden.setValue(1); // stops a closing, so that it doesn't remove the new element
    this.opening++;
  }

  /** Lets the element in as soon as it has been measured: a high sheet takes longer. */
  open(height: number) {
    this.shownAt = Date.now();
    const duration = this.options.isCenter ? 150 : 0.6 * height;
    if (!this.closing) Animated.timing(this.hidden, { toValue: 0, duration, useNativeDriver }).start();
  }

  /** Says whether the element was still open: of two quick taps that close it, only the first one counts. */
  hide() {
    if (!this.isOpen) return false;
    if (this.options.forever) return true;
    if (this.options.isBare) {
      this.hideNoAnimated();
      return true;
    }
    this.closing = true;
    Animated.timing(this.hidden, { toValue: 1, duration: 190, useNativeDriver }).start(
      ({ finished }) => finished && this.hideNoAnimated(),
    );
    return true;
  }

  hideNoAnimated() {
    this.element = null;
    shown.delete(this);
    this.options = {};
    this.closing = false;
  }
}
