/*
 * Walks through the profile page as a creator, a team leader and a guest would see it, in a
 * browser against a world the test can change. A test first sets the creator's state or pushes
 * rules that make chosen requests fail or hang, then opens the page and checks what is shown.
 * Changes to the server object reach the page with its next request, so the order of change,
 * reload and opening decides what is tested. Two tests also compare the place of the last row
 * before and after the answers arrive.
 */
import type { Page } from '@playwright/test';
import { CoinSource } from '@/follows/records';
import { IncomeRecordType } from '@/wallet/records';
import { PointSource } from '../server/world/Entry';
import { expect, test } from './journey';

/** Comes from the home page, also when the profile is open already. */
const openProfile = async (page: Page) => {
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Profile' }).click();
};

test('a creator sees what they own, and asks to leave their team', async ({ page, server }) => {
  // Clears the ledger first, so each figure below comes from a single booking: 12_345 coins must
  // read 12.345.
  server.creator.ledger.entries = [];
  server.creator.book('coins', CoinSource.newUserGift, 12_345);
  server.creator.book('points', PointSource.gift, 2_345_678);
  server.creator.book('money', IncomeRecordType.prize, 1_234_567);
  await openProfile(page);
  await expect(page.getByRole('button', { name: /^Rp1\.234\.567 ?My Balance/ })).toBeVisible();
  await expect(page.getByText('12.345', { exact: true })).toBeVisible();
  await expect(page.getByText('2.345.678', { exact: true })).toBeVisible();

  // A locator is looked up anew at each use, so this one stands for whichever sheet is open at the
  // time.
  const sheet = page.getByRole('dialog');
  await page.getByText('View Details').click();
  await sheet.getByText('Leave Team').click();
  await sheet.getByRole('button', { name: 'Agree' }).click();
  await sheet.getByRole('button', { name: 'Okay' }).click();
  // The first sheet must be gone before the details are opened again, or the next steps could act
  // on the old one.
  await expect(sheet).toBeHidden();
  await page.getByText('View Details').click();
  await sheet.getByText('Leave Request Pending').click();
  await expect(sheet.getByText('Awaiting Confirmation')).toBeVisible();
});

test('a new level is told, though another page has heard of it first', async ({ page, server }) => {
  await openProfile(page);
  // The grade changes after the profile has loaded, so the balance page is the first to hear of
  // it.
  server.creator.profile.grade = 3;
  await page.getByRole('button', { name: /My Balance/ }).click();
  await expect(page.getByText('Available Balance')).toBeVisible();
  // Storage is no element that Playwright waits for, hence the poll. Going back before the new
  // grade is stored would not test that the profile still tells of it.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('user_info'))).toContain('"grade":3');
  await page.goBack();
  await expect(page.getByRole('dialog').getByText('Promoted to L3')).toBeVisible();
});

test("a leader who can't be loaded can be asked for again", async ({ page, server }) => {
  // Without nth the failure lasts until the rules are emptied below, so asking again can't succeed
  // too early.
  server.rules.push({ path: '/team/upper_user_info', status: 500 });
  await openProfile(page);
  await expect(page.getByText('Failed to load')).toBeVisible();
  server.rules.length = 0;
  await page.getByText('Try again').click();
  await expect(page.getByText('View Details')).toBeVisible();
});

test('the profile turns dark when a creator gets the first member', async ({ page, server }) => {
  const tabs = page.getByRole('tablist').last();
  await openProfile(page);
  await expect(page.getByText('View Details')).toBeVisible();
  await expect(tabs).toHaveCSS('background-color', 'rgb(255, 255, 255)');

  // slice(-1) gives a list with just the last person, so the team grows by one and the page must
  // count 1.
  server.creator.team.add(...server.world.people.slice(-1));
  await openProfile(page);
  await expect(page.getByText('Wenlo: 1')).toBeVisible();
  await expect(tabs).toHaveCSS('background-color', 'rgb(37, 37, 37)');
});

test('who has an agent is never asked for a code, and nothing moves once that is known', async ({ page, server }) => {
  const lastRow = page.getByText('My Campaigns');
  server.creator.leader = undefined;
  server.creator.agent = { sysUserId: 9, sysUserUsername: 'Dewi' };
  // The answer never comes, which keeps the page in the state where it doesn't know about the
  // agent yet. The place of the last row is measured in that state.
  server.rules.push({ path: '/user/is_info', hang: true });
  await page.reload();
  await openProfile(page);
  await expect(page.getByText('View Details')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Enter invitation code' })).toBeHidden();
  const place = await lastRow.boundingBox();

  server.rules.length = 0;
  await page.reload();
  await openProfile(page);
  await expect(page.getByText('Invite Now')).toBeVisible();
  // Compares x, y, width and height, so a row pushed down by the late answer would fail here.
  expect(await lastRow.boundingBox()).toEqual(place);
});

test('a damaged record of the user leaves a way to sign in', async ({ page, server }) => {
  // A lone brace is no valid JSON, so parsing it throws. The failing request below keeps the
  // server from supplying a sound record instead.
  await page.evaluate(() => localStorage.setItem('user_info', '{'));
  server.rules.push({ path: '/user/info', status: 500 });
  await page.reload();
  await openProfile(page);
  await page.getByText('Press to Register').click();
  await expect(page.getByText('Log in with TikTok account')).toBeVisible();
});

test.describe('a team leader in Thailand', () => {
  test.use({ role: 'tollan', country: 'TH' });

  test('finds everything in its place, whatever the server answers', async ({ page, server }) => {
    const lastRow = page.getByText('My Campaigns');
    const news = page.getByText('Lv2').first();
    const parts = ['/message/list', '/team/upper_user_info', '/team/lower_user_list'];
    // The three parts fail together, so the row is measured with none of their contents. It must
    // stay where it is once they are filled.
    server.rules.push(...parts.map((path) => ({ path, status: 500 as const })));
    await openProfile(page);
    await expect(page.getByText('Wenlo: 23')).toBeVisible();
    const place = await lastRow.boundingBox();

    server.rules.length = 0;
    await openProfile(page);
    await expect(news).toBeVisible();
    expect(await lastRow.boundingBox()).toEqual(place);

    await page.getByRole('tab', { name: 'Master' }).click();
    await page.getByText('View Details').click();
    await expect(page.getByRole('dialog').getByText('Team Members')).toBeVisible();
  });
});

test.describe('a guest', () => {
  test.use({ role: 'nobody' });

  test('is led to the sign-in by every figure and row', async ({ page }) => {
    await openProfile(page);
    const ways = ['Press to Register', 'My Balance', 'Coin', 'Sample Points', 'Affiliate Order', 'My Collection'];
    // Each round goes back to the profile, so the next button is pressed from the same starting
    // point.
    for (const way of [...ways, 'Sample Request', 'My Team', 'My Campaigns', 'Notifications', 'Setting']) {
      await page.getByRole('button', { name: way }).click();
      await expect(page.getByText('Log in with TikTok account')).toBeVisible();
      await page.goBack();
    }
  });
});
