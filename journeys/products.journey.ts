/*
 * Tests what a user can do with one product: keep it, add it to a showcase, ask for a sample, and
 * open it while its details fail to load. The bodies in `server.requests` show what was sent and
 * how often, and `server.phone.opened` what was handed to other apps. A product opened from a card
 * can show part of itself before the details arrive, so several checks separate those two stages.
 */
import type { Page } from '@playwright/test';
import { comeBack } from './comeBack';
import { followLink } from './followLink';
import { expect, test } from './journey';

test.use({ startLink: '/?pageName=GoodDetail&id=10' });

test('keeps a product as a favourite, and lets it go again', async ({ page, server }) => {
  // Slows the save, so that the second click of the double click comes before it is answered. It
  // must neither save twice nor undo the first one.
  server.rules.push({ path: '/collect/save', delay: 150 });
  const favourite = page.getByRole('switch', { name: 'Collection' });
  await favourite.dblclick();
  await expect(favourite).toBeChecked();
  await favourite.click();
  await expect(favourite).not.toBeChecked();

  const changes = server.requests.filter(({ path }) => /collect\/(save|delete)/.test(path));
  // One save and one deletion, in this order. The save names the product, while the deletion sends
  // a list with a single number.
  expect(changes.map(({ body }) => body)).toEqual([{ goodsId: 10 }, [expect.any(Number)]]);
});

test('adds a product to the showcase on TikTok, and reports it until that has arrived', async ({ page, server }) => {
  server.rules.push({ path: '/mount_goods', nth: 1, status: 500 }); // the line is cut
  const reports = () => server.requests.filter(({ path }) => path.endsWith('/mount_goods')).map(({ body }) => body);
  await page.getByRole('toolbar').getByText('Add').click();
  await page.getByText('https://shop.tiktok.com/view/product/').click({ delay: 800 }); // a long press
  await expect(page.getByText('Copy Successful')).toBeVisible();
  await page.getByText('Open TikTok and Add Product').click();
  await expect.poll(reports).toHaveLength(1);
  // Coming back to the application is what sends the failed report again, with no tap by the user.
  await comeBack(page); // from TikTok
  await expect.poll(reports).toEqual([{ goodsId: 10 }, { goodsId: 10 }]);

  await page.getByText('Open TikTok and Add Product').click();
  await expect.poll(() => server.phone.opened).toHaveLength(2);
  // The second report has arrived, so opening the other app once more must not add a third.
  expect(reports()).toHaveLength(2);
  expect(server.phone.opened[0]).toMatch(/^snssdk1180:\/\/lynxview\?/);
});

test('learns what is missing for a free sample, and may use points', async ({ page, server }) => {
  // The refusal carries the user's own numbers, and the page must show them: the 12 followers
  // appear in the text below.
  const tiktokUser = { followers: 12, creatorStatus: true, avgSalesVideoViews: 900, salesVideos: 9 };
  server.rules.push(
    { path: '/creator_status', code: 0, data: { creatorStatus: true } },
    { path: '/free_receive_check', code: 815, data: { tiktokUser } },
  );
  await page.getByText('Free sample').click();
  await expect(page.getByText('Your current number of followers is 12')).toBeVisible();
  // Takes the balance from the server's ledger and writes it with dots between the thousands, as
  // the page does.
  const points = server.creator.ledger.balance('points').toLocaleString('id');
  await expect(page.getByText(`Available Points: ${points}`)).toBeVisible();
});

test.describe('from the marketplace', () => {
  test.use({ startLink: '/?pageName=SelectionProduct' });

  test('a product without pictures of its own is complete', async ({ page }) => {
    await page.route('**/goods/info?*', async (route) => {
      const response = await route.fetch();
      const { data, ...answer } = await response.json();
      // A key whose value is undefined is left out of the JSON, so the page gets an answer without
      // the field, and the rest unchanged.
      await route.fulfill({ response, json: { ...answer, data: { ...data, imgList: undefined } } });
    });
    await followLink(page, 'GoodDetail&id=10');
    await expect(page.getByText('Product Description')).toBeVisible();
    await expect(page.getByRole('progressbar')).toBeHidden();
  });

  for (const { way, act } of [
    { way: 'can be asked for again', act: (page: Page) => page.getByRole('button', { name: 'Try again' }).click() },
    {
      way: 'comes once the user has been elsewhere',
      act: comeBack,
    },
  ])
    test(`a product opens with what its card knew, and the rest ${way}`, async ({ page, server }) => {
      // Set before the card is tapped, so the product has nothing but what the card knew.
      server.rules.push({ path: '/goods/info', status: 500 });
      await page
        .getByRole('button', { name: /Alat Pel Putar/ })
        .first()
        .click();
      // The card in the marketplace below starts with the same name, and `last` picks the opened
      // product.
      await expect(page.getByText(/^Alat Pel Putar/).last()).toBeVisible();
      await expect(page.getByText('Affiliate process')).toBeVisible();
      await expect(page.getByText('Product Description')).toBeHidden();
      const favourite = page.getByRole('switch', { name: 'Collection' });
      // The switch stays disabled until the details have come.
      await expect(favourite).toBeDisabled();

      // The rule must go before `act`, since both ways of asking again send the same request.
      server.rules = [];
      await act(page);
      await expect(page.getByText('Product Description')).toBeVisible();
      await expect(favourite).toBeEnabled();
    });
});

/**
 * Changes the profile before `use` hands the server on, so the test starts with the changed
 * creator and needs no steps of its own for it.
 */
const withoutName = test.extend({
  server: async ({ server }, use) => {
    server.creator.profile.tiktok = '';
    await use(server);
  },
});

withoutName('is asked for a TikTok name before anything is added', async ({ page }) => {
  await page.getByRole('toolbar').getByText('Add').click();
  await expect(page.getByText('Enter your TikTok username to apply for affiliation')).toBeVisible();
});
