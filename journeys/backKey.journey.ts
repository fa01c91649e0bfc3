/*
 * Checks that going back takes away one layer at a time: first the open sheet, then the page
 * beneath it. The same steps run as a test of their own for the browser's back button and for the
 * Escape key.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';

test.use({ role: 'wenlo', startLink: '/?pageName=AddAddress' });

const waysBack = {
  'the back button': (page: Page) => page.goBack(),
  Escape: (page: Page) => page.keyboard.press('Escape'),
};

for (const [name, goBack] of Object.entries(waysBack))
  test(`${name} closes the sheet first, then the page`, async ({ page }) => {
    await page.getByLabel('Contact Information').fill('Budi');
    await page.getByText('Select region').click();
    await expect(page.getByRole('dialog')).toBeVisible();

    await goBack(page);
    await expect(page.getByRole('dialog')).toBeHidden();
    // The typed name shows that the page was merely uncovered, not left and opened anew.
    await expect(page.getByLabel('Contact Information')).toHaveValue('Budi');

    await goBack(page);
    await expect(page.getByLabel('Contact Information')).toBeHidden();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });
