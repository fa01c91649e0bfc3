import type { Page } from '@playwright/test';
import { expect, test } from './journey';

const FOLLOW = { name: 'Follow +1' };
const PAUSE = 5000;

/** Leaves for the first creator's profile in TikTok, follows them there or not, and comes back. */
async function visit(page: Page, follows: boolean) {
  await page.getByRole('button', FOLLOW).first().click();
  const tiktok = page.frameLocator('iframe[title=TikTok]');
  if (follows) await tiktok.getByRole('button', { name: 'Follow on TikTok' }).click();
  else await tiktok.getByRole('button', { name: 'Follow on TikTok' }).waitFor();
  await page.getByRole('button', { name: 'Vantaro' }).click();
}

test.describe('following for coins', () => {
  test.use({ startLink: '/?pageName=MutualFollowPage' });

  test('a true follow brings a coin, and one that never happened brings none', async ({ page, server }) => {
    const submitted = () => server.requests.filter(({ path }) => path.endsWith('/following/submit'));
    const { gold } = server.creator.user;
    await page.getByRole('button', FOLLOW).first().waitFor();
    await page.clock.install();

    await visit(page, true);
    await expect(page.getByText('Waiting for Verification')).toHaveCount(1);
    server.rules.push({ path: '/following/submit', nth: 1, status: 500 }); // the line is cut
    await visit(page, false);
    await expect(page.getByText('The system is busy')).toBeVisible();
    await visit(page, false);
    await expect(page.getByText('Waiting for Verification')).toHaveCount(2);
    expect(submitted()).toHaveLength(3);

    const sheet = page.getByRole('dialog');
    await expect(async () => {
      await page.clock.fastForward(PAUSE);
      await expect(sheet.getByText('We could not detect your follow')).toBeVisible({ timeout: 200 });
    }).toPass();
    await sheet.getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByText('Following', { exact: true })).toHaveCount(1);
    await expect(page.getByText(String(gold + 1), { exact: true })).toBeVisible();
  });
});
