import { createContext } from 'react';
import type { Showable } from '@/app/navigation/whenShown';

/** Tells what is on a tab's page whenever that tab is chosen or left, as a page of the application is told. */
export class TabFocus implements Showable {
  private focused = false;
  private readonly listeners = { focus: new Set<() => void>(), blur: new Set<() => void>() };

  isFocused = () => this.focused;

  addListener(event: 'focus' | 'blur', listener: () => void) {
    this.listeners[event].add(listener);
    return () => {
      this.listeners[event].delete(listener);
    };
  }

  tell(event: 'focus' | 'blur') {
    this.focused = event === 'focus';
    for (const listener of this.listeners[event]) listener();
  }
}

/** The tab in which a component is drawn. */
export const CurrentTab = createContext<Showable | undefined>(undefined);
