/*
 * Binds a TikTok name in two ways, by the phone's browser and by TikTok's web page, where the
 * second steps in after the first has failed. In both, the test chooses an account inside an
 * iframe.
 */
import { expect, test } from './journey';

test.use({ startLink: '/?pageName=BindTiktokNamePage' });

test("only the creator's own TikTok account can be bound", async ({ page, server }) => {
  // Finds the iframe at each use, so it also serves the one opened by the second attempt.
  const tiktok = page.frameLocator('iframe');
  await page.getByRole('button', { name: 'Verification' }).click();
  await tiktok.getByText('Dapur Oma Lis').click();
  await page.getByRole('button', { name: 'Ganti Akun TikTok' }).click();
  await expect.poll(() => server.phone.opened).toEqual(['tiktok://']);
  await page.getByRole('button', { name: 'Vantaro' }).click();

  await page.getByRole('button', { name: 'Verification' }).click();
  await tiktok.getByText('Sinta Maharani').click();
  await expect(page.getByRole('button', { name: 'Verification' })).toBeHidden();
});

test("TikTok's web page binds the name where the phone's browser gives no code", async ({ page, server }) => {
  const tiktok = page.frameLocator('iframe');
  await page.getByRole('button', { name: 'Verification' }).click();
  await tiktok.getByText('Fail').click();
  // Without this wait, the next click could still go to the iframe of the failed attempt.
  await page.getByRole('button', { name: 'Back' }).waitFor(); // of the web page
  await tiktok.getByText('Sinta Maharani').click();
  await expect(page.getByText('Successfully verified')).toBeVisible();
  // The failed attempt must not have sent a binding of its own.
  expect(server.requests.filter(({ path }) => path.endsWith('/bind_tiktok_username_v2'))).toHaveLength(1);
});
