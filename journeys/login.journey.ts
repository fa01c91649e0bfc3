/*
 * Checks signing in through TikTok: granted, cancelled, refused, answered with a foreign state,
 * and combined with a choice of country. Tests start on the login page without an account, except
 * for the last group, which starts with an open session. TikTok's own page appears in a frame,
 * where the tests press a name or Cancel. Afterwards they look at the page, at the token in local
 * storage and at the login requests the server has recorded.
 */
import { followLink } from './followLink';
import { expect, test } from './journey';
import { signInAs } from './signInAs';

test.use({ role: 'nobody', startLink: '/?pageName=login' });

test('whoever grants it in TikTok is signed in', async ({ page, server }) => {
  await signInAs(page, 'Sinta Maharani');

  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('token'))).toBe('wenlo-ID');
  const [request] = server.requests.filter(({ path }) => path.endsWith('/login_tiktok_v2'));
  // Further fields in the body are allowed. The verifier is checked only for being a string, as
  // its value isn't known in advance.
  expect(request?.body).toMatchObject({ inviteCode: 'string', source: 'string', codeVerifier: expect.any(String) });
});

test('whoever cancels in TikTok stays on the page', async ({ page, server }) => {
  await page.getByText('Log in with TikTok account').click();
  await page.frameLocator('iframe').getByText('Cancel').click();

  await expect(page.getByText('User cancelled authorization')).toBeVisible();
  // Without a grant there is no code to exchange, so the server mustn't be asked at all.
  expect(server.requests.filter(({ path }) => path.endsWith('/login_tiktok_v2'))).toEqual([]);
});

test('a code that another request asked for signs nobody in', async ({ page, server }) => {
  const answer = page.frameLocator('iframe').getByRole('link', { name: 'Sinta Maharani' });
  // Runs inside the frame and can't use variables of the test. It swaps the value up to the next
  // ampersand, so state=abc&code=1 becomes state=foreign&code=1.
  const forge = (link: HTMLAnchorElement) => {
    link.href = link.href.replace(/state=[^&]*/, 'state=foreign');
  };
  await page.getByText('Log in with TikTok account').click();
  await answer.evaluate(forge);
  await answer.click();
  await page.getByRole('button', { name: 'Back' }).waitFor(); // of TikTok's web page, which is asked next
  // The second way of asking needs the foreign state as well, or the sign-in would simply succeed
  // there.
  await answer.evaluate(forge);
  await answer.click();

  await expect(page.getByText('Login failed')).toBeVisible();
  expect(server.requests.filter(({ path }) => path.endsWith('/login_tiktok_v2'))).toEqual([]);
});

test('a refused sign-in says why', async ({ page, server }) => {
  const reasons = {
    510: 'Login failed, please try again',
    511: 'Sorry, your account has been frozen, login failed.',
    512: 'Your account has been deactivated.',
  };
  // Keys of an object come back as strings, hence the conversion to a number for the rule.
  for (const [code, reason] of Object.entries(reasons)) {
    // A new list on each round, so that the code of the round before can't answer again.
    server.rules = [{ path: '/login_tiktok_v2', code: Number(code) }];
    await signInAs(page, 'Sinta Maharani');
    await expect(page.getByText(reason)).toBeVisible();
  }
});

test('a creator from Thailand chooses the country and its language first', async ({ page, server }) => {
  await page.getByText('Select Country').click();
  await page.getByRole('radio', { name: 'ภาษาไทย' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  // The first confirmation settles the country and leads to the choice of language; the second one
  // settles that.
  await expect(page.getByRole('radio', { name: 'English' })).toBeVisible();
  await page.getByRole('button', { name: 'Confirm' }).click();

  await page.getByText('เข้าสู่ระบบด้วยบัญชี TikTok').click();
  await page.frameLocator('iframe').getByText('พลอยใส').click();
  await expect(page.getByRole('tab', { name: 'หน้าหลัก' })).toBeVisible();
  const [request] = server.requests.filter(({ path }) => path.endsWith('/login_tiktok_v2'));
  // The Thai address is the origin followed by /bg, so /bg is added before comparing. It shows
  // that the login went to the chosen country.
  expect(`${request?.origin}/bg`).toBe(server.hosts.th);
});

test('a Malay phone goes to Thailand once that is confirmed', async ({ page }) => {
  await page.evaluate(() => localStorage.setItem('COUNTRY', 'MY'));
  // The stored country was changed from outside, and reloading makes the page start with it.
  await page.reload();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('Press to Register').click();
  await page.getByText('Select Country').click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('radio', { name: 'ภาษาไทย' })).toBeChecked();
  // Confirming has replaced the stored MY, not just changed what the page shows.
  expect(await page.evaluate(() => localStorage.getItem('COUNTRY'))).toBe('TH');
});

test('who reads something else meanwhile is signed in all the same', async ({ page, server }) => {
  // Keeps the login on its way long enough to open another page meanwhile.
  server.rules.push({ path: '/login_tiktok_v2', delay: 700 });
  await signInAs(page, 'Sinta Maharani');
  await page.getByText('Loading').waitFor();
  await followLink(page, 'AboutPage');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('token'))).toBe('wenlo-ID');
});

test.describe('over an open session', () => {
  test.use({ role: 'wenlo' });

  test('no other country learns the token', async ({ page, server }) => {
    await page.getByText('Select Country').click();
    await page.getByRole('radio', { name: 'ภาษาไทย' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await page.getByRole('button', { name: 'ปิด' }).click();
    await expect(page.getByRole('tab', { name: 'หน้าหลัก' })).toBeVisible();
    const asked = server.requests.filter(({ origin }) => `${origin}/bg` === server.hosts.th);
    await expect.poll(() => asked.length).toBeGreaterThan(0);
    // Compares the tokens that reached the Thai address with the one from the session that was
    // already open.
    expect(asked.map(({ token }) => token)).not.toContain(server.creator.token);
  });
});
