import { whenInFrontAgain } from '@/platform/inFront';
import { navigationRef } from './NavigationService';

/**
 * Acts whenever the user has been elsewhere, on another page, tab or in another app, and gives a function that ends it.
 * What has failed may succeed then: the line may be there again.
 */
export function whenElsewhere(action: () => void) {
  const stops = [navigationRef.addListener('state', action), whenInFrontAgain(action)];
  return () => {
    for (const stop of stops) stop();
  };
}
