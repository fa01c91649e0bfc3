/*
 * Measures where things stand in the window while its shape changes: when the phone's bars appear,
 * when the phone is unfolded, and when it is narrow. `boxOf` turns a place into its edges and
 * `middleOf` builds on it. The layout follows a change with some delay, so positions that are
 * about to move are polled.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey';

/** Where the phone's own bars end and begin, once it says how high they are. */
async function showPhoneBars(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 47, bottom: 34 } });
  // In a window 812 pixels high the lower bar begins at 778. The height is fixed here, so a window
  // of another height would need another number.
  return { top: 47, bottom: 812 - 34 };
}

const boxOf = async (place: Locator) => {
  const { x, y, width, height } = (await place.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { left: x, top: y, right: x + width, bottom: y + height };
};

const middleOf = async (place: Locator) => {
  const { left, right } = await boxOf(place);
  return (left + right) / 2;
};

test("pages and sheets keep clear of the phone's own bars, though it names them late", async ({ page }) => {
  const profile = page.getByRole('tab', { name: 'Profile' });
  await profile.click();
  // Called when the page is already on screen, so the layout has to react to insets that change
  // under it.
  const bars = await showPhoneBars(page);
  await expect.poll(async () => (await boxOf(profile)).bottom).toBeLessThanOrEqual(bars.bottom);

  await page.getByRole('button', { name: 'Setting' }).click();
  expect((await boxOf(page.getByRole('heading', { name: 'Setting' }))).top).toBeGreaterThanOrEqual(bars.top);
  await page.getByText('Log Out of Vantaro').click();
  const logout = page.getByRole('dialog').getByText('Logout', { exact: true });
  await expect.poll(async () => (await boxOf(logout)).bottom).toBeLessThanOrEqual(bars.bottom);
});

test.describe('when a phone is unfolded and folded again', () => {
  test.use({ startLink: '/?pageName=ApplyList' });

  test('a page with tabs stays where it was, in the middle of the window', async ({ page }) => {
    await page.getByRole('tab', { name: 'Shipped' }).click();
    const way = page.getByRole('button', { name: 'Submit Sample' }); // on the chosen tab: no other one is read aloud
    for (const width of [375, 800, 360]) {
      await page.setViewportSize({ width, height: 812 });
      // The middle should be at 187.5, then 400, then 180; zero digits of precision allow for less
      // than half a pixel.
      await expect.poll(async () => middleOf(way)).toBeCloseTo(width / 2, 0);
    }
  });
});

test.describe('on a narrow phone', () => {
  test.use({ startLink: '/?pageName=ApplyList', country: 'TH', language: 'th', viewport: { width: 360, height: 640 } });

  test('the tabs of samples are all in sight', async ({ page }) => {
    await expect(page.getByRole('tab', { name: 'ล้มเหลว' })).toBeInViewport({ ratio: 1 });
  });
});
