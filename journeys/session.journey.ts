import { expect, test } from './journey';

test.use({ startLink: '/?pageName=AddrList' });

test('a session that the server has ended is over, also after a restart', async ({ page, server }) => {
  await page.getByText('Add Address').click();
  server.rules.push({ path: '/addr/list', code: 501 });
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Failed to load')).toBeVisible();

  await page.goto(server.hosts.app);
  await page.getByRole('tab', { name: 'Commission' }).click();
  await expect(page.getByText('Log in with TikTok account')).toBeVisible();
});

test.describe('in Thailand', () => {
  test.use({ country: 'TH', language: 'th' });

  test('a creator speaks Thai to servers of their own', async ({ page, server }) => {
    await expect(page.getByText('กรุงเทพมหานคร')).toBeVisible();
    const asked = server.requests.map(({ origin }) => `${origin}/bg`);
    expect(asked).toContain(server.hosts.th);
    expect(asked).not.toContain(server.hosts.id);
  });
});
