/*
 * Picks two pictures of a product for download and counts what reached the phone, then narrows the
 * videos by kind.
 */
import { expect, test } from './journey';

test.use({ startLink: '/?pageName=GoodDetail&id=10' });

test("saves a product's pictures to the gallery, and its videos by their kind", async ({ page, server }) => {
  const choices = page.getByRole('checkbox', { name: 'Download' });
  await choices.nth(1).click();
  await choices.nth(0).click();
  await page.getByText('Download (2) Materials').click();
  // Saving goes on after the tap, so the count is polled.
  await expect.poll(() => server.phone.saved).toHaveLength(2);

  await page.getByText('Video materials').click();
  await expect(choices).toHaveCount(3);
  await page.getByRole('radio', { name: 'Cara pakai' }).click();
  // One of the three videos is of another kind.
  await expect(choices).toHaveCount(2);
});
