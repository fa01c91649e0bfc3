/*
 * Opens notifications and checks when their unread mark goes: on opening a page, at once if there
 * is none to open, and not at all if the application is too old.
 */
import { expect, test } from './journey';

test.use({ startLink: '/?pageName=Message' });

test('a notification leads to its page, and counts as read then', async ({ page }) => {
  const unread = page.getByRole('button', { name: 'Sample approved' }).getByLabel('Unread');
  await expect(unread).toBeVisible();
  await page.getByText('Sample approved').click();
  await expect(unread).toBeHidden();

  await page.goBack();
  // The list must be back first, because a mark also counts as hidden while its message is not
  // there.
  await expect(page.getByText('Sample approved')).toBeVisible();
  await expect(unread).toBeHidden();
});

test('one that leads nowhere counts as read at once', async ({ page }) => {
  const message = page.getByRole('button', { name: 'Campaign application not accepted' });
  await expect(message.getByLabel('Unread')).toBeVisible();
  await message.click();
  await expect(message.getByLabel('Unread')).toBeHidden();
});

test('one that needs a newer application stays unread until then', async ({ page, server }) => {
  await page.getByText('New campaign: Weekend at Home').click();
  await expect(page.getByText('New campaign: Weekend at Home')).toBeHidden();
  // The server must not hear of it either, or the message would be read before it could be opened.
  expect(server.requests.filter(({ path }) => path.endsWith('/update_read_status'))).toEqual([]);
});
