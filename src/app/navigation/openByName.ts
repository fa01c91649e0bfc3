import { NavigationService } from './NavigationService';
import type { Routes } from './Routes';

/** Pages for developers. */
const developerPages = ['DebugPage', 'LoginTest', 'TestPage'];

/** Opens the page that a link, a message or a web page asks for. A name that no page has does nothing. */
export function openByName(name: unknown, params?: object) {
  if (typeof name !== 'string' || developerPages.includes(name)) return;
  NavigationService.navigate(name as keyof Routes, params as never);
}
