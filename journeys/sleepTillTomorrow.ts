import type { Page } from '@playwright/test';
import { DAY } from '../server/world/time';

/** The phone sleeps for a night on the page that it shows. */
export async function sleepTillTomorrow(page: Page) {
  await page.clock.setFixedTime(Date.now() + DAY);
  for (const state of ['hidden', 'visible'])
    await page.evaluate((state) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
}
