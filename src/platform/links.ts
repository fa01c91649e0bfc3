import { Linking, Platform } from 'react-native';

/** Hears the links into the application: the one that started it (not on iOS), and those that come while it runs. */
export function listenForLinks(follow: (link: string) => void) {
  const listener = Linking.addEventListener('url', ({ url }) => follow(url));
  if (Platform.OS === 'android') Linking.getInitialURL().then((link) => link && follow(link));
  return () => listener.remove();
}
