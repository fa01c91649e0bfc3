import type { Page } from '@playwright/test';

/** Keeps requests from the server until the function is called that it gives. */
export async function holdRequest(page: Page, path: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(`**${path}`, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}
