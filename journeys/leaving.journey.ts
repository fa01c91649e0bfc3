/*
 * Checks what a member is told after asking to leave a team when the answer is lost, comes late or
 * is a refusal. Each test starts on the Profile tab and makes its request through askToLeave, so
 * the trouble has to be arranged before that call, either as a route on the page or as a rule on
 * the server.
 */
import type { Page } from '@playwright/test';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

const SENT = 'Your request to leave has been sent';
const CALL = '/team/unbind_apply';

/** On the profile: asks the leader to let the user go, with a second press on the button that does it. */
async function askToLeave(page: Page) {
  const sheet = page.getByRole('dialog');
  await page.getByText('View Details').click();
  await sheet.getByText('Leave Team').click();
  // Pressing twice tempts the page into two requests; the first test counts what arrived.
  await sheet.getByRole('button', { name: 'Agree' }).dblclick();
}

const requests = (sent: { path: string }[]) => sent.filter(({ path }) => path.endsWith(CALL));

test.beforeEach(({ page }) => page.getByRole('tab', { name: 'Profile' }).click());

test('a member who asks to leave knows it, though the answer is lost', async ({ page, server }) => {
  await loseAnswer(page, CALL);
  await askToLeave(page);
  await page.getByRole('dialog').getByText(SENT).waitFor();
  await page.getByRole('button', { name: 'Okay' }).click();
  await page.getByText('View Details').click();
  await expect(page.getByText('Leave Request Pending')).toBeVisible();
  // The server did get the request whose answer was lost, so a count of 1 shows that neither the
  // second press nor a retry sent another.
  expect(requests(server.requests)).toHaveLength(1);
});

test('a member who has gone on learns that the leader was asked', async ({ page }) => {
  const release = await holdRequest(page, CALL);
  await askToLeave(page);
  await page.getByText('Loading').waitFor();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
  release();
  await expect(page.getByText(SENT)).toBeVisible();
  // The news has to reach the member on the home tab without a dialog.
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a member who has only just joined stays', async ({ page, server }) => {
  server.rules.push({ path: CALL, code: 110502 });
  await askToLeave(page);
  await expect(page.getByText('you have just joined less than 3 days ago')).toBeVisible();
});

test('a member whose session has ended signs in and asks again', async ({ page, server }) => {
  server.rules.push({ path: CALL, code: 501 });
  await askToLeave(page);
  await page.getByText('Log in with TikTok account').waitFor();
  await expect(page.getByText('Failed to send the leave request')).toBeHidden();
  // Emptied before the second attempt, which would otherwise meet code 501 again.
  server.rules.length = 0;
  await signInAs(page, server.creator.profile.name);
  await askToLeave(page);
  await expect(page.getByText(SENT)).toBeVisible();
});
