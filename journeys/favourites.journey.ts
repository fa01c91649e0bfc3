/*
 * Deletes several favourites at once and checks that a double press sends a single request. The
 * server fixture is extended to save three goods for the creator before the test gets to use it,
 * so the page has something to list.
 */
import { test as base, expect } from './journey';

const test = base.extend({
  server: async ({ server }, use) => {
    // The requests go straight to the server, past the page, so they need the creator's token to
    // be saved under the right person.
    const headers = { token: server.creator.token ?? '', 'content-type': 'application/json' };
    for (const goodsId of [10, 11, 12])
      await fetch(`${server.hosts.id}/api/goods/collect/save`, {
        method: 'POST',
        headers,
        body: JSON.stringify({ goodsId }),
      });
    // Comes after the loop, as the test runs inside use(). Each save is awaited, so all three are
    // done by then.
    await use(server);
  },
});

test.use({ startLink: '/?pageName=MyFavorite' });

test('lets several favourites go at once, however often the button is pressed', async ({ page, server }) => {
  server.rules.push({ path: '/collect/delete', delay: 150 });
  await expect(page.getByRole('button', { name: 'Add', exact: true })).toHaveCount(3);
  await page.getByRole('button', { name: 'Atur' }).click();
  const boxes = page.getByRole('checkbox');
  // The box with index 1 is ticked and then cleared again. That leaves 0 and 2, hence "delete (2)"
  // below and one box of three afterwards.
  for (const index of [0, 1, 2, 1]) await boxes.nth(index).click();
  await page.getByRole('button', { name: 'delete (2)' }).dblclick();
  await expect(boxes).toHaveCount(1);
  // The choice must be empty again after deleting, or the next press would name goods that are
  // gone.
  await expect(page.getByRole('button', { name: 'delete (0)' })).toBeVisible();

  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('button', { name: 'Add', exact: true })).toHaveCount(1);
  const deletions = server.requests.filter(({ path }) => path.endsWith('/collect/delete'));
  // The outer list is the requests, the inner one the body of the only request, with both numbers
  // together. Two single deletions or a repeated one would look different.
  expect(deletions.map(({ body }) => body)).toEqual([[expect.any(Number), expect.any(Number)]]);
});
