/*
 * Plays the settings: language, country, WhatsApp number, signing out and deleting the account.
 * Several journeys let an answer fail, get lost or come late, and check that it neither goes
 * unnoticed nor brings back a user who has left. Where it matters, they also read the browser's
 * storage or the server's profile, since a page can look right while old data remains.
 */
import { followLink } from './followLink';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

test.use({ startLink: '/?pageName=SettingPage' });

test('speaks another language at once, and after a restart', async ({ page, server }) => {
  await page.getByRole('button', { name: 'Language' }).click();
  await page.getByRole('radio', { name: 'Bahasa Indonesia' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('tab', { name: 'Komisi' })).toBeVisible();

  // Loads the whole app again, so the language has to come from what was stored, not from the
  // memory of the page.
  await page.goto(server.hosts.app);
  await expect(page.getByRole('tab', { name: 'Komisi' })).toBeVisible();
});

test('another country begins with signing in there', async ({ page }) => {
  await page.getByRole('button', { name: 'Country' }).click();
  await page.getByRole('radio', { name: 'ภาษาไทย' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByText('You are about to switch countries').waitFor();
  // The question about switching lies over the first choice, which keeps its own Confirm button;
  // last takes the one on top. The same holds for the languages below.
  await page.getByRole('button', { name: 'Confirm' }).last().click();
  await page.getByRole('radio', { name: 'English' }).click();
  await page.getByRole('button', { name: 'Confirm' }).last().click();

  await expect(page.getByRole('button', { name: 'Select Country ภาษาไทย' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('tab', { name: 'Commission' }).click();
  await expect(page.getByText('Log in with TikTok account')).toBeVisible();
  // The session belongs to the old country, so no token may be left once the country has changed.
  expect(await page.evaluate(() => localStorage.getItem('token'))).toBeNull();
});

test('who changes the country and leaves its languages can change back', async ({ page }) => {
  const confirm = page.getByRole('button', { name: 'Confirm' });
  // Works for both directions, because a locator is looked up anew at each use: confirm finds the
  // button of the choice first, and its last match is then the one in the question.
  const move = async (country: string) => {
    await page.getByRole('radio', { name: country }).click();
    await confirm.click();
    await page.getByText('You are about to switch countries').waitFor();
    await confirm.last().click();
  };
  await page.getByRole('button', { name: 'Country' }).click();
  await move('ภาษาไทย');
  await page.getByRole('radio', { name: 'English' }).waitFor();
  // Steps back from the languages to the countries after the change to Thailand, but before a
  // language is chosen. The way back to Indonesia has to be open from this state as well.
  await page.goBack();
  await move('Indonesia');
  await page.getByRole('radio', { name: 'English' }).click();
  await confirm.last().click();
  await expect(page.getByRole('button', { name: 'Select Country Indonesia' })).toBeVisible();
});

test('a WhatsApp number is saved as it is typed', async ({ page, server }) => {
  await page.getByRole('button', { name: 'My WhatsApp' }).click();
  const number = page.getByLabel('WhatsApp number');
  await number.fill('812');
  await expect(page.getByText('Invalid phone number')).toBeVisible();
  await number.fill('081255501234');
  await page.getByRole('button', { name: 'Save' }).click();

  // The page shows the number with the country code in place of the leading zero: 081255501234
  // becomes +6281255501234. The server keeps it with the zero, as typed.
  await expect(page.getByText('+6281255501234')).toBeVisible();
  expect(server.creator.profile.whatsApp).toBe('081255501234');
});

test('a WhatsApp number that is not saved is told, though the user has left the form', async ({ page, server }) => {
  // The delay of 800 leaves time to go back before the failure arrives, so the message has to
  // appear outside the form.
  server.rules.push({ path: '/update_whats_app', delay: 800, code: 500 });
  await page.getByRole('button', { name: 'My WhatsApp' }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await page.goBack();
  await expect(page.getByText('Failed to update WhatsApp/LINE')).toBeVisible();
});

test('signing out leaves nothing of the user, though an answer about them is under way', async ({ page, server }) => {
  server.rules.push({ path: '/user/info', delay: 1000 });
  // Starts listening before the taps, since an answer that came earlier would be missed. It is
  // awaited only after the sign-out.
  const answer = page.waitForResponse(/user\/info/);
  await page.getByRole('button', { name: 'My WhatsApp' }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Log Out of Vantaro').click();
  await page.getByText('Logout', { exact: true }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  // Only now has the late answer about the old user arrived; checked any earlier, the storage
  // would be empty in any case.
  await answer;
  await page.getByRole('tab', { name: 'Commission' }).click();
  await expect(page.getByText('Log in with TikTok account')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('user_info'))).toBe('{}');
});

test.describe('deleting the account', () => {
  test.use({ startLink: '/?pageName=LogoutPage' });

  test.beforeEach(async ({ page }) => {
    // Both steps come before each test, which therefore starts at the last question and has only
    // to confirm.
    await page.getByRole('checkbox').click();
    await page.getByText('Request Account Deletion').click();
  });

  test('is refused while orders are open, and leads to them', async ({ page }) => {
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByText('your account still has unfinished orders')).toBeVisible();
    await page.getByText('See Now').click();
    await expect(page.getByText('Request Account Deletion')).toBeHidden();
  });

  test('ends the session, though the answer is lost', async ({ page, server }) => {
    // Empties the ledger, which otherwise holds the unfinished orders that make the server refuse
    // the deletion.
    server.creator.ledger.entries = [];
    await loseAnswer(page, '/destroy');
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByText('Account successfully deleted')).toBeVisible();
    await expect(page.getByText('Log in with TikTok account')).toBeVisible();
    expect(await page.evaluate(() => localStorage.getItem('token'))).toBeNull();
  });

  test('does nothing to who has signed in before the answer', async ({ page, server }) => {
    server.creator.ledger.entries = [];
    // Has to outlast the whole sign-in of the other user, so that the answer to the deletion meets
    // a session it does not belong to.
    server.rules.push({ path: '/destroy', delay: 4000 });
    const answer = page.waitForResponse((response) => response.url().endsWith('/destroy'));
    await page.getByRole('button', { name: 'Confirm' }).click();
    await followLink(page, 'login');
    await signInAs(page, 'Dapur Oma Lis');
    // The response is there once its headers are; finished also waits for the body, after which
    // the page can act on it.
    await (await answer).finished();
    await page.getByRole('tab', { name: 'Profile' }).click();
    await expect(page.getByText('Dapur Oma Lis').first()).toBeVisible();
  });
});
