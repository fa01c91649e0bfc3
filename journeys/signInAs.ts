import type { Page } from '@playwright/test';

/** Signs in as one of the sample creators, on the page that asks for it. */
export async function signInAs(page: Page, name: string) {
  await page.getByText('Log in with TikTok account').click();
  await page.frameLocator('iframe >> nth=-1').getByText(name).click();
}
