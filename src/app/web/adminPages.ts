import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { asDecodedText, asText } from '@/app/tools/untrusted';

/**
 * The address of the web page that a link names, in full or from the admin host on. Links come percent-encoded or not.
 * Whatever isn't a web page, a script above all, gives ''.
 */
export function webPage(link: unknown) {
  const text = /^https?:/.test(String(link)) ? asText(link) : asDecodedText(link);
  const url = text ? parse(text, ApiEnvironment.getAdminHost()) : undefined;
  return url && /^https?:$/.test(url.protocol) ? url.href : '';
}

/** Whether a page is ours. No other may learn who the user is, or act for them. */
export const isAdminPage = (address: string) =>
  parse(address)?.origin === new URL(ApiEnvironment.getAdminHost()).origin;

function parse(address: string, base?: string) {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}
