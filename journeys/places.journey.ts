/*
 * Checks that pages keep their place and their input while something else lies above them.
 * `scrollDown` brings a list to rest and `middle` measures the card there; after a visit elsewhere
 * the same measure must come out, down to the pixel. The other tests follow links and go back, and
 * look at typed values, requests and the order of the pages.
 */
import type { Page } from '@playwright/test';
import { followLink } from './followLink';
import { expect, test } from './journey';

/** The edge of the cards, and the middle of the screen. */
const [LEFT, MIDDLE] = [20, 400];

/** The card in the middle of the screen, how high it stands, and where it can be pressed beside its own buttons. */
const middle = (page: Page) =>
  page.evaluate(
    ([x, y]) => {
      // Goes down in steps of 20 pixels, from 400 to 420 and so on, until the point lies on a card
      // itself. On a small button within a card, `closest` stops at that button, which holds no
      // picture, and the search goes on.
      for (let place = y; place < innerHeight; place += 20) {
        const card = document.elementFromPoint(x, place)?.closest('[role=button]');
        if (card?.querySelector('img')) return { name: card.textContent, top: card.getBoundingClientRect().top, place };
      }
      // Without a card the name is empty, which `scrollDown` takes as not ready yet.
      return { name: '', top: 0, place: y };
    },
    [LEFT, MIDDLE] as const,
  );

/** Scrolls down, and gives what stands in the middle when all has come to rest. */
async function scrollDown(page: Page) {
  const start = await middle(page);
  await page.mouse.move(LEFT, MIDDLE);
  await page.mouse.wheel(0, 3000);
  // Three things must hold together: there is a card, it is not where the list started, and 200 ms
  // later nothing has moved. Otherwise the round is repeated, as rows may still be loading or
  // gliding.
  await expect(async () => {
    const place = await middle(page);
    await page.waitForTimeout(200);
    expect(place.name).toBeTruthy();
    expect(place).not.toEqual(start);
    expect(await middle(page)).toEqual(place);
  }).toPass();
  return middle(page);
}

const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();

/** Follows a link to a product, as another app does. */
async function openMop(page: Page) {
  await followLink(page, 'GoodDetail&id=10');
  await expect(page.getByRole('button', { name: 'Share' })).toBeVisible();
}

/** Opens the product in the middle of the screen, and returns. */
async function lookAtProduct(page: Page) {
  // Presses where `middle` found the card free of its own buttons, so that the product opens and
  // no button of the card is hit.
  const { place } = await middle(page);
  await page.mouse.click(LEFT, place);
  const share = page.getByRole('button', { name: 'Share' });
  await expect(share).toBeVisible();
  await page.goBack();
  // The product must have left before the caller measures, or the measure would be taken on the
  // wrong page.
  await expect(share).toBeHidden();
}

test('the home page stays where it was behind a product, and behind another tab', async ({ page }) => {
  await expect(shown(page, 'Get Rp')).toBeVisible();
  const place = await scrollDown(page);
  await lookAtProduct(page);
  // Compares name, height and pressing point at once, without waiting: a list that first jumps and
  // then finds its place again would fail.
  expect(await middle(page)).toEqual(place);

  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('My Balance')).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  expect(await middle(page)).toEqual(place);
});

test.describe('the marketplace', () => {
  test.use({ startLink: '/?pageName=SelectionProduct' });

  test('stays where it was behind a product', async ({ page }) => {
    await expect(shown(page, 'Get Rp')).toBeVisible();
    const place = await scrollDown(page);
    await lookAtProduct(page);
    expect(await middle(page)).toEqual(place);
  });

  test('keeps a filter that is half typed when a link opens a product', async ({ page }) => {
    await page.getByRole('button', { name: 'Filter' }).click();
    const lowest = page.getByRole('dialog').getByRole('textbox').first();
    await lowest.fill('30000');
    await openMop(page);
    // The form must be covered by the product first, so that the value below is really read after
    // a return.
    await expect(lowest).toBeHidden();
    await page.goBack();
    await expect(lowest).toHaveValue('30000');
  });
});

test.describe('a list that loads again', () => {
  test.use({ role: 'tollan', startLink: '/?pageName=Message' });

  test('keeps its rows', async ({ page, server }) => {
    await expect(page.getByText('Sample approved')).toBeVisible();
    await scrollDown(page);
    await page.getByText('Reward unlocked').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click(); // the room's news
    // Forgets the requests made so far, so that just those after the return are counted.
    server.requests.length = 0;

    await page.goBack();
    const lists = () => server.requests.filter(({ path }) => path.endsWith('/message/list')).map(({ query }) => query);
    // One request for 40 messages replaces the rows that had been loaded, instead of starting over
    // with a short first page that would lose the place.
    await expect.poll(lists).toEqual([{ page: '1', limit: '40' }]);
    await expect(page.getByText('Reward unlocked')).toBeInViewport();
  });
});

test.describe('from product to product', () => {
  test.use({ startLink: '/?pageName=GoodDetail&id=10' });

  test('each leads back to the one before', async ({ page, server, startLink }) => {
    // Products 10 and 11 each name the other as similar, so the test can go round in a circle: 10,
    // 11 and 10 again.
    const similar = (id: number, productName: string) => ({ list: [{ id, productName }], totalPage: 1 });
    server.rules.push(
      { path: '/same_type_list?goodsId=10', code: 0, data: similar(11, 'A bag') },
      { path: '/same_type_list?goodsId=11', code: 0, data: similar(10, 'A mop') },
    );
    // The page was opened before the rules existed, so it is loaded once more to get the lists
    // made here.
    await page.goto(server.hosts.app + startLink);
    const [mop, bag] = [shown(page, 'Alat Pel Putar'), shown(page, 'Tas Ransel Laptop')];
    await shown(page, 'A bag').click();
    await expect(bag).toBeVisible();
    await shown(page, 'A mop').click();
    await expect(mop).toBeVisible();
    // Product 10 is in the path twice. Going back must pass through 11 and may not jump straight
    // to the first visit.
    await page.goBack();
    await expect(bag).toBeVisible();
    await page.goBack();
    await expect(mop).toBeVisible();
  });
});

test.describe('above a form', () => {
  test.use({ startLink: '/?pageName=AddAddress' });

  test('a link that is tapped twice opens once, and leaves what was typed', async ({ page }) => {
    await page.getByLabel('Contact Information').fill('Budi');
    for (const _ of ['once', 'twice']) await openMop(page);
    // A single step back must reach the form. Had the second tap opened another page, a product
    // would still be in the way.
    await page.goBack();
    await expect(page.getByLabel('Contact Information')).toHaveValue('Budi');
  });
});
