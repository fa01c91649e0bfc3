/*
 * Follows a person's money through the commission page and the order list. Sales, bookings and
 * settlements are made straight in the server's world, and the page has to be made to ask again,
 * by a tab or a choice of period, before it can show them. Several tests slow down, stop or fail
 * the request for one period or tab and then make sure that its figures neither stay nor turn up
 * under another. The helpers at the top do the moving about and find a figure by its name.
 */
import type { Page } from '@playwright/test';
import { IncomeRecordType } from '@/wallet/records';
import type { MarketEntry } from '../server/world/market';
import { expect, test } from './journey';
import { sleepTillTomorrow } from './sleepTillTomorrow';

/** Comes from the home page, also when the tab is open already. */
const openCommission = async (page: Page) => {
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Commission' }).click();
};

/**
 * The button carries the present choice as its name, so current has to be what the page shows just
 * now. A press on the radio alone isn't enough: the choice counts after View results.
 */
const choose = async (page: Page, current: string, next: string) => {
  await page.getByRole('button', { name: current, exact: true }).last().click();
  await page.getByRole('dialog').getByRole('radio', { name: next }).click();
  await page.getByRole('button', { name: 'View results' }).click();
};

/** A figure with all that stands below its name. */
const figure = (page: Page, name: string | RegExp) => page.getByText(name).locator('../..');

test('a creator sees at a glance what a sale has brought', async ({ page, server }) => {
  // With an empty ledger the single sale below is the whole total and the whole gain, which is why
  // both show the same amount.
  server.creator.ledger.entries = [];
  await openCommission(page);
  // A locator looks anew at each check, so this one still works after the tab has been left and
  // opened again.
  const total = figure(page, 'Total Estimated Commission');
  await expect(total).toContainText('Rp0+Rp0');

  server.creator.sell(server.world.market[3] as MarketEntry);
  // Has to be read after the sale. The Indonesian way of writing puts dots between thousands:
  // 12500 becomes Rp12.500.
  const earned = `Rp${server.creator.user.salesCoinEstimated?.toLocaleString('id')}`;
  await openCommission(page);
  await expect(total).toContainText(`${earned}+${earned}`);
  await expect(figure(page, 'Personal Commission')).toContainText(earned);
  await expect(figure(page, 'Estimated Commission This Month').first()).toContainText(earned);

  await page.getByRole('button', { name: 'Total Estimated Commission' }).click();
  await expect(page.getByRole('dialog')).toContainText('in the selected period');
});

test.describe('on a narrow phone', () => {
  test.use({ viewport: { width: 360, height: 740 } });

  test('a large amount keeps all its digits, on one line', async ({ page, server }) => {
    server.creator.book('money', IncomeRecordType.prize, 66_950_421_230);
    await openCommission(page);
    const amounts = page.getByText(/^Rp66\.9\d{2}(\.\d{3}){2}$/);
    // Waits for at least three amounts, because all() doesn't wait: on a page still loading, the
    // loop would have nothing to check.
    await expect(amounts.nth(2)).toBeVisible();
    for (const amount of await amounts.all()) {
      // Text that needs more width than its box has is cut off, even if the document still holds
      // all the digits.
      const { isCut, height } = await amount.evaluate((text) => ({
        isCut: text.scrollWidth > text.clientWidth,
        height: text.clientHeight,
      }));
      expect(isCut).toBe(false);
      // In pixels: an amount that breaks onto a second line is meant to exceed this.
      expect(height).toBeLessThan(30);
    }
  });
});

test("no period's money stands under another one's name", async ({ page, server }) => {
  await openCommission(page);
  const orders = figure(page, 'Sold items');
  // A comparison with a plus or minus is there only once the first figures have come.
  await expect(orders).toContainText(/[+-]/);

  // Filter 2 goes with the last seven days, so the other periods still get their answers.
  server.rules.push({ path: '/team/user_info?filterType=2', status: 500 });
  await choose(page, 'Today', 'Last 7 days');
  await expect(page.getByText('Failed to load')).toBeVisible();
  // Today's figures have to go as well. Left beside the message, they would pass for those of the
  // week.
  await expect(orders).not.toContainText(/\d/);

  server.rules.length = 0;
  // The week's answer now takes 600 ms, so All is chosen while it is still on its way and it comes
  // in last.
  server.rules.push({ path: '/team/user_info?filterType=2', delay: 600 });
  await page.getByRole('button', { name: 'Try again' }).click();
  await choose(page, 'Last 7 days', 'All');
  await expect(orders).toContainText(/\d/);
  const ever = await orders.textContent();
  // Longer than the delay of 600 ms, so the late answer has come. The text may not have changed by
  // it.
  await page.waitForTimeout(700);
  expect(await orders.textContent()).toBe(ever);
});

