import { AppState } from 'react-native';

/** Acts whenever the user comes back to the application from another one, and gives a function that ends it. */
export function whenInFrontAgain(action: () => void) {
  let wasBehind = AppState.currentState === 'background';
  const listener = AppState.addEventListener('change', (state) => {
    if (wasBehind && state === 'active') action();
    if (state !== 'inactive') wasBehind = state === 'background'; // an iPhone is inactive in between
  });
  return () => listener.remove();
}
