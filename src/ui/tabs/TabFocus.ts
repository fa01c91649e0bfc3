import { createContext } from 'react';

/** Whatever can come into view again and again: a page of the application, or a tab's page. */
export type Focusable = { addListener(event: 'focus', onFocus: () => void): () => void };

/** Tells what is on a tab's page whenever that tab is chosen. */
export class TabFocus implements Focusable {
  private readonly listeners = new Set<() => void>();

  addListener(_event: 'focus', onFocus: () => void) {
    this.listeners.add(onFocus);
    return () => {
      this.listeners.delete(onFocus);
    };
  }

  focus() {
    for (const onFocus of this.listeners) onFocus();
  }
}

/** The tab in which a component is drawn. */
export const CurrentTab = createContext<Focusable | undefined>(undefined);
