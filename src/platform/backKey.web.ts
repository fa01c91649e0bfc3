import { addListener, type BackKeyHandler, listeners, offerBackKey } from './backKeyListeners';

/** In a browser its back button and Escape are the back key. */
export function onBackKey(handler: BackKeyHandler, level = 0) {
  const stop = addListener(handler, level);
  provideSteps();
  return stop;
}

/** How many steps the browser can go back without leaving the application. */
let steps: number = history.state ?? 0;

/** One for each listener, so that the back button always has somewhere to go. */
function provideSteps() {
  while (steps < listeners.length) history.pushState(++steps, '');
}

addEventListener('popstate', ({ state }) => {
  const isBack = state < steps;
  steps = state ?? 0;
  if (isBack && !offerBackKey()) history.back(); // out of the application
});

addEventListener('keydown', ({ key }) => {
  if (key === 'Escape') offerBackKey();
});

// A listener may have stayed after its step was taken. Browsers skip steps that no touch has led to.
addEventListener('pointerdown', provideSteps, { capture: true });
