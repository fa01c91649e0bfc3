/*
 * Plays searches for products: the history, the exact words sent, and answers that arrive in the
 * wrong order. The journeys type into the search field, and compare the rows in sight with the
 * product names in the requests the server recorded. As hidden rows stay in the document, the
 * checks on results look at visible ones only.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';

/** Lists keep rows out of sight, which have the same words. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

test('remembers what was searched for, until it is forgotten', async ({ page }) => {
  await page.getByText('Find viral products').click();
  for (const name of ['tas', 'serum']) {
    await page.getByPlaceholder('Find viral products').last().fill(name);
    await page.getByPlaceholder('Find viral products').last().press('Enter');
    await expect(shown(page, /^Add$/)).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).last().click();
    await expect(page.getByText('History')).toBeVisible();
    await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
  }
  await page.getByRole('button', { name: 'delete' }).click();
  // The first button only opens a dialog; the one inside it has the same name and does the
  // deleting.
  await page.getByRole('dialog').getByRole('button', { name: 'delete' }).click();
  await expect(page.getByText('History')).toBeHidden();
});

test('searches for what was typed, to the letter', async ({ page, server }) => {
  await page.getByText('Find viral products').click();
  // The text contains %30, which is the escape for "0". Put into an address without escaping, it
  // would reach the server as "serum 100ml".
  await page.getByPlaceholder('Find viral products').fill('serum 10%30ml');
  await page.getByPlaceholder('Find viral products').press('Enter');
  await expect
    .poll(() => server.requests.filter(({ query }) => query.productName).map(({ query }) => query.productName))
    .toEqual(['serum 10%30ml']);
});

test.describe('a link to a search', () => {
  test.use({ startLink: '/?pageName=SearchResult&searchText=tas%20ransel' });

  test('finds the words; a late answer of the old search stays away from the new one', async ({ page, server }) => {
    await expect(shown(page, /Tas Ransel/)).toBeVisible();
    server.rules.push({ path: '/goods/list?productName=serum', delay: 1500 });
    const field = page.getByPlaceholder('Find viral products');
    await field.fill('serum');
    await field.press('Enter');
    await field.fill('sepatu');
    await field.press('Enter');
    await expect(shown(page, /Sepatu/)).toBeVisible();
    // Makes sure that the old search was really sent. Otherwise its absence below would prove
    // nothing.
    await expect.poll(() => server.requests.filter(({ query }) => query.productName === 'serum').length).toBe(1);
    // Waits 2000 against a delay of 1500, so the late answer has had its chance to overwrite the
    // list.
    await page.waitForTimeout(2000); // the old answer has come by now
    await expect(page.getByText(/^Serum/).filter({ visible: true })).toHaveCount(0);
  });
});
