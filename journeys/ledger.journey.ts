/*
 * Checks the income page from two sides: when a withdrawal is allowed, and where each kind of
 * record leads. Both tests write straight into the creator's ledger on the server and then read
 * the outcome from the page. The first raises the balance step by step and swaps server rules
 * between presses, so its steps depend on their order. The second cuts the ledger down to one
 * record per source and opens them in turn.
 */
import type { Page } from '@playwright/test';
import { IncomeRecordType as Income } from '@/wallet/records';
import type { Order } from '../server/world/Order';
import { expect, test } from './journey';

test.use({ startLink: '/?pageName=MyIncomePage' });

const available = (page: Page) => page.getByRole('button', { name: 'Available Balance' });

test('a withdrawal takes enough money, and a day since the last one', async ({ page, server }) => {
  const { creator, rules, requests } = server;
  const sheet = page.getByRole('dialog');
  // With no older entries the balance is exactly what the test books: 99,999, one short of the
  // minimum.
  creator.ledger.entries = [];
  creator.book('money', Income.prize, 99_999);
  await page.getByRole('tab', { name: 'Income' }).click();
  await expect(available(page)).toContainText('Rp99.999');
  await available(page).click();
  await expect(sheet).toContainText('Minimum withdrawal of Rp100.000');
  await sheet.getByRole('button', { name: 'Close' }).click();

  // 99,999 + 100,001 makes 200,000, enough for one withdrawal that still leaves the minimum
  // behind.
  creator.book('money', Income.prize, 100_001);
  await page.getByRole('tab', { name: 'All' }).click();
  await expect(available(page)).toContainText('Rp200.000');
  rules.push({ path: '/withdraw_check', delay: 350 }); // so long that the next press counts again
  await available(page).dblclick();
  await expect(available(page)).toBeHidden();
  // The count covers the whole test, so the earlier press at Rp99.999 must have been turned down
  // without asking the server.
  expect(requests.filter(({ path }) => path.endsWith('/withdraw_check'))).toHaveLength(1);

  // Takes the place of the delay rule at index 0, so that one rule is left for this path.
  rules[0] = { path: '/withdraw_check', status: 500 };
  await page.goBack();
  await available(page).click();
  await expect(page.getByText('Withdrawal Failed')).toBeVisible();

  rules.length = 0;
  // 200,000 - 100,000 leaves 100,000, which still meets the minimum, so only the 24 hours can be
  // the reason for the refusal.
  creator.withdraw(100_000, '081255501234');
  await available(page).click();
  await expect(sheet).toContainText('one withdrawal within 24 hours');
  await sheet.getByRole('button', { name: 'Okay' }).click();
  await page.getByRole('tab', { name: 'Withdrawal' }).click();
  await expect(page.getByRole('button', { name: /^Withdraw.*-Rp100\.000$/ })).toBeVisible();
  await expect(available(page)).toContainText('Rp100.000');
});

test.describe('a Dervan', () => {
  test.use({ role: 'dervan' });

  test('gets from every record to the people, the campaign or the orders behind it', async ({ page, server }) => {
    // One settlement, bonus or prize of each kind
    const { ledger } = server.creator;
    const settled = ledger.entries.filter(({ purse, state }) => purse === 'money' && state === 'settled');
    // A later entry replaces an earlier one with the same source, so the last of each kind
    // remains.
    const ofEach = new Map(settled.map((entry) => [entry.source, entry]));
    const order = ofEach.get(Income.sales)?.transaction as Order;
    const nameOf = (source: number) => ofEach.get(source)?.origin.member?.profile.name as string;
    const campaign = server.creator.campaigns[1]?.task.name as string;
    ledger.entries = [...ofEach.values()];
    await page.getByRole('tab', { name: 'Income' }).click();

    for (const [record, ...details] of [
      ['Event Prize', 'Hadiah Penjualan'],
      ['Top up platform', 'Platform Bonus'],
      ['Platform Bonus', nameOf(Income.platformBonus)],
      ['Referral Bonus', nameOf(Income.invitation)],
      ['Team Affiliate Bonus', 'Tollan Affiliate Bonus', nameOf(Income.teamSales)],
      ['Wenlo Affiliate Bonus', nameOf(Income.partnerSales)],
      ['Campaign Bonus', campaign],
      ['Team Campaign Bonus', 'Tollan Campaign Bonus', nameOf(Income.teamCampaign)],
      ['Wenlo Campaign Bonus', nameOf(Income.partnerCampaign)],
      ['Order Completed', order.entry.goods.productName],
    ] as string[][]) {
      // The caret matters: without it "Campaign Bonus" would also match "Team Campaign Bonus", and
      // a click needs a single match.
      await page.getByRole('button', { name: new RegExp(`^${record}`) }).click();
      for (const detail of details) await expect(page.getByText(detail, { exact: true }).last()).toBeVisible();
      // The order's record comes last and stays open, because the steps after the loop go on from
      // its details.
      if (record !== 'Order Completed') await page.goBack();
    }
    await page.getByText(order.entry.goods.productName).click();
    await expect(page.getByText(order.number)).toBeVisible();
  });
});
