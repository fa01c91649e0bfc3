import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { asDecodedText, asText } from '@/app/tools/untrusted';

/**
 * The address of the web page that a link names, in full or from the admin host on. A whole one may not be encoded: it
 * stays as it is. Whatever isn't a web page, a script above all, gives ''.
 */
export const webPage = (link: unknown) => (/^https?:/.test(String(link)) ? complete(asText(link)) : encodedPage(link));

/** The same where links are always percent-encoded, if only in part. */
export const encodedPage = (link: unknown) => complete(asDecodedText(link));

function complete(address?: string) {
  const url = address ? parse(address, ApiEnvironment.getAdminHost()) : undefined;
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
