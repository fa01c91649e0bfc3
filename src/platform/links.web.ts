import { samplePhone } from './samplePhone';

/** In a browser the page's own address is the link that started the application. */
export function listenForLinks(follow: (link: string) => void) {
  const { href, pathname, search } = location;
  history.replaceState(history.state, '', pathname); // so that a reload starts anew, as on a phone
  if (search) follow(href);
  return samplePhone?.onLink(follow) ?? (() => {});
}
