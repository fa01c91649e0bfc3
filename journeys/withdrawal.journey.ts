/*
 * Withdraws money and manages the account that it goes to, on slow, failing or silent connections.
 * A withdrawal asks /withdraw_check first and then posts to /coin/withdraw; when that answer is
 * lost, another check tells whether the money has left. The tests hold, delay or lose one of these
 * requests, go on using the page meanwhile, and count what has reached the server and its ledger.
 * In the tests for Thailand `coinCount` is in hundredths of a baht, in those with rupiah it is
 * whole rupiah.
 */
import type { Page, Route } from '@playwright/test';
import { IncomeRecordType as Income } from '@/wallet/records';
import type { Control } from '../server/Control';
import { followLink } from './followLink';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const amount = (page: Page) => page.getByLabel('Withdrawal Amount');
/**
 * Other methods on the same path don't count, so a length of 1 means one attempt to change
 * something.
 */
const sent = (server: Control, end: string) =>
  server.requests.filter(({ method, path }) => method === 'POST' && path.endsWith(end));

/**
 * Ends with the click on Confirm and doesn't wait for an answer, which lets tests leave the page
 * or lose the session in between.
 */
async function withdraw(page: Page, number: string) {
  await amount(page).fill(number);
  await button(page, 'Withdraw Now').click();
  await button(page, 'Confirm').click();
}

test.describe('the first withdrawal', () => {
  test.use({ country: 'TH', startLink: '/?pageName=MyIncomePage' });

  test('takes all there is to a new account, once, though everything is tapped twice', async ({ page, server }) => {
    const { creator, rules } = server;
    // Both requests stay unanswered long enough for the second tap to fall into the wait.
    rules.push({ path: '/account/save', delay: 150 }, { path: '/coin/withdraw', delay: 150 });
    // Emptied so that the prize is the whole balance: 123,456 hundredths are shown as ฿1,234.56,
    // and withdrawing everything has to send exactly that number.
    creator.ledger.entries = [];
    creator.book('money', Income.prize, 123_456);
    await page.getByRole('tab', { name: 'Income' }).click();
    await expect(button(page, /Available Balance/)).toContainText('฿1,234.56');
    await page.getByRole('tab', { name: 'All' }).click();
    await button(page, /Available Balance/).click();
    await button(page, 'Add New Account').click();
    await button(page, /Bank Transfer/).click();
    await page.getByLabel('Name', { exact: true }).fill('Malee');
    await button(page, /^Bank Name/).click();
    await page.getByPlaceholder('Search by bank name').fill('lanna');
    await page.getByText('Lanna Savings').click();
    await button(page, 'Select').dblclick();
    // The number begins with zeros, which must survive: the ten digits appear as six stars and the
    // last four.
    await page.getByLabel('Bank Account Number').fill('0012345678');
    await button(page, 'Save').dblclick();

    await expect(page.getByText('Bank Transfer(******5678)')).toBeVisible();
    await button(page, 'Withdraw All').click();
    await expect(amount(page)).toHaveValue('1234.56');
    await button(page, 'Withdraw Now').click();
    await expect(page.getByText('Withdraw to Account Lanna Savings')).toBeVisible();
    await button(page, 'Confirm').dblclick();
    await page.getByText('Under Verification').waitFor();
    await button(page, 'Back').click();

    await button(page, /^Withdraw.*-฿1,234.56/).click();
    await expect(page.getByText('In Progress')).toBeVisible();
    expect(sent(server, '/account/save')).toHaveLength(1);
    // A second tap that got through would add a second element to this list.
    expect(sent(server, '/coin/withdraw').map(({ body }) => body)).toEqual([
      { coinCount: 123456, withdrawAccountId: creator.account?.id },
    ]);
  });

  test('never becomes a hundred times as much by its decimals', async ({ page, server }) => {
    // Makes ฿100,000 available, so that a wrong amount would be affordable. If 200.50 were read as
    // 20050, the balance wouldn't stop it and the test would notice.
    server.creator.book('money', Income.prize, 10_000_000);
    server.creator.account = {
      id: 7,
      type: 1,
      accountHolderName: 'Malee',
      accountNumber: '12345678',
      bankName: 'Lanna',
    };
    await button(page, /Available Balance/).click();
    // Typed key by key, so the field deals with the point at the moment it is entered, as it does
    // for a user.
    await amount(page).pressSequentially('200.50');
    await button(page, 'Withdraw Now').click();
    await expect(page.getByRole('dialog')).toContainText('฿200 ');
    await expect(amount(page)).toHaveValue('200');
    await button(page, 'Confirm').click();
    await page.getByText('Under Verification').waitFor();
    // ฿200 are 20,000 hundredths; the decimals that were typed have been dropped, not added to the
    // number.
    expect(sent(server, '/coin/withdraw')[0]?.body).toMatchObject({ coinCount: 20_000 });
  });
});

