import { BackHandler, type NativeEventSubscription } from 'react-native';
import { addListener, type BackKeyHandler, offerBackKey } from './backKeyListeners';

let subscription: NativeEventSubscription | undefined;

/**
 * Offers the phone's back key to a handler, before the pages get it. What lies on a higher level is asked first, else who
 * listened last. Returns how to stop that.
 */
export function onBackKey(handler: BackKeyHandler, level = 0) {
  // The phone asks who listened last, and React Navigation listens too.
  subscription?.remove();
  subscription = BackHandler.addEventListener('hardwareBackPress', offerBackKey);
  return addListener(handler, level);
}
