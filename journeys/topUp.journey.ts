/*
 * Buys coins in a browser and compares what the page says with what the ledger, the request log
 * and the store hold. A purchase asks for an order at /google_topup, goes through the store, and
 * is then reported to the server at /payment/google_notify, after which the coins are credited.
 * The tests disturb one of these steps through `server.rules`, `server.store.next`, a page route
 * or the session token. Such a disturbance has to be in place before the step that it is meant to
 * hit.
 */
import type { Page } from '@playwright/test';
import { CoinSource } from '@/follows/records';
import type { Control } from '../server/Control';
import type { Person } from '../server/world/Person';
import { followLink } from './followLink';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

/**
 * Used as a rule's path, as the tail of a route pattern and as the ending that `sent` looks for,
 * so it must stay the last part of the requested path.
 */
const NOTIFY = '/payment/google_notify';
const button = (page: Page, name: string) => page.getByRole('button', { name });
/**
 * Resolves when the click is done, not when the purchase is, so callers follow it with `bought` or
 * with a poll. This price brings 50 coins.
 */
const buy = (page: Page) => button(page, 'Rp15.000').click();
const bought = (page: Page) => expect(page.getByText('Purchase successful')).toBeVisible();
const openAgain = (page: Page, { hosts }: { hosts: { app: string } }, name = 'RechargeCoinPage') =>
  page.goto(`${hosts.app}/?pageName=${name}`);

/** The coins that the user has been credited for money. */
const credited = ({ creator }: { creator: Person }) =>
  creator.ledger.entries
    .filter(({ purse, source }) => purse === 'coins' && source === CoinSource.topUp)
    .map(({ amount }) => amount);

/**
 * Counts what has reached the server; a request that is aborted in the browser is missing here.
 */
const sent = (server: Control, end: string) => server.requests.filter(({ path }) => path.endsWith(end));

test.use({ startLink: '/?pageName=RechargeCoinPage' });

test.describe('in Thailand', () => {
  test.use({ country: 'TH' });

  test('coins are bought once, though the price is pressed twice', async ({ page, server }) => {
    // Read beforehand, as the sums below are relative to it. The exact match keeps a longer number
    // with the same digits from passing: with 20 coins at the start, 120 is wanted and 1120 would
    // not do.
    const balance = server.creator.ledger.balance('coins');
    // Keeps the first order unanswered while the second press of the double click arrives.
    server.rules.push({ path: '/google_topup', delay: 300 });
    await button(page, '฿69').dblclick();
    await bought(page);
    await expect(page.getByText(String(balance + 100), { exact: true })).toBeVisible();
    expect(sent(server, '/google_topup').map(({ body }) => body)).toEqual([{ topupConfigId: 2 }]);
    // The store must be done with this purchase before the same price is pressed again.
    await expect.poll(() => server.store.unfinished).toEqual([]);

    await button(page, '฿69').click(); // the same can be bought again
    await expect(page.getByText(String(balance + 200), { exact: true })).toBeVisible();
    expect(credited(server)).toEqual([100, 100]);
  });
});

