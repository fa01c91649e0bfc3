import { samplePhone } from './samplePhone';

/** A browser shows other tabs in the place of the application, and the sample phone other apps. */
export function whenInFrontAgain(action: () => void) {
  const onChange = () => {
    if (document.visibilityState === 'visible') action();
  };
  document.addEventListener('visibilitychange', onChange);
  const stop = samplePhone?.onReturn(action);
  return () => {
    document.removeEventListener('visibilitychange', onChange);
    stop?.();
  };
}
