/*
 * Plays journeys in which coins are bought, spent and earned, and compares the balance on the page
 * with sums counted from the gold the creator starts with. One long journey carries a single
 * balance across several pages; the exchanges for followers then begin on RedeemFansPage. A rule
 * pushed to the server, a held request or a lost answer sets up the trouble before the button that
 * meets it is pressed. What the page says is checked first, then the balance, the orders or the
 * bodies the server has received.
 */
import type { Page } from '@playwright/test';
import { CoinSource } from '@/follows/records';
import type { Control } from '../server/Control';
import { followLink } from './followLink';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';

const BUY = '/following/buy';
/**
 * Looks inside the open sheet, so that a button of the same name on the page beneath is not
 * pressed instead.
 */
const sheetButton = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name });
/**
 * A name given as a string matches any part of the label. The comma in front keeps ", 12 coins"
 * from matching ", 112 coins" as well.
 */
const price = (page: Page, coins: number) => page.getByRole('button', { name: `, ${coins} coins` });
/**
 * Covered pages stay in the document with their own balance, hence the filter. If two visible
 * elements showed the number, the check would fail too, as it accepts a single match.
 */
const balance = (page: Page, coins: number) =>
  expect(page.getByText(String(coins), { exact: true }).locator('visible=true')).toBeVisible();
const sent = ({ requests }: Control) => requests.filter(({ path }) => path.endsWith(BUY)).map(({ body }) => body);

test('all pages show the same coins, however they come and go', async ({ page, server }) => {
  const back = () => page.getByRole('button', { name: 'Back', exact: true }).locator('visible=true').click();
  // Read before anything is booked, so the sums below count from the first balance: +50 bought,
  // -12 spent makes gold + 38, and +20 earned makes gold + 58.
  const { gold } = server.creator.user;
  await page.getByRole('tab', { name: 'Profile' }).click();
  await balance(page, gold);
  await followLink(page, 'MutualFollowPage');
  await page.getByRole('button', { name: 'Recharge Coins' }).click();
  await page.getByRole('button', { name: 'Rp15.000' }).click();
  await balance(page, gold + 50);
  await back();
  // The page beneath was opened before the purchase, so it must take over the new balance and not
  // show the one it had.
  await balance(page, gold + 50);

  await page.getByRole('button', { name: 'Increase Followers' }).click();
  await price(page, 12).click();
  await sheetButton(page, 'Exchange').click();
  await balance(page, gold + 38);
  await back();
  await balance(page, gold + 38);

  await page.getByRole('button', { name: server.creator.profile.name }).click();
  await page.getByText(`@${server.creator.profile.tiktok}`).last().click(); // the whole card can be pressed
  await expect(page.getByText('Coin details')).toBeVisible();
  for (let pages = 0; pages < 3; pages++) await back();

  // Has to be in place before the press below, which asks for the balance. The answer then waits
  // until answerBalance() is called.
  const answerBalance = await holdRequest(page, '/user/info**');
  await page.getByRole('button', { name: `${gold + 38} Coin` }).click();
  // Both changes are in the list before the next booking is made. The "Questionnaire Reward"
  // expected at the end therefore needs a list that was loaded again.
  for (const change of [50, -12]) await expect(page.getByText(String(change), { exact: true }).first()).toBeVisible();
  server.creator.book('coins', CoinSource.questionnaire, 20); // on another phone
  answerBalance();
  await balance(page, gold + 58);
  await expect(page.getByText('Questionnaire Reward')).toBeVisible();
});

test.describe('exchanging coins for followers', () => {
  test.use({ startLink: '/?pageName=RedeemFansPage' });

  test('happens once, though everything is pressed twice', async ({ page, server }) => {
    const { gold } = server.creator.user;
    // Keeps the first order under way for 400 ms, so the second press falls into the time when no
    // answer is there yet.
    server.rules.push({ path: BUY, delay: 400 });
    await price(page, 12).dblclick();
    await sheetButton(page, 'Exchange').dblclick();
    await expect(page.getByText('Exchange successful')).toBeVisible();
    await balance(page, gold - 12);
    // Comparing the whole list also counts the requests: a second order would add a second body
    // and fail here, even if the balance were right.
    expect(sent(server)).toEqual([{ buyConfigId: 1 }]);
  });

  test('has happened without an answer when there is a new order, else the orders are shown', async ({
    page,
    server,
  }) => {
    const { gold } = server.creator.user;
    await loseAnswer(page, BUY);
    await price(page, 12).click();
    await sheetButton(page, 'Exchange').click();
    await expect(page.getByText('Exchange successful')).toBeVisible();
    await balance(page, gold - 12);

    await price(page, 12).click();
    // With status 500 no order comes into being, unlike the one above whose answer was lost. The
    // page finds nothing new among the orders and can only say that it does not know.
    server.rules.push({ path: BUY, nth: 1, status: 500 });
    await sheetButton(page, 'Exchange').click();
    await expect(page.getByText('Your request may have gone through all the same')).toBeVisible();
    await sheetButton(page, 'Order history').click();
    // One order is in progress from the start, the one with the lost answer is the second, and the
    // failed one adds none: 1 + 1 + 0 = 2.
    await expect(page.getByText('In progress')).toHaveCount(2);
  });

  test('is under way for whoever has left, and the orders show it as soon as it has happened', async ({ page }) => {
    const release = await holdRequest(page, BUY);
    await price(page, 12).click();
    await sheetButton(page, 'Exchange').click();
    await page.getByRole('button', { name: 'Order history' }).click();
    // While the request is held, the list has just the order that was there before. After
    // release() it must grow to 2 without being opened again.
    await expect(page.getByText('In progress')).toHaveCount(1);
    release();
    await expect(page.getByText('Exchange successful')).toBeVisible();
    await expect(page.getByText('In progress')).toHaveCount(2);
  });

  test('takes enough coins, which can be bought on the way', async ({ page, server }) => {
    const { gold } = server.creator.user;
    await price(page, 110).click();
    // The sheet offers this button when the coins do not suffice. The creator's gold must
    // therefore be below 110, yet at least 60, or the 50 bought here would not be enough.
    await sheetButton(page, 'Recharge now').click();
    await page.getByRole('button', { name: 'Rp15.000' }).click();
    await balance(page, gold + 50);
    await page.goBack();
    // A code is the server's own answer in the body, so the page can say at once that the exchange
    // failed. A status of 500, as above, leaves it in doubt.
    server.rules.push({ path: BUY, nth: 1, code: 500 });
    // The rule meets the first round, and the second goes through. The balance below, gold + 50 -
    // 110, shows that the refused round has cost nothing.
    for (const outcome of ['Exchange failed', 'Exchange successful']) {
      await price(page, 110).click();
      await sheetButton(page, 'Exchange').click();
      await expect(page.getByText(outcome)).toBeVisible();
    }
    await balance(page, gold + 50 - 110);
  });
});
