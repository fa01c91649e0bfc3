/*
 * Plays a video on the whole screen from the test's file host, and checks that videos in a list
 * exist only while they are in view. The length of the clip, 8 seconds, is what the expected
 * positions rest on.
 */
import { expect, test } from './journey';

/** Opens a video on the whole screen, as a link would. */
const openVideo = (page: import('@playwright/test').Page, { hosts }: { hosts: { app: string; files: string } }) =>
  page.goto(`${hosts.app}/?pageName=Video&isVideo=true&url=${hosts.files}/videos/lip-tint.mp4`);

test('a video plays, is sought and saved', async ({ page, server }) => {
  await openVideo(page, server);
  const position = page.getByRole('slider', { name: 'Position' });
  await expect(position).toHaveAttribute('aria-valuemax', '8');
  // The round ends with "Pause", so the time stands still when it is read below.
  for (const name of ['Pause', 'Play', 'Pause']) await page.getByLabel(name).click(); // also through the sign
  // A click lands in the centre of the slider: half of 8 seconds gives 00:04.
  await position.click(); // in its middle
  await expect(page.getByText('00:04')).toBeVisible();

  await page.getByLabel('Save to gallery').click();
  await expect.poll(() => server.phone.saved).toHaveLength(1);
});

test('a video that is gone says so, and can be tried again', async ({ page, server }) => {
  server.rules.push({ path: '/lip-tint.mp4', status: 404 });
  await openVideo(page, server);
  await expect(page.getByText('Failed to load')).toBeVisible();

  server.rules.pop();
  await page.getByText('Try again').click();
  await expect(page.getByText('00:08')).toBeVisible();
});

test.describe('popular products', () => {
  test.use({ startLink: '/?pageName=ProductPage&defaultIndex=2' });

  test('a product plays its videos only while it is seen', async ({ page }) => {
    const video = page.locator('video');
    await expect(video).toHaveCount(1);
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 900);
    // The element itself has to go, not just pause.
    await expect(video).toHaveCount(0);
    await page.mouse.wheel(0, -900);
    await expect(video).toHaveCount(1);
  });
});
