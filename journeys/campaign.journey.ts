/*
 * Follows a single campaign from both sides: a guest reads its terms and is sent to sign in, and a
 * participant comes to hand in videos. In both tests the first request fails, so that the way
 * through "Try again" is covered too.
 */
import { expect, test } from './journey';

test.describe('a guest', () => {
  test.use({ role: 'nobody', startLink: '/?pageName=CompaignPage' });

  test('reads what a campaign asks for, and signs in to join it', async ({ page, server }) => {
    server.rules.push({ path: '/task/info', nth: 1, status: 500 });
    await page.getByRole('button', { name: 'Sunscreen Gel' }).click();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByText('≥3000')).toBeVisible();
    await page.getByRole('tab', { name: 'Video Terms' }).click();
    await expect(page.getByText('≥20s')).toBeVisible();

    await page.getByRole('button', { name: 'Sunscreen Gel SPF' }).click();
    await expect(page.getByText('Product Description')).toBeVisible();
    await page.goBack();
    await page.getByRole('button', { name: 'View Data to Register' }).click();
    await expect(page.getByText('Log in with TikTok account')).toBeVisible();
  });
});

test.describe('a participant', () => {
  test.use({ startLink: '/?pageName=MyTaskListPage' });

  test('hands in videos only when all earlier ones are known, and learns why it was in vain', async ({
    page,
    server,
  }) => {
    server.rules.push({ path: '/task/work/list', nth: 1, status: 500 });
    const upload = page.getByRole('button', { name: 'Upload Video' });
    await page.getByRole('button', { name: '3 Gaya Pashmina' }).click();
    const tryAgain = page.getByRole('button', { name: 'Try again' });
    await expect(tryAgain).toBeVisible();
    // Checked only once the failure is on the screen: earlier, the button could be missing just
    // because the page was still loading.
    await expect(upload).toBeHidden();
    await tryAgain.click();
    await expect(upload).toBeVisible();

    server.creator.campaigns[0]?.moveOn('No video came');
    // The campaign has changed on the server alone, and the open page has to find out. The wheel
    // turns wherever the mouse is, so the pointer is first put over the page; a negative distance
    // scrolls up.
    await page.getByText('Registration Period').hover();
    await page.mouse.wheel(0, -300);
    await page.getByRole('button', { name: 'Failed to Join the Campaign' }).click();
    await expect(page.getByText('No video came')).toBeVisible();
    await expect(upload).toBeHidden();
  });
});
