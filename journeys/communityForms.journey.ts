/*
 * Sends the two forms of the community, the questionnaire and the report on a post, under slow,
 * failing and lost answers. Both must keep what was filled in after a failure, and go out once
 * though the button is pressed twice. Each result is checked on the page and again on the server,
 * in the ledger, the requests or the complaints. Rules have to be pushed before the step that
 * sends the request they are meant for.
 */
import type { Page } from '@playwright/test';
import type { Person } from '../server/world/Person';
import { CoinSource } from '../src/follows/records';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';

test.describe('the questionnaire', () => {
  const send = (page: Page) => page.getByRole('button', { name: 'Send' });
  // Other bookings go through the same ledger, so both the purse and the source are compared. More
  // than one entry means that the questionnaire was paid twice.
  const paymentsTo = ({ ledger }: Person) =>
    ledger.entries.filter(({ purse, source }) => purse === 'coins' && source === CoinSource.questionnaire);

  // Leaves out the question answered with "1 atau 2". The tests that send the form without it show
  // that it may stay open.
  async function answerAll(page: Page) {
    for (const answer of ['Baru mau mulai', 'Mencari ide video', 'Setiap hari'])
      await page.getByRole('radio', { name: answer }).click();
  }

  test.beforeEach(async ({ page }) => {
    await page.getByRole('tab', { name: 'Community' }).click();
    await page.getByText('Bantu kami mengenalmu').click();
  });

  test('is paid once, though "Send" is tapped twice', async ({ page, server }) => {
    // Holds the answer back for 150 ms, so the second tap comes while the first request is still
    // under way.
    server.rules.push({ path: '/survey/submit', delay: 150 });
    await answerAll(page);
    await page.getByRole('radio', { name: '1 atau 2' }).click();
    await send(page).dblclick();
    await expect(page.getByText('coins have been awarded')).toBeVisible();
    await expect(page.getByRole('tab', { name: 'Vantaro Tips' })).toBeVisible();
    // Two guards are checked here. One request means that the page held back the second tap, and
    // one payment that the server has booked once.
    expect(server.requests.filter(({ path }) => path.endsWith('/survey/submit'))).toHaveLength(1);
    expect(paymentsTo(server.creator)).toHaveLength(1);

    await page.getByText('Bantu kami mengenalmu').click();
    // A questionnaire that was sent opens with the answers given and without "Send", so it can be
    // read but not sent again.
    await expect(page.getByText('You have already submitted')).toBeVisible();
    await expect(page.getByRole('radio', { name: '1 atau 2' })).toHaveAttribute('aria-checked', 'true');
    await expect(send(page)).toBeHidden();
  });

  test('that never arrived keeps its answers, and one that did is known to', async ({ page, server }) => {
    await answerAll(page);
    // The first sending fails, and the second follows without answering anew. That works only if
    // the page has kept the three answers.
    server.rules.push({ path: '/survey/submit', nth: 1, status: 500 });
    await send(page).click();
    await expect(page.getByText('may have gone through')).toBeVisible();
    // Set up after the first failure, so that it is the second sending that loses its answer. The
    // page has to find out by itself that this one arrived, and the ledger must still have one
    // payment.
    await loseAnswer(page, '/survey/submit');
    await send(page).click();
    await expect(page.getByText('coins have been awarded')).toBeVisible();
    await expect(page.getByText('Lihat lagi jawabanmu')).toBeVisible(); // the card offers them no longer
    expect(paymentsTo(server.creator)).toHaveLength(1);
  });

  test('shows whoever left it in the middle that their answers have arrived', async ({ page, server }) => {
    // The delay of 1500 ms outlasts going back, the pause and opening the form again, so the form
    // is opened while the first answers are still on their way.
    server.rules.push({ path: '/survey/submit', delay: 1500 });
    await answerAll(page);
    await send(page).click();
    await page.goBack();
    await page.waitForTimeout(300); // or it would be a double tap
    await page.getByText('Bantu kami mengenalmu').click(); // too early for other answers, and too late
    await expect(page.getByText('coins have been awarded')).toBeVisible();
    await expect(page.getByText('You have already submitted')).toBeVisible();
    expect(paymentsTo(server.creator)).toHaveLength(1);
  });
});

test.describe('a report', () => {
  test.use({ startLink: '/?pageName=CommunityDetailPage&id=2' });

  const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm' });

  // Leaves the reason to the caller. The description is typed first, so in the next test it is
  // already there while the reasons have failed to load.
  async function report(page: Page) {
    await page.getByRole('button', { name: 'More' }).click();
    await page.getByText('Report', { exact: true }).click();
    await page.getByLabel('Description').fill('Iklan toko lain');
  }

  test('that failed keeps what was typed, and leads back to the post once it is sent', async ({ page, server }) => {
    // The two rules meet different requests of one form: GET fetches the reasons and fails once,
    // POST sends the report and is refused once.
    server.rules.push({ path: '/complaint', method: 'GET', nth: 1, status: 500 });
    server.rules.push({ path: '/complaint', method: 'POST', nth: 1, code: 1001 });
    await report(page);
    await page.getByRole('button', { name: 'Try again' }).click();
    // Chosen to be replaced. The complaint at the end must have the second reason and nothing of
    // this one.
    await page.getByRole('radio', { name: 'Penipuan' }).click();
    await page.getByRole('radio', { name: 'Spam atau iklan' }).click();
    await confirm(page).click();
    await expect(page.getByText('Failed to submit the report')).toBeVisible();
    // Sends the same entries again after the refusal, and is pressed twice. The list of complaints
    // below must still have a single one.
    await confirm(page).dblclick();
    await expect(page.getByText('Report submitted')).toBeVisible();
    await expect(page.getByRole('button', { name: 'More' })).toBeVisible();
    expect(server.community.complaints).toEqual([
      expect.objectContaining({ reason: 'Spam atau iklan', description: 'Iklan toko lain' }),
    ]);
  });

  test('that is sent late closes no other page', async ({ page, server }) => {
    // After 700 ms the form has long been left with goBack(), and the answer finds the post's page
    // on top.
    server.rules.push({ path: '/complaint', method: 'POST', delay: 700 });
    await report(page);
    await page.getByRole('radio', { name: 'Lainnya' }).click();
    await confirm(page).click();
    await page.goBack();
    await expect(page.getByText('Report submitted')).toBeVisible();
    // Closing a page too many would happen shortly after the message. Without this pause the check
    // below could pass before it does.
    await page.waitForTimeout(500);
    await expect(page.getByRole('button', { name: 'More' })).toBeVisible();
  });
});
