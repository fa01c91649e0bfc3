/*
 * Walks through the marketplace, the best sellers and the ranking of creators as a user would, and
 * takes the expected products and prices from `server.world`. Faults come from rules pushed to
 * `server.rules`: a rule has to be there before the tap that sends the request, and it has to be
 * gone before "Try again" is pressed, or the new try fails as well. Texts are mostly narrowed to
 * visible ones, since a page below the current one can hold the same text.
 */
import { expect, test } from './journey';

test.describe('the marketplace', () => {
  test.use({ startLink: '/?pageName=SelectionProduct' });

  test('finds products of a category and a price of which there are samples', async ({ page }) => {
    const shown = (product: string) => page.getByText(product).filter({ visible: true }).first();
    await page.getByRole('tab', { name: 'All' }).click();
    await page.getByRole('radio', { name: 'Perawatan Kulit' }).click();
    await page.getByRole('radio', { name: 'Pembersih Wajah' }).click();
    await page.getByText('Okay').click();
    await page.getByText('Filter').click();
    await page.getByText('Less than 30K').click();
    await page.getByText('View results').click();
    await expect(shown('Micellar Water')).toBeVisible();

    // The category and the price chosen above still apply here, and together with the samples they
    // leave nothing. The products come back once the filter is reset.
    await page.getByText('Free Samples').click();
    await expect(page.getByText("Oops... it's empty.")).toBeVisible();
    await page.getByText('Filter').click();
    await page.getByText('Reset').click();
    await page.getByText('View results').click();
    await expect(shown('Sabun Cuci Muka')).toBeVisible();
  });

  test('sorts by price both ways', async ({ page, server }) => {
    const prices = server.world.market.map(({ goods }) => goods.saleMinPrice);
    // The anchor skips texts that merely contain a price, such as one that starts with "Get Rp".
    const first = page.getByText(/^Rp/).filter({ visible: true }).first();
    await page.getByRole('tab', { name: 'Price' }).click();
    // The first tap puts the dearest product on top, the second one the cheapest. The Indonesian
    // locale groups thousands with dots, so 20000 is expected as "Rp20.000".
    await expect(first).toHaveText(`Rp${Math.max(...prices).toLocaleString('id')}`);
    await page.getByRole('tab', { name: 'Price' }).click();
    await expect(first).toHaveText(`Rp${Math.min(...prices).toLocaleString('id')}`);
  });

  test('a page that fails leaves no gap', async ({ page, server }) => {
    // Page 1 still loads, so there is a list to scroll before the failure shows.
    server.rules.push({ path: '/goods/list_v2?page=2', status: 500 });
    const product = (index: number) =>
      page.getByText(server.world.market[index]?.goods.productName ?? '').filter({ visible: true });
    const tryAgain = page.getByRole('button', { name: 'Try again' });
    // Waits for the first product and leaves the mouse above the list, which is where the wheel
    // then scrolls.
    await product(0).hover();
    // One turn of the wheel may stop short of the end while rows are still being added, so it is
    // repeated. The short timeout brings the next turn soon.
    await expect(async () => {
      await page.mouse.wheel(0, 5000);
      await expect(tryAgain).toBeVisible({ timeout: 500 });
    }).toPass();

    server.rules.length = 0;
    await tryAgain.click();
    // Indexes start at 0, so this is the eleventh product of the market, which must show once the
    // failed page has come.
    await expect(product(10)).toBeVisible();
  });
});

test('the best sellers are ranked by time and category', async ({ page, server }) => {
  await page.getByText('Best Sellers').click();
  await page.getByRole('tab', { name: 'All' }).click();
  await page.getByText('Filter').click();
  await page.getByRole('radio', { name: 'Kecantikan' }).click();
  await page.getByText('Okay').click();

  // `filter` and `map` make a new array, so the sorting below leaves the order of
  // `server.world.market` alone.
  const ofBeauty = server.world.market.filter(({ typeIds }) => typeIds.includes(2)).map(({ goods }) => goods);
  const [best] = ofBeauty.sort((a, b) => b.saleQuantity - a.saleQuantity);
  // The home page below may show it, too.
  await page
    .getByText(best?.productName ?? '')
    .filter({ visible: true })
    .click();
  // The tabs belong to the ranking, so their absence shows that the tap has led away from it.
  await expect(page.getByRole('tab', { name: 'All' })).toBeHidden();
});

test('a ranking of creators that fails can be tried again, and shows no other one', async ({ page, server }) => {
  // The query limits the failure to one category: the ranking shown at first still loads, and
  // gives the test rows that must disappear later.
  server.rules.push({ path: '/user/list_by_gmv?categoryId=3', status: 500 });
  await page.getByText('Top Creator Picks').click();
  const creators = page.getByText('Terjual');
  await expect(creators.first()).toBeVisible();
  await page.getByRole('tab', { name: 'Makanan & Minuman' }).click();
  await expect(page.getByText('Failed to load')).toBeVisible();
  // Rows of the former category would pass for the ranking of this one, so none may stay beside
  // the error.
  await expect(creators).toHaveCount(0);

  server.rules.length = 0;
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(creators.first()).toBeVisible();
});

test('the top creators are there, though the categories never come', async ({ page, server }) => {
  // The request is left without an answer, which differs from an error: nothing ever tells the
  // page to stop waiting. The ranking and its "Hot" tab must therefore not depend on it.
  server.rules.push({ path: '/category/config', hang: true });
  await page.getByText('Top Creator Picks').click();
  await expect(page.getByText('Terjual').first()).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Hot' })).toBeVisible();
});
