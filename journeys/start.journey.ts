/*
 * Covers what the app does as it opens: slides for newcomers, tabs that need a sign-in, offers of
 * newer versions, and the weight of its scripts. The page is already open when a test begins.
 * Tests that change the phone or the published version therefore reload, so that the app reads the
 * new state.
 */
import type { Page } from '@playwright/test';
import { followLink } from './followLink';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test.describe('on the first day', () => {
  test.use({ guideSeen: false });

  test('four slides lead to the home page, once', async ({ page }) => {
    // The button belongs to the last slide and is out of sight at first, so its presence is
    // checked and not its visibility.
    await expect(page.getByRole('button', { name: 'Start Now' })).toBeAttached();
    for (const title of ['Choose Products', 'Create Content', 'Cashback']) {
      await expect(page.getByText(title, { exact: true })).toBeInViewport({ ratio: 1 });
      // A drag of 200 pixels to the left, in four moves so that the page sees a swipe and not one
      // jump. Three swipes lead past three titles to the fourth slide, known by its button.
      await page.mouse.move(300, 400);
      await page.mouse.down();
      await page.mouse.move(100, 400, { steps: 4 });
      await page.mouse.up();
    }
    await page.getByText('Start Now').click();
    await expect(tab(page, 'Home')).toBeVisible();
    await page.reload();
    await expect(tab(page, 'Home')).toBeVisible();
  });
});

test.describe('signed out', () => {
  test.use({ role: 'nobody' });

  test('two tabs ask for a sign-in, also when a link opens them', async ({ page }) => {
    // Functions and not promises, so that a way is tried only after the one before it has been
    // left by going back.
    const ways = [
      () => tab(page, 'AI Tool').click(),
      () => tab(page, 'Commission').click(),
      () => followLink(page, 'income'),
    ];
    for (const open of ways) {
      await open();
      await expect(page.getByRole('button', { name: /TikTok/ })).toBeVisible();
      await page.goBack();
      await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
    }
  });
});

test('the community is there for everybody but the reviewers of a store', async ({ page, server }) => {
  await expect(tab(page, 'Community')).toBeVisible();
  server.phone.version = '9.0.0';
  await page.reload();
  await expect(tab(page, 'Community')).toBeHidden();
  // A tab also counts as hidden while nothing is drawn. This one shows that the tabs are there
  // without Community.
  await expect(tab(page, 'Profile')).toBeVisible();
});

test('a newer version is offered', async ({ page, server }) => {
  server.published = '2.0.0';
  await page.reload();
  await page.getByText('Update Now').click();
  // Polls because the link can reach the phone a little after the tap. The full list is compared,
  // so opening the store twice would fail.
  await expect.poll(() => server.phone.opened).toEqual(['market://details?id=com.vantaro.creator']);
  await page.getByText('Cancel').click();
  await expect(page.getByText('Update Now')).toBeHidden();
});

test.describe('with something to greet with', () => {
  test.use({ greeted: false });

  test('a newer version waits until the greeting has closed', async ({ page, server }) => {
    server.published = '2.0.0';
    const release = await holdRequest(page, '/app_version*'); // the greeting comes first
    await page.reload();
    const greeting = page.getByRole('dialog').getByLabel('Activity');
    await expect(greeting).toBeVisible();
    release();
    await page.waitForTimeout(1500); // longer than a newer version waits for the page
    // An offer shown too early would be a second dialog beside the greeting.
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await page.keyboard.press('Escape');
    await expect(page.getByText('Update Now')).toBeVisible();
    await expect(greeting).toBeHidden();
  });
});

test('a newer script package runs after a restart', async ({ page, server }) => {
  server.phone.newPackage = 'v12';
  await page.reload();
  await page.getByRole('button', { name: 'Restart' }).click();
  await expect(page.getByRole('button', { name: 'Restart' })).toBeHidden();
  // The button would also vanish if its dialog merely closed, so the stored package is what shows
  // that the new one was taken.
  expect(await page.evaluate(() => localStorage.script_package)).toBe('v12');
});

test('the first picture waits for a small part of the scripts', async ({ page }) => {
  const addresses = await page
    .locator('script[defer]')
    .evaluateAll((scripts: HTMLScriptElement[]) => scripts.map(({ src }) => src));
  // The bodies arrive decoded, so the limits below apply to the scripts without compression.
  const scripts = await Promise.all(addresses.map(async (address) => (await page.request.get(address)).body()));
  const kilobytes = Buffer.concat(scripts).length / 1024;
  // Guards the measurement too: if no script tag matched, the sum would be 0 and pass the upper
  // limit unnoticed.
  expect(kilobytes).toBeGreaterThan(300); // the libraries by which anything is drawn
  expect(kilobytes).toBeLessThan(700);
});
