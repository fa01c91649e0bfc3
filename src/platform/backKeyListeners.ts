/** Whether it has done what the key was pressed for. */
export type BackKeyHandler = () => boolean;

type Listener = { handler: BackKeyHandler; level: number };

/** Who wants the back key, from the bottom up. */
export const listeners: Listener[] = [];

/** Listens above all others of the same level, though they may have come later to higher ones. Returns how to stop that. */
export function addListener(handler: BackKeyHandler, level: number) {
  const listener = { handler, level };
  const above = listeners.findIndex((other) => other.level > level);
  listeners.splice(above < 0 ? listeners.length : above, 0, listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}

/** Offers the key from the top down, until somebody takes it. */
export const offerBackKey = () => [...listeners].reverse().some(({ handler }) => handler());
