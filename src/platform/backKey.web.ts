type Handler = () => boolean;

const handlers = new Set<Handler>();

/** In a browser its back button and Escape are the back key. */
export function onBackKey(handler: Handler) {
  handlers.add(handler);
  return () => {
    handlers.delete(handler);
  };
}

/** The newest handler is asked first. */
const handled = () => [...handlers].reverse().some((handler) => handler());

addEventListener('keydown', ({ key }) => {
  if (key === 'Escape' && !handled()) history.back();
});

// The browser has gone back already when it tells. Where a handler takes the key, it returns, and the pages never know.
let returning = false;
addEventListener(
  'popstate',
  (event) => {
    if (returning) {
      returning = false;
      event.stopImmediatePropagation();
    } else if (handled()) {
      returning = true;
      event.stopImmediatePropagation();
      history.forward();
    }
  },
  { capture: true },
);
