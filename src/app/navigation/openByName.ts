import { BuildConfig } from '@/app/BuildConfig';
import { developerPages, linkedPages } from './linkedPages';
import { NavigationService } from './NavigationService';
import type { Routes } from './Routes';

/** Opens the page that a link, a message or a web page asks for. A name that no page has does nothing. */
export function openByName(name: unknown, params?: object) {
  const pages: Record<string, keyof Routes> = { ...linkedPages, ...(BuildConfig.showDebugPanel && developerPages) };
  if (typeof name === 'string' && Object.hasOwn(pages, name))
    NavigationService.navigate(pages[name] as keyof Routes, params as never);
}
