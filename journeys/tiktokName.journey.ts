import { expect, test } from './journey';

test.use({ startLink: '/?pageName=BindTiktokNamePage' });

test("only the creator's own TikTok account can be bound", async ({ page, server }) => {
  const tiktok = page.frameLocator('iframe');
  await page.getByRole('button', { name: 'Verification' }).click();
  await tiktok.getByText('Dapur Oma Lis').click();
  await page.getByRole('button', { name: 'Ganti Akun TikTok' }).click();
  await expect.poll(() => server.phone.opened).toEqual(['tiktok://']);

  await page.getByRole('button', { name: 'Verification' }).click();
  await tiktok.getByText('Sinta Maharani').click();
  await expect(page.getByRole('button', { name: 'Verification' })).toBeHidden();
});
