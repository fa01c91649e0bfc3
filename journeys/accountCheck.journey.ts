/*
 * Walks through the check of a creator's account, from the start button to the result and back,
 * with an answer that comes late, one that fails and one that arrives while another page is open.
 * The server's rules are set before the button is pressed, since a request that has already gone
 * out would miss them.
 */
import { followLink } from './followLink';
import { expect, test } from './journey';

test.use({ startLink: '/?pageName=BeginDiagnosisPage' });

test('a creator learns where the account stands, though the server takes its time', async ({ page, server }) => {
  // Only the first question is answered with status 0, so the result can come with the second one
  // at the earliest; hence the two requests counted below.
  server.rules.push({ path: '/check_result', nth: 1, code: 0, data: { updateStatus: 0 } });
  await page.getByRole('button', { name: 'Start account analysis' }).click();
  await expect(page.getByText('Fashion Muslim')).toBeVisible();
  expect(server.requests.filter(({ path }) => path.endsWith('/check_result'))).toHaveLength(2);

  await page.getByRole('button', { name: 'Very good' }).click();
  await expect(page.getByText('(26-50)')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Start account analysis')).toBeVisible();
});

test('a failed check can be tried again, and leads to the creator marketplace', async ({ page, server }) => {
  server.creator.isCreator = false;
  server.rules.push({ path: '/check_result', nth: 1, status: 500 });
  await page.getByRole('button', { name: 'Start account analysis' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'You have not joined' }).click();
  await expect(page.getByText('Account weight')).toBeHidden();
});

test('nothing opens over another page', async ({ page, server }) => {
  server.rules.push({ path: '/check_result', delay: 300 });
  await page.getByRole('button', { name: 'Start account analysis' }).click();
  await page.getByText('Analyzing your TikTok account').waitFor();
  await followLink(page, 'AddrList');
  await expect(page.getByText('Add Address')).toBeVisible();
  await page.waitForTimeout(4000); // as long as a check takes
  // The same line stands before the wait: there it shows that the page has opened, here that the
  // end of the check has not covered it.
  await expect(page.getByText('Add Address')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Fashion Muslim')).toBeVisible();
});
