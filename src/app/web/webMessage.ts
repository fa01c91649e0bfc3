import { openByName } from '@/app/navigation/openByName';
import { asJsonRecord, asRecord } from '@/app/tools/untrusted';
import { isAdminPage } from './adminPages';

/** What a web page asks of the application. Its fields can be anything: `tools/untrusted` reads them. */
type WebMessage = Partial<
  Record<
    'actionType' | 'redirectUrl' | 'tiktokScheme' | 'showShare' | 'shareUrl' | 'shareTitle' | 'productLink' | 'id',
    unknown
  >
>;

/** What a page has posted; nothing when it isn't one of ours. */
export const readMessage = (text: string, address: string): WebMessage =>
  (isAdminPage(address) && asJsonRecord<WebMessage>(text)) || {};

/** Opens the page that `redirectUrl` names. Its parameters stand beside the name. */
export function openRedirect({ redirectUrl }: WebMessage) {
  const page = asRecord(redirectUrl as { pageName?: unknown });
  openByName(page?.pageName, page);
}
