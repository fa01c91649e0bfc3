import { BackHandler } from 'react-native';

/** Whether it has done what the key was pressed for. */
type Handler = () => boolean;

/** Offers the phone's back key to a handler, before the pages get it. Returns how to stop that. */
export function onBackKey(handler: Handler) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
