import { AppModel } from '@/app/AppModel';
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { isEmptyStr } from './texts';
import { asText } from './untrusted';

/** Where a country's agreements lie on the admin host: "/agree/th_", before the name of a page. */
export const getWebCountry = () => `/agree/${AppModel.country.toLowerCase()}_`;

/** Tells a web page whom it speaks to. Its address must have a query already. */
export const getWebCountryLang = () => `&locale=${I18n.locale}_${AppModel.country}`;

/** The query of an address, not decoded. */
export function queryString(url: string): Record<string, string | undefined> {
  const query = url.split('?')[1];
  return query ? Object.fromEntries(query.split('&').map((pair) => pair.split('='))) : {};
}

/** An address with more in its query. */
export const withQuery = (address: string, query: string) => `${address}${address.includes('?') ? '&' : '?'}${query}`;

/**
 * Where a picture, a video or a page is asked for. Phones let no application that users have go without encryption. The
 * sample world's servers know nothing else.
 */
export const secureAddress = (url: string) =>
  process.env.EXPO_PUBLIC_PROFILE === 'release' ? url.replace(/^http:/, 'https:') : url;

/** The same picture made smaller by the file server, where it is one of ours. */
export function getSmallImgUrl(address: string | null | undefined, width = 750, quality = 90) {
  const given = asText(address);
  if (isEmptyStr(given) || !given) return '';
  const url = secureAddress(given);
  const isOurs = withoutScheme(url).startsWith(`${withoutScheme(ApiEnvironment.getFileHost())}/`);
  if (!isOurs || url.includes('x-oss-process')) return url;
  return withQuery(url, `x-oss-process=image/resize,w_${width}/quality,q_${quality}`);
}

const withoutScheme = (url: string) => url.replace(/^https?:/, '');