test('who left the phone for a night finds today\'s money under "Today"', async ({ page, server }) => {
  await openCommission(page);
  await expect(figure(page, 'Sold items')).toContainText(/\d/);
  // Today's figures never arrive after the night, so digits seen at the end could only be those of
  // the day before.
  server.rules.push({ path: '/team/user_info?filterType=1', hang: true });
  await sleepTillTomorrow(page);
  await expect(figure(page, 'Sold items')).not.toContainText(/\d/);
});

test.describe('a Dervan', () => {
  test.use({ role: 'dervan', startLink: '/?pageName=IncomeDetail&tabRef=tab3' });

  test('sees who is active, and which members sell what', async ({ page, server }) => {
    await choose(page, 'Today', 'All');
    const active = figure(page, /^Active Members/).getByRole('button', { name: /^\d/ });
    // Taken from the page and compared with the title of the sheet, so the test needs no fixed
    // number: 12 on the button asks for Active Members(12).
    const count = await active.textContent();
    await active.click();
    const sheet = page.getByRole('dialog');
    await expect(sheet).toContainText(`Active Members(${count})`);
    await sheet.getByRole('button', { name: 'Close' }).click();

    await choose(page, 'All', 'Wenlo');
    // The last request has to match as a whole, so a further parameter would fail too. Numbers in
    // a query arrive as text.
    const query = { page: '1', limit: '10', filterType: '0', objectType: '3' };
    await expect.poll(() => server.requests.at(-1)?.query).toEqual(query);
    await expect(page.getByText(/^Estimate Commission: /).first()).toBeVisible();
  });

  test("sees no tab's products under another one", async ({ page, server }) => {
    const firstProduct = page.getByText(/^Estimate Commission: /).first();
    // Slows the products of the Personal tab only. The Team tab is pressed before they come, so
    // they arrive when they are no longer wanted.
    server.rules.push({ path: '/team/goods_list?objectType=1', delay: 600 });
    await page.getByRole('tab', { name: 'Personal' }).click();
    await page.getByRole('tab', { name: 'Team' }).click();
    // Waits for a first product of the team, which the late answer must then leave as it is.
    const ofTeam = await firstProduct.textContent();
    await page.waitForTimeout(700);
    expect(await firstProduct.textContent()).toBe(ofTeam);
  });

  test('gets newer figures and products by a press on what is open', async ({ page, server }) => {
    await expect(page.getByText(/^Estimate Commission: /).first()).toBeVisible();
    // Gives the last part of each path asked for since a noted count, so /team/user_info becomes
    // user_info. Earlier requests can't make the check pass.
    const asked = (since: number) => server.requests.slice(since).map(({ path }) => path.split('/').at(-1));
    // The order doesn't matter, and further requests may stand between these three.
    const everything = expect.arrayContaining(['user_info', 'income_list', 'goods_list']);
    const before = server.requests.length;
    await page.getByRole('tab', { name: 'Team' }).click();
    await expect.poll(() => asked(before)).toEqual(everything);
    const between = server.requests.length;
    // Choosing the same period again changes nothing on the page, but still has to fetch
    // everything anew.
    await choose(page, 'Today', 'Today');
    await expect.poll(() => asked(between)).toEqual(everything);
  });
});

test('an order brings an estimated cashback, and a final one when it is settled', async ({ page, server }) => {
  server.creator.ledger.entries = [];
  const order = server.creator.sell(server.world.market[3] as MarketEntry);
  await openCommission(page);
  await page.getByRole('button', { name: 'My Orders' }).click();
  // Found by the order's number rather than its place, so the same locator finds the card again
  // under Done.
  const card = page.getByText(`Order ID: ${order.number}`).locator('../..').last();
  await expect(card).toContainText(/Not finished yet.*Estimated cashback/);

  server.creator.settle(order);
  await page.getByRole('tab', { name: 'Done' }).click();
  await expect(card).toContainText(/Done.*Final cashback.*Done: /);
  // The order must have left this tab and not stand under both. As it was the only one, the text
  // for an empty list appears.
  await page.getByRole('tab', { name: 'Not finished yet' }).click();
  await expect(page.getByText('Start Selling Now and Earn More Income')).toBeVisible();
});

test.describe('a Marbel', () => {
  test.use({ role: 'marbel', startLink: '/?pageName=TakeOrderList&tabTypeIndex=1&index=2' });

  test("turns from the team's orders to their own", async ({ page }) => {
    const selected = page.getByRole('tab', { selected: true });
    await expect(page.getByText(/^From( Team)?$/).first()).toBeVisible();
    // A list of texts asks for exactly as many tabs: one chosen in each of the two rows, in this
    // order.
    await expect(selected).toHaveText(['Team Orders', 'Done']);

    await page.getByRole('tab', { name: 'Individual Orders' }).click();
    await expect(page.getByText(/^Order ID: /).first()).toBeVisible();
    // Turning to the other orders also sets the lower row back to All.
    await expect(selected).toHaveText(['Individual Orders', 'All']);
  });
});
