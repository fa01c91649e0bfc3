import { asJsonRecord, asRecord } from '@/app/tools/untrusted';
import { NavigationService } from './NavigationService';
import { openByName } from './openByName';

/**
 * Follows the link of a banner, a dialog or a message: a web address,
 * or a page as `{"action": "GoodDetail", "params": {"id": 5}}`. Anything else does nothing.
 */
export function openLink(link?: string | null) {
  if (typeof link !== 'string') return;
  if (link.startsWith('http')) return NavigationService.navigate('WebViewPage', { url: link });
  const wish = asJsonRecord<{ action?: unknown; params?: object }>(link);
  openByName(wish?.action, asRecord(wish?.params));
}
