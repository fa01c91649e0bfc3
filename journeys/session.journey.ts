/*
 * Plays what happens to the user's place, input and data when a session ends, begins or changes
 * hands. To end a session, a test gives the creator another token on the server, so that the one
 * kept in the browser is no longer accepted. The next request then leads to the sign-in, and the
 * test checks where the user lands afterwards and what is left of the earlier session. Tests for
 * guests start with the role of nobody instead.
 */
import { followLink } from './followLink';
import { expect, test } from './journey';
import { signInAs } from './signInAs';

test.describe('a session that the server has ended', () => {
  test.use({ startLink: '/?pageName=AddrList' });

  test('is begun again where it ended, and nothing is lost that was typed', async ({ page, server }) => {
    await page.getByRole('button', { name: 'Edit' }).first().click();
    await page.getByLabel('Contact Information').fill('Rina W.');
    server.creator.token = 'another';
    await page.getByRole('button', { name: 'Save' }).click();
    await signInAs(page, server.creator.profile.name);

    // The sign-in returns to the form with its text, but the correction itself was not saved, so
    // Save has to be pressed again.
    await expect(page.getByLabel('Contact Information')).toHaveValue('Rina W.');
    await page.getByRole('button', { name: 'Save' }).click();
    await expect(page.getByText('Add Address')).toBeVisible();
    await expect(page.getByText('Rina W.')).toBeVisible();
  });

  test('is begun again before a page opens, which asks anew then', async ({ page, server }) => {
    // Waits for the list before the token changes. Otherwise the list's own request might be the
    // one to meet the ended session, and not the page opened next.
    await expect(page.getByText('Add Address')).toBeVisible();
    server.creator.token = 'another';
    await followLink(page, 'WithDrawPage');
    await signInAs(page, server.creator.profile.name);
    await expect(page.getByText('Add New Account')).toBeVisible();
  });

  test('leaves nothing to see for whoever signs in as nobody', async ({ page, server }) => {
    await page.waitForLoadState('networkidle'); // no request notices the end of the session before the user does
    await page.getByText('Add Address').click();
    server.creator.token = 'another';
    // Leaving the form makes the app notice the ended session. Closing the sign-in then has to
    // lead to the home, not back to the list of addresses.
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });

  test('leaves the start to a guest', async ({ page, server }) => {
    server.creator.token = 'another';
    // Loads the app anew with a token that is no longer accepted. The home has to open without
    // asking for a sign-in, which comes only when the user asks for it.
    await page.goto(server.hosts.app);
    await expect(page.getByText('Get Rp').first()).toBeVisible();
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByText('Press to Register').click();
    await signInAs(page, server.creator.profile.name);
    await expect(page.getByText(server.creator.profile.name).first()).toBeVisible();
  });
});

test('whoever signs out in one tab is signed out in the others', async ({ page, context, server }) => {
  // A page of the same context shares its storage with the first one, as two tabs of one browser
  // do.
  const other = await context.newPage();
  await other.goto(`${server.hosts.app}/?pageName=SettingPage`);
  await other.getByText('Log Out of Vantaro').click();
  await other.getByText('Logout', { exact: true }).click();
  // The sign-out has to be complete in the other tab before the first one is looked at.
  await other.getByRole('tab', { name: 'Home' }).waitFor();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('Press to Register')).toBeVisible();
});

test.describe('a guest who follows a link to what only users see', () => {
  test.use({ role: 'nobody', startLink: '/?pageName=ApplyList' });

  test('signs in first, and sees it then', async ({ page }) => {
    await signInAs(page, 'Sinta Maharani');
    await expect(page.getByText('My Sample')).toBeVisible();
    // Back leads to the home, so the sign-in has left no step of its own in between.
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });
});

test.describe('whoever signs in on a product', () => {
  test.use({ startLink: '/?pageName=GoodDetail&id=10' });

  test('goes on there', async ({ page, server }) => {
    const favourite = page.getByRole('switch', { name: 'Collection' });
    // The switch is usable only after its state has loaded. Changing the token earlier could end
    // the session during that load instead of at the tap.
    await expect(favourite).toBeEnabled();
    server.creator.token = 'another';
    await favourite.click();
    await signInAs(page, server.creator.profile.name);
    // The first tap was spent on the sign-in and changed nothing, so it takes this second one to
    // check the switch. Had the first been carried out as well, the two would cancel out.
    await favourite.click();
    await expect(favourite).toBeChecked();
  });
});

test.describe('a guest who has chosen something', () => {
  test.use({ role: 'nobody', startLink: '/?pageName=SelectionProduct' });

  test('finds it again after the sign-in, also below the page that asked for it', async ({ page }) => {
    const back = page.getByRole('button', { name: 'Back', exact: true });
    const samples = page.getByRole('button', { name: 'Free Samples' });
    await samples.click();
    await page.getByText('Get Rp').filter({ visible: true }).first().click();
    await page.getByRole('switch', { name: 'Collection' }).click();
    await signInAs(page, 'Sinta Maharani');
    await back.click();
    // The chosen tab has to survive the sign-in although its page lay below the product that asked
    // for it.
    await expect(samples).toHaveAttribute('aria-selected', 'true');
    await back.click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });
});

test.describe('who signs in after somebody else', () => {
  test.use({ role: 'dervan' });

  for (const isOpen of [true, false])
    test(`sees nothing of theirs, though that session ${isOpen ? 'is still open' : 'has ended'}`, async ({
      page,
      server,
    }) => {
      await page.getByRole('tab', { name: 'Profile' }).click();
      await expect(page.getByText('My Agent')).toBeVisible();
      if (!isOpen) server.creator.token = 'another';
      // With an open session the sign-in is opened by its own link; with an ended one, a page that
      // needs a user leads there.
      await followLink(page, isOpen ? 'login' : 'AddrList');
      // Leaves this request unanswered for the new user. What was loaded for the one before would
      // then stay on the page, unless the sign-in itself clears it.
      server.rules.push({ path: '/is_info', hang: true });
      await signInAs(page, 'Sinta Maharani');

      await page.getByRole('tab', { name: 'Profile' }).click();
      await expect(page.getByText('Sinta Maharani').first()).toBeVisible();
      await expect(page.getByText('My Agent')).toBeHidden();
      // Searches everything stored, under whatever key, for the name of the previous user.
      expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(server.creator.profile.name);
    });
});

test.describe('in Thailand', () => {
  test.use({ country: 'TH', language: 'th', startLink: '/?pageName=AddrList' });

  test('a creator speaks Thai to servers of their own', async ({ page, server }) => {
    await expect(page.getByText('กรุงเทพมหานคร')).toBeVisible();
    // Adds the path to each origin so that it has the same form as the entries in hosts and can be
    // compared as a whole.
    const asked = server.requests.map(({ origin }) => `${origin}/bg`);
    expect(asked).toContain(server.hosts.th);
    expect(asked).not.toContain(server.hosts.id);
  });
});
