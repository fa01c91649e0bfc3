import type { Page } from '@playwright/test';

/** The user is back from another app or tab. */
export const comeBack = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
