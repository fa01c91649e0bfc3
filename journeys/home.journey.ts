/*
 * Plays the home page in a browser against a server whose behaviour the tests set while it runs. A
 * test puts rules into server.rules, or changes the server's world, then reloads or presses
 * something and looks at what the page makes of the answers. The order matters: a rule has to be
 * in place before the step that sends the request it is meant for. What the phone keeps between
 * starts, in localStorage and on the clipboard, takes part as well, so reloads count as new
 * starts.
 */
import { expect, test } from './journey';

test('the products go on and on, though one page of them fails', async ({ page, server }) => {
  test.slow();
  server.rules.push({ path: '/goods/list?page=50', status: 500 });
  await page.route('**/products/**', (route) => route.abort()); // the pictures would take longest
  // The Set drops repeats but keeps the order of first asking: queries for 1, 2, 50 and again 50
  // give [1, 2, 50].
  const asked = () => {
    const pages = server.requests.filter(({ path }) => path.endsWith('/goods/list')).map(({ query }) => query.page);
    return [...new Set(pages.map(Number))];
  };
  // Each round scrolls and looks again at once. The check is for equality, so a list that ran on
  // past the page given here would never pass.
  const scrollOnTo = (last: number) =>
    expect(async () => {
      await page.mouse.wheel(0, 100_000);
      expect(asked().at(-1)).toBe(last);
    }).toPass({ intervals: [0], timeout: 60_000 });

  // The wheel turns wherever the mouse stands, so it has to be brought over the page's content
  // first.
  await page.getByText('Best Sellers').hover();
  await scrollOnTo(50);
  // With the rule gone before the press, the second request for page 50 gets its products.
  server.rules.length = 0;
  await page.getByText('Try again').click();
  await scrollOnTo(100);
  // Shows that no page was skipped or asked for out of turn. The second request for page 50
  // doesn't show here, as repeats are dropped.
  expect(asked()).toEqual(Array.from({ length: 100 }, (_, index) => index + 1));
});

test('a silent server leaves what is known from last time', async ({ page, server }) => {
  const [campaign, news] = [page.getByText('Sunscreen Gel Ringan'), page.getByText('New Products +')];
  // Both have to be on the page before the server goes silent, or nothing would be known from last
  // time.
  await expect(campaign).toBeVisible();
  await expect(news).toBeVisible();
  server.rules.push({ path: '', hang: true });
  await page.reload();
  await expect(campaign).toBeVisible();
  await expect(news).toBeVisible();
  await page.getByText('Find viral products').click();
  await expect(campaign).toBeHidden();
});

test('what was missing at the first start comes once the user has been elsewhere', async ({ page, server }) => {
  const campaign = page.getByText('Sunscreen Gel Ringan');
  await expect(campaign).toBeVisible();
  server.rules.push({ path: '/task_list_v2', status: 500 });
  // Only this one entry is taken away, so the reload is like a first start for the campaigns
  // alone. The user's id is part of the name.
  const kept = `kept_user_${server.creator.user.userId}_home_open_campaigns_ID`;
  await page.evaluate((name) => localStorage.removeItem(name), kept);
  await page.reload();
  // Products show that the page is drawn. Without this wait the next check could pass on a page
  // that is still blank.
  await expect(page.getByText('sold').first()).toBeVisible();
  await expect(campaign).toBeHidden();
  server.rules = [];
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(campaign).toBeVisible();
});

test('reviewers of a version see nothing of what it earns', async ({ page, server }) => {
  await expect(page.getByText('Get Rp').first()).toBeVisible();
  server.published = '0.9.0';
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Community' })).toBeHidden();
  // Waits for the products, since a count of zero would also be right for an empty page.
  await expect(page.getByText('High Commission').first()).toBeVisible();
  await expect(page.getByText('Get Rp')).toHaveCount(0);
});

test.describe('at the start', () => {
  test.use({ greeted: false, role: 'tollan', country: 'TH' });

  test('one greeting comes at a time', async ({ page, server }) => {
    const reward = page.getByRole('dialog').getByRole('button', { name: 'Activity' });
    await expect(reward).toBeVisible();

    // From now on everything else is due.
    server.world.people.find(({ role }) => role === 'marbel')?.team.add(server.creator);
    Object.assign(server.creator.profile, { grade: 3, currentPct: 60 });
    // All three are due from the first reload on, yet each reload may bring just one, in this
    // order.
    for (const greeting of ['Promoted to L3', 'you are now Tollan Pro', 'A campaign just for you']) {
      await page.reload();
      await expect(page.getByRole('dialog').getByText(greeting)).toBeVisible();
    }
    await page.getByText('See More').click();
    await expect(page.getByRole('dialog')).toBeHidden();
  });
});

test.describe('an invitation on the clipboard', () => {
  test.use({ permissions: ['clipboard-read', 'clipboard-write'], greeted: false });

  const invite = '{"token":"A1B2","code":"v7k2m1"}';

  test('takes a creator to its page', async ({ page, server }) => {
    await page.goto(server.hosts.files); // elsewhere: the open application would take it
    await page.evaluate((text) => navigator.clipboard.writeText(text), invite);
    await page.goto(server.hosts.app);
    await expect(page.getByText('Link expired')).toBeVisible(); // the page knows no such invitation
    // Polled, as the clipboard may change a moment after the message comes up.
    await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('');
  });

  test.describe('at the very first start', () => {
    test.use({ role: 'nobody', guideSeen: false });

    test('waits until the guest has signed in', async ({ page }) => {
      await page.evaluate((text) => navigator.clipboard.writeText(text), invite);
      await page.getByText('Start Now').click();
      await expect(page.getByText('Log in with TikTok account')).toBeVisible();
      // The sign-in is in view by now and the text is still whole, so the start has not used the
      // invitation up.
      expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(invite);
    });
  });
});
