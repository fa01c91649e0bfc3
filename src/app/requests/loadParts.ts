import { Toast } from '@/ui/overlays/Toast';
import { I18n } from '../I18n';
import type { Page } from '../navigation/Routes';
import { succeeds } from './succeeds';

/** Asks for what a page shows. However many parts fail, one word tells it; each shows by itself what it lacks. */
export async function loadParts(page: Page, ...parts: { load(): Promise<unknown> }[]) {
  const outcomes = await Promise.all(parts.map((part) => succeeds(part.load())));
  if (outcomes.includes(false) && page.isFocused()) Toast.info(I18n.t('error.systemErr'));
}
