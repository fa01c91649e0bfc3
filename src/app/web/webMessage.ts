import { openByName } from '@/app/navigation/openByName';
import { asRecord } from '@/app/tools/untrusted';
import { isAdminPage } from './adminPages';

/** What a web page asks of the application. Its fields can be anything: read them through `params`. */
type WebMessage = Partial<
  Record<
    'actionType' | 'redirectUrl' | 'tiktokScheme' | 'showShare' | 'shareUrl' | 'shareTitle' | 'productLink' | 'id',
    unknown
  >
>;

/** What a page has posted; nothing when it isn't one of ours. */
export function readMessage(text: string, address: string): WebMessage {
  try {
    return (isAdminPage(address) && asRecord<WebMessage>(JSON.parse(text))) || {};
  } catch {
    return {};
  }
}

/** Opens the page that `redirectUrl` names. Its parameters stand beside the name. */
export function openRedirect({ redirectUrl }: WebMessage) {
  const page = asRecord(redirectUrl as { pageName?: unknown });
  openByName(page?.pageName, page);
}
