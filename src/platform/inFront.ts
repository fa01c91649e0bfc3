import { AppState } from 'react-native';

/** Acts whenever the user comes back to the application from another one, and gives a function that ends it. */
export function whenInFrontAgain(action: () => void) {
  let wasBehind = AppState.currentState !== 'active';
  const listener = AppState.addEventListener('change', (state) => {
    const isBehind = state !== 'active';
    if (wasBehind && !isBehind) action();
    wasBehind = isBehind;
  });
  return () => listener.remove();
}