test.describe('with an account', () => {
  test.use({ role: 'tollan', startLink: '/?pageName=MyIncomePage' });

  test.beforeEach(async ({ page }) => {
    // The tests of this group start on the withdrawal page, with the account already loaded.
    await button(page, /Available Balance/).click();
    await expect(page.getByText('Bank Transfer(********1234)')).toBeVisible();
  });

  test('a withdrawal whose answer is lost has left all the same', async ({ page, server }) => {
    await loseAnswer(page, '/coin/withdraw');
    await withdraw(page, '100000');
    await expect(page.getByText('Under Verification')).toBeVisible();
    await button(page, 'Back').click();
    await expect(button(page, /^Withdraw.*-Rp100.000/).first()).toBeVisible();
    // The request did arrive and its answer alone was lost, so sending it again would have
    // withdrawn the sum twice.
    expect(sent(server, '/coin/withdraw')).toHaveLength(1);
  });

  test('a withdrawal of which nobody knows whether it has left is not sent again', async ({ page, server }) => {
    // The first check precedes the withdrawal. The second would tell whether it has left, and
    // since it fails, the page can only say that it may have.
    server.rules.push({ path: '/withdraw_check', nth: 2, status: 500 }); // after the lost answer
    await loseAnswer(page, '/coin/withdraw');
    await withdraw(page, '100000');
    await expect(page.getByText('Your request may have gone through')).toBeVisible();
    await button(page, 'Close').click();

    await expect(amount(page)).toHaveValue('100000');
    // The amount is still there and can be confirmed again, but this time the check finds the
    // quota used up, so no second request goes out.
    await button(page, 'Withdraw Now').click();
    await button(page, 'Confirm').click();
    await expect(page.getByText('Withdrawal Quota Used Up')).toBeVisible();
    await button(page, 'Okay').click();
    await expect(button(page, /^Withdraw.*-Rp100.000/).first()).toBeVisible();
    expect(sent(server, '/coin/withdraw')).toHaveLength(1);
  });

  test('no second withdrawal begins while the first is on its way', async ({ page, server }) => {
    // The withdrawal stays on its way until `release` is called, however long the steps between
    // take.
    const release = await holdRequest(page, '/coin/withdraw');
    await withdraw(page, '123000');
    await button(page, 'Back').click();
    await followLink(page, 'WithDrawPage');
    await amount(page).fill('100000');
    // The amount itself is valid; it is the pending withdrawal that blocks the button.
    await expect(button(page, 'Withdraw Now')).toBeDisabled();
    await button(page, 'Back').click();
    const checks = () => server.requests.filter(({ path }) => path.endsWith('/withdraw_check'));
    // Counted just before the press, since earlier steps have sent checks of their own.
    const before = checks().length;
    await button(page, /Available Balance/).click();
    // That nothing is sent can't be awaited, so the test allows some time for it.
    await page.waitForTimeout(300);
    expect(checks()).toHaveLength(before);

    await release();
    await expect(page.getByText('Withdrawal Quota Used Up')).toBeVisible();
    await button(page, 'Okay').click();
    await expect(button(page, /^Withdraw.*-Rp123.000/)).toBeVisible();
    expect(sent(server, '/coin/withdraw')).toHaveLength(1);
  });

  test('points stand between thousands, and an incomplete group counts for nothing', async ({ page, server }) => {
    // The group after the point has two digits, so the amount is incomplete. One more zero makes
    // it 100.000, which is a hundred thousand rupiah and is sent as 100,000.
    await amount(page).pressSequentially('100.00');
    await expect(button(page, 'Withdraw Now')).toBeDisabled();
    await amount(page).pressSequentially('0');
    await button(page, 'Withdraw Now').click();
    await expect(page.getByRole('dialog')).toContainText('Rp100.000');
    await button(page, 'Confirm').click();
    await page.getByText('Under Verification').waitFor();
    expect(sent(server, '/coin/withdraw')[0]?.body).toMatchObject({ coinCount: 100_000 });
  });

  test('whoever leaves before the answer learns of it, and finds the withdrawal in the ledger', async ({
    page,
    server,
  }) => {
    // Long enough to go back before the answer, which then has to be shown on another page.
    server.rules.push({ path: '/coin/withdraw', delay: 600 });
    await withdraw(page, '123000');
    await button(page, 'Back').click();
    await expect(page.getByText('Under Verification')).toBeVisible();
    await expect(button(page, /^Withdraw.*-Rp123.000/)).toBeVisible();
  });

  for (const request of ['withdraw_check', 'withdraw'])
    test(`a session that ends with the ${request} loses nothing that was typed`, async ({ page, server }) => {
      // Ends the session while the request is held by the route, then lets it go on, so that the
      // server receives it with a token that is no longer valid.
      const end = (route: Route) => {
        server.creator.token = 'another'; // not earlier: the page's other requests would notice it
        return route.continue();
      };
      // The word boundary tells the two requests apart: `withdraw\b` doesn't match withdraw_check,
      // because an underscore counts as part of the word. With `times: 1` the attempt after the
      // new sign-in passes untouched.
      await page.route(new RegExp(`/coin/${request}\\b`), end, { times: 1 });
      await withdraw(page, '100000');
      await signInAs(page, server.creator.profile.name);

      await expect(amount(page)).toHaveValue('100000');
      await button(page, 'Withdraw Now').click();
      await button(page, 'Confirm').click();
      await expect(page.getByText('Under Verification')).toBeVisible();
      await page.goBack();
      await expect(button(page, /^Withdraw.*-Rp100.000/).first()).toBeVisible();
      // Looks at the ledger and not at the requests, as the refused attempt may be among those.
      // The sum is negative because the money leaves.
      expect(server.creator.ledger.withdrawals.filter(({ amount }) => amount === -100_000)).toHaveLength(1);
    });

  test('a withdrawal without an answer is told, though the user has left', async ({ page, server }) => {
    server.rules.push({ path: '/coin/withdraw', delay: 800, status: 500 });
    await withdraw(page, '100000');
    await page.goBack();
    await expect(page.getByText('Your request may have gone through')).toBeVisible();
    // The message has to do without a dialog, which would get in the way of whatever the user is
    // doing now.
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  test('nothing goes to an account that is being changed', async ({ page, server }) => {
    // The delay has to outlast the steps down to the disabled button, which shows the state before
    // the answer.
    server.rules.push({ path: '/account/update', delay: 1500 });
    await amount(page).fill('100000');
    // The first click leads to the kinds of account, the second to the form; the two steps back
    // below undo them.
    await button(page, /Bank Transfer/).click();
    await button(page, /Bank Transfer/).click();
    await page.getByLabel('Bank Account Number').fill('0099887766');
    await button(page, 'Save').click();
    await page.goBack();
    await page.goBack();
    await expect(button(page, 'Withdraw Now')).toBeDisabled();
    await expect(page.getByText('Bank Transfer(******7766)')).toBeVisible();
    // The button follows the new number: money can be sent once the change is confirmed.
    await expect(button(page, 'Withdraw Now')).toBeEnabled();
  });

  test('the account is the one that was saved last, though the first answer comes late', async ({ page, server }) => {
    // `before` is the number that the form should show on opening, which tells what the page takes
    // for the current account.
    const save = async (before: RegExp, number: string) => {
      await button(page, /Bank Transfer/).click();
      await expect(page.getByLabel('Bank Account Number')).toHaveValue(before);
      await page.getByLabel('Bank Account Number').fill(number);
      await button(page, 'Save').click();
    };
    const release = await holdRequest(page, '/account/update');
    // The first time, the kinds of account have to be opened before the form. Later a single step
    // back leads to them, so `save` clicks just once.
    await button(page, /Bank Transfer/).click();
    await save(/1234$/, '0099887766');
    await page.goBack();
    await page.waitForTimeout(1000); // sooner it would be a double tap
    // The form already shows the number that was saved first, though its request is still held.
    await save(/0099887766/, '0099887755');
    // Lets the older request go after the newer one has been sent; its answer must not bring back
    // 7766.
    await release();
    await expect(page.getByText('Bank Transfer(******7755)')).toBeVisible();
    expect(server.creator.account).toMatchObject({ accountNumber: '0099887755' });
  });

  test('an account keeps its bank when its number changes, and becomes an e-wallet', async ({ page, server }) => {
    // Kept for comparison: the changes below have to alter this account, not create another.
    const { id } = server.creator.account ?? {};
    const refusal = { code: 500, msg: 'Kenari is closed until noon' };
    server.rules.push({ path: '/account/update', nth: 1, ...refusal });
    await button(page, /Bank Transfer/).click();
    await button(page, /Bank Transfer/).click();
    await page.getByLabel('Bank Account Number').fill('0099887766');
    await button(page, 'Save').click();
    await expect(page.getByText(refusal.msg)).toBeVisible();
    // The form has outlasted the refusal, so saving again without typing sends the same number,
    // and the rule is used up.
    await button(page, 'Save').click();
    await expect(page.getByText('Bank Transfer(******7766)')).toBeVisible();
    // Only the number was entered, so the name of the bank has to come from the existing account.
    expect(server.creator.account).toMatchObject({ id, bankName: 'Kenari', accountNumber: '0099887766' });

    await button(page, /Bank Transfer/).click();
    await button(page, /E-wallet/).click();
    await page.getByLabel('Name', { exact: true }).fill('Lis');
    await button(page, /^E-wallet Name/).click();
    await page.getByText('Celengan').click();
    await page.getByLabel('Phone Number').fill('7123');
    await button(page, 'Save').click();
    // Four digits are too few; the form stays open so that the number can be corrected.
    await expect(page.getByText('Invalid phone number')).toBeVisible();
    await page.getByLabel('Phone Number').fill('081234567890');
    await button(page, 'Save').click();
    await expect(page.getByText('E-wallet(********7890)')).toBeVisible();
    await amount(page).fill('100000');
    await button(page, 'Withdraw Now').click();
    await expect(page.getByText('Withdraw to Account Celengan')).toBeVisible();
    // The kind has changed from bank transfer to e-wallet under the same id.
    expect(server.creator.account).toMatchObject({ id, type: 2 });
  });
});

test.describe('an account', () => {
  test.use({ startLink: '/?pageName=MyIncomePage' });

  test('stays the only one, though nobody knows whether the first attempt has arrived', async ({ page, server }) => {
    await loseAnswer(page, '/account/save');
    // This request would tell whether the account has been created. As it fails, the page can't
    // know, and says so.
    server.rules.push({ path: '/account/list', nth: 3, status: 500 }); // after the lost answer
    await button(page, /Available Balance/).click();
    await button(page, 'Add New Account').click();
    await button(page, /Bank Transfer/).click();
    await page.getByLabel('Name', { exact: true }).fill('Sinta');
    await button(page, /^Bank Name/).click();
    await page.getByText('Merapi').first().click();
    await button(page, 'Select').click();
    await page.getByLabel('Bank Account Number').fill('0012345678');
    await button(page, 'Save').click();
    await expect(page.getByText('Your request may have gone through')).toBeVisible();
    // Another number makes the second attempt distinguishable: the account must end up with 5679,
    // whether or not the first one arrived.
    await page.getByLabel('Bank Account Number').fill('0012345679');
    await button(page, 'Save').click();
    await expect(page.getByText('Bank Transfer(******5679)')).toBeVisible();
    expect(server.creator.account).toMatchObject({ bankName: 'Merapi', accountNumber: '0012345679' });
  });

  test('is not missed while nobody knows whether there is one', async ({ page, server }) => {
    // A failed list says neither that there is an account nor that there is none, so the page
    // offers to try again and not to add one.
    server.rules.push({ path: '/account/list', nth: 1, status: 500 });
    await button(page, /Available Balance/).click();
    await amount(page).fill('100000');
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(button(page, 'Add New Account')).toBeHidden();
    await expect(button(page, 'Withdraw Now')).toBeDisabled();
    await button(page, 'Try again').click();
    // Now the server has answered that there is no account, and adding one makes sense. The amount
    // typed before has to survive the new attempt.
    await expect(button(page, 'Add New Account')).toBeVisible();
    await expect(amount(page)).toHaveValue('100000');
  });
});
