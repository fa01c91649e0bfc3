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

// An entry below the first page. Without it the back button would leave the application with a sheet still open.
const BELOW = 'below the first page';
if (!history.state) {
  history.replaceState(BELOW, '');
  history.pushState(null, '');
}

addEventListener('keydown', ({ key }) => {
  if (key === 'Escape') history.back();
});

let returning = false;

/** The browser has gone back already when it tells. Where a handler takes the key, it returns, and the pages never know. */
function wentBack(event: PopStateEvent) {
  if (returning) returning = false;
  else if (handled()) {
    returning = true;
    history.forward();
  } else if (event.state === BELOW) history.back();
  else return;
  event.stopImmediatePropagation();
}

addEventListener('popstate', wentBack);
