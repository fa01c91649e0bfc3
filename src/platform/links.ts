import { Linking, Platform } from 'react-native';

/** Hears the links into the application: the one that started it (not on iOS), and those that come while it runs. */
export async function listenForLinks(follow: (link: string) => void) {
  Linking.addEventListener('url', ({ url }) => follow(url));
  const startLink = Platform.OS === 'android' && (await Linking.getInitialURL());
  if (startLink) follow(startLink);
}
