import { BuildConfig } from '@/app/BuildConfig';
import { developerPages, linkedPages } from './linkedPages';
import { mainPages } from './mainPages';
import { isTab, NavigationService } from './NavigationService';
import type { Routes } from './Routes';

/** Opens the page that a link, a message or a web page asks for. A name that no page has here does nothing. */
export function openByName(name: unknown, params?: object) {
  const pages: Record<string, keyof Routes> = { ...linkedPages, ...(BuildConfig.showDebugPanel && developerPages) };
  if (typeof name !== 'string' || !Object.hasOwn(pages, name)) return;
  const page = pages[name] as keyof Routes;
  if (!isTab(page) || mainPages().includes(page)) NavigationService.navigate(page, params as never);
}
