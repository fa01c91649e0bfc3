/*
 * Walks through the sign-up for a campaign, from the account check to the registration, with the
 * places where it stops short. The tests share one role and campaign 13 until the last group
 * changes the country and the campaign. Outcomes are prepared through the creator's data, a rule
 * or a lost answer before the tap that depends on them.
 */
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';

/**
 * Returns an object to be spread into test.use beside a role or a country. For 13 the link is
 * /?pageName=DetailCampaignPage&id=13.
 */
const open = (id: number) => ({ startLink: `/?pageName=DetailCampaignPage&id=${id}` });
const FOR_ALL_LEVELS = 13;
const TARGETED = 11;

test.use({ role: 'marbel', ...open(FOR_ALL_LEVELS) });

test('signs up once, though the button is tapped twice, as soon as the products may be promoted', async ({
  page,
  server,
}) => {
  // Keeps the first request open while the second tap arrives. With an instant answer the button
  // could be gone by then, and the double tap would prove little.
  server.rules.push({ path: '/task/apply', delay: 150 });
  await page.getByText('View Data to Register').click();
  await expect(page.getByText('Not yet applied for affiliation')).toBeVisible();
  await page.getByRole('button', { name: 'Apply for Affiliation' }).click();
  await page.getByText('View My Data').click();
  await page.getByRole('button', { name: 'Register Now' }).dblclick();

  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByText('Account Qualification is Under Review')).toBeVisible();
  expect(server.requests.filter(({ path }) => path.endsWith('/task/apply'))).toHaveLength(1);
});

test('whoever waits for TikTok and leaves finds nothing over the next page', async ({ page, server }) => {
  server.creator.isCreator = false;
  await page.getByText('View Data to Register').click();
  await expect(page.getByText('Under verification')).toBeVisible();
  await page.goBack();
  // The checks below pass at once on an empty page, so without this wait an answer still on its
  // way would go unnoticed.
  await page.waitForTimeout(2500); // the second answer would have come
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('finds out how to open the creator marketplace', async ({ page, server }) => {
  server.creator.isCreator = false;
  await page.getByText('View Data to Register').click();
  await page.getByText('See How to Activate It').click();
  await expect(page.getByText('View Data to Register')).toBeHidden();
});

test('an account that falls short leads to its check', async ({ page, server }) => {
  // Few enough followers for the check to fail, which brings up Improve My Data in place of a way
  // to register.
  server.creator.followers = 300;
  await page.getByText('View Data to Register').click();
  await page.getByText('Improve My Data').click();
  await expect(page.getByText('View Data to Register')).toBeHidden();
});

test('a registration that is closed stays closed', async ({ page, server }) => {
  // The refusal comes with the answer to the account check, so the page still offers the first tap
  // and has to disable its button afterwards.
  server.rules.push({ path: '/check_account', code: 664 });
  await page.getByText('View Data to Register').click();
  await expect(page.getByText('Campaign has ended')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Registration Closed' })).toBeDisabled();
});

test.describe('to a targeted campaign', () => {
  test.use({ country: 'TH', ...open(TARGETED) });

  test('a sign-up without an answer has arrived, and is told so', async ({ page }) => {
    // One tap leads to the sign-up here, with no affiliation step between, so the loss has to be
    // arranged before it.
    await loseAnswer(page, '/task/apply');
    await page.getByText('View Data to Register').click();
    await expect(page.getByText('Registration successful!')).toBeVisible();
  });
});