test.describe('a paid purchase is credited once', () => {
  // Runs after each test of this group, so the tests themselves may end with `bought`. An empty
  // list would mean that paid coins were lost, and [50, 50] that they were credited twice. The
  // credit is compared without polling, hence no test may end before the success message.
  test.afterEach(async ({ server }) => {
    expect(credited(server)).toEqual([50]);
    await expect.poll(() => server.store.unfinished).toEqual([]);
  });

  // With the request aborted, the server hasn't heard of the payment, and `times: 1` lets the next
  // attempt through. With the answer lost, a repetition must not credit the coins again.
  for (const [accident, happen] of [
    ['request', (page: Page) => page.route(`**${NOTIFY}`, (route) => route.abort(), { times: 1 })],
    ['answer', (page: Page) => loseAnswer(page, NOTIFY)],
  ] as const)
    test(`though the ${accident} is lost`, async ({ page }) => {
      await happen(page);
      await buy(page);
      await expect(page.getByText('Your request may have gone through')).toBeVisible();
      // No price is pressed a second time: leaving the page and coming back is enough to complete
      // the first purchase.
      await page.getByRole('link', { name: 'Refill Agreement' }).click();
      await page.goBack();
      await bought(page);
    });

  test('though the application is closed before the server has answered', async ({ page, server }) => {
    server.rules.push({ path: NOTIFY, nth: 1, hang: true });
    await buy(page);
    // Reloading sooner could cancel the notification before it has left the browser.
    await expect.poll(() => sent(server, NOTIFY)).toHaveLength(1);
    await openAgain(page, server, 'MutualFollowPage');
    await bought(page);
  });

  test('though the server is silent, which keeps nobody from going on', async ({ page, server }) => {
    const busy = page.getByText('Loading');
    await expect(button(page, 'Rp15.000')).toBeVisible();
    await page.clock.install();
    // Without `nth` the rule also holds for later attempts, until the rules are emptied below.
    server.rules.push({ path: NOTIFY, hang: true });
    await buy(page);
    await expect(busy).toBeVisible();
    await page.clock.fastForward(10_000);
    await expect(busy).toBeHidden();

    await openAgain(page, server, 'MutualFollowPage');
    await expect.poll(() => sent(server, NOTIFY)).toHaveLength(2);
    await expect(busy).toBeHidden();
    await button(page, 'Recharge Coins').click();
    server.rules.length = 0;
    // Brings forward what the page has scheduled for the next twenty seconds, now that the server
    // answers again.
    await page.clock.fastForward(20_000);
    await button(page, 'Back').locator('visible=true').click();
    await bought(page);
  });

  test('though the session has ended', async ({ page, server }) => {
    server.rules.push({ path: NOTIFY, nth: 1, delay: 300 });
    await buy(page);
    // The session ends after the order has been asked for, and the delay leaves time for that
    // before the notification is answered.
    await expect.poll(() => sent(server, '/google_topup')).toHaveLength(1);
    server.creator.token = 'another';
    await signInAs(page, server.creator.profile.name);
    await bought(page);
  });

  test('though the server has refused it, and to nobody else', async ({ page, server }) => {
    const signInAnew = async (person?: Person) => {
      await followLink(page, 'login');
      await signInAs(page, person?.profile.name ?? '');
      // The next page is opened right after this function, which would interrupt a sign-in that
      // isn't complete.
      await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    };
    server.rules.push({ path: NOTIFY, nth: 1, code: 500 });
    await buy(page);
    await expect(page.getByText('System is experiencing issues')).toBeVisible();
    await signInAnew(server.world.people.find(({ role }) => role === 'tollan'));
    await openAgain(page, server);
    await expect(button(page, 'Rp15.000')).toBeVisible();
    // Gives the page time to send a notification it shouldn't send; otherwise the count below
    // could be taken too early to show it.
    await page.waitForLoadState('networkidle');
    await buy(page); // the store sells the same only when the first one is finished
    await expect(page.getByText('An earlier purchase')).toBeVisible();
    expect(sent(server, NOTIFY)).toHaveLength(1);

    await signInAnew(server.creator);
    await openAgain(page, server);
    await bought(page);
  });

  test('when it is paid in cash', async ({ page, server }) => {
    server.store.next = 'unpaid';
    await buy(page);
    await expect.poll(() => server.store.unfinished).toHaveLength(1);
    await openAgain(page, server);
    await expect(button(page, 'Rp15.000')).toBeVisible();
    await buy(page);
    await expect(page.getByText('still unpaid')).toBeVisible();
    // An unpaid purchase stays with the store and isn't reported to the server before the cash has
    // been paid.
    expect(sent(server, NOTIFY)).toEqual([]);
    server.store.payInCash();
    await openAgain(page, server);
    await bought(page);
  });
});

for (const [outcome, message] of [
  ['service-error', 'Network connection closed'],
  ['network-error', 'Network connection closed'],
  ['service-timeout', 'Time expired, please try again!'],
  ['service-disconnected', 'Server failed, please try again!'],
  ['unknown', 'System is experiencing issues, please try again'],
] as const)
  test(`a store that says "${outcome}" sells nothing`, async ({ page, server }) => {
    server.store.next = outcome;
    await buy(page);
    await expect(page.getByText(message)).toBeVisible();
    // Text is matched regardless of case, so this also finds "Loading".
    await expect(page.getByText('loading')).toBeHidden();
    expect(credited(server)).toEqual([]);
  });

test('who leaves the page before the store opens buys nothing', async ({ page, server }) => {
  const answerOrder = await holdRequest(page, '/google_topup');
  await buy(page);
  await button(page, 'Back').click();
  // Listening starts before the order is released, or its answer could slip past.
  const answer = page.waitForResponse(/google_topup/);
  answerOrder();
  await answer;
  await page.waitForTimeout(300); // the store would open at once
  expect(server.store.purchases).toEqual([]);
});
