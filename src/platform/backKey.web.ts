/** Whether it has done what the key was pressed for. */
type Handler = () => boolean;

const handlers: Handler[] = [];

/** In a browser its back button and Escape are the back key. The newest handler is asked first. */
export function onBackKey(handler: Handler) {
  handlers.push(handler);
  provideSteps();
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
  };
}

const isHandled = () => [...handlers].reverse().some((handler) => handler());

/** How many steps the browser can go back without leaving the application. */
let steps: number = history.state ?? 0;

/** One for each handler, so that the back button always has somewhere to go. */
function provideSteps() {
  while (steps < handlers.length) history.pushState(++steps, '');
}

addEventListener('popstate', ({ state }) => {
  const isBack = state < steps;
  steps = state ?? 0;
  if (isBack && !isHandled()) history.back(); // out of the application
});

addEventListener('keydown', ({ key }) => {
  if (key === 'Escape') isHandled();
});

// A handler may have stayed after its step was taken. Browsers skip steps that no touch has led to.
addEventListener('pointerdown', provideSteps, { capture: true });
