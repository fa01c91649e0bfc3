import { expect, test } from './journey';

/** What the marketplace was asked for last. */
const lastQuery = (requests: { path: string; query: Record<string, string> }[]) =>
  requests.filter(({ path }) => path.endsWith('/goods/list_v2')).at(-1)?.query;

test.describe('the marketplace', () => {
  test.use({ startLink: '/?pageName=SelectionProduct' });

  test('finds products of a category and a price of which there are samples', async ({ page, server }) => {
    await page.getByRole('tab', { name: 'All' }).click();
    await page.getByText('Makanan & Minuman').click();
    await page.getByText('Camilan').click();
    await page.getByText('Okay').click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await page.getByText('Filter').click();
    await page.getByText('Less than 30K').click();
    await page.getByText('View results').click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await page.getByText('Free Samples').click();
  });
});
