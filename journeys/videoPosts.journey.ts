/*
 * Plays the video of a tip and checks what follows when it ends, fails or is scrolled past. The
 * slider named Position serves as the clock: its value shows that the video runs, and a click near
 * its right edge replaces most of the eleven seconds. What the server learns is read from the
 * requests to /finish-play, and what it pays from the coin balance.
 */
import type { Page } from '@playwright/test';
import type { Control } from '../server/Control';
import { expect, test } from './journey';
import { signInAs } from './signInAs';

/** A post with a video of eleven seconds, opened from the tips. */
const POST = '/?pageName=CommunityDetailPage&id=6&taskId=2';

test.use({ startLink: POST });

const position = (page: Page) => page.getByRole('slider', { name: 'Position' });

/** A video that plays, and isn't near its end yet: whoever looks now and then may miss any single second. */
const PLAYS = /^[1-8]$/;

const plays = ({ requests }: Control) => requests.filter(({ path }) => path.endsWith('/finish-play'));

/** Nearly to the end: the rest is played. */
async function seekToEnd(page: Page) {
  // The length has to be known before a place on the slider can mean a time.
  await expect(position(page)).toHaveAttribute('aria-valuemax', '11');
  const { width, height } = (await position(page).boundingBox()) ?? { width: 0, height: 0 };
  // On a slider 300 pixels wide the click lands at 294, which is about 10.8 of 11 seconds.
  await position(page).click({ position: { x: width - 6, y: height / 2 } });
}

test('whoever watches a tip to its end gets its coins, once', async ({ page, server }) => {
  const before = server.creator.ledger.balance('coins');
  for (const _ of ['first round', 'second round']) {
    await seekToEnd(page);
    await expect(position(page)).toHaveAttribute('aria-valuenow', PLAYS); // it has begun anew
    // The lengths of the lists are compared too, so a second report in the second round would fail
    // here.
    expect(plays(server)).toMatchObject([{ query: { sourceId: '6', taskId: '2' } }]);
  }
  expect(server.creator.ledger.balance('coins')).toBe(before + 5);
});

test('the video stays in sight above the comments, which it never waits for', async ({ page, server }) => {
  server.rules.push({ path: '/api/comments', status: 500 });
  await page.goto(server.hosts.app + POST);
  await expect(position(page)).toHaveAttribute('aria-valuenow', PLAYS);

  // Takes away the rule for the comments, so that trying again succeeds.
  server.rules.pop();
  await page.getByText('Try again').click();
  await page.getByRole('button', { name: 'Comment 4' }).click();
  await expect(page.getByText('Kelas berikutnya kapan?')).toBeInViewport();
  await page.getByRole('button', { name: 'Pause' }).click();
  await expect(page.getByRole('button', { name: 'Play' })).toBeInViewport({ ratio: 0.8 });
});

test.describe('for guests', () => {
  test.use({ role: 'nobody' });

  test('the end of a video is an invitation to sign in, which then brings the coins', async ({ page, server }) => {
    await seekToEnd(page);
    await page.getByText('Log in now').click();
    await signInAs(page, 'Sinta Maharani');
    await page.getByRole('button', { name: 'Play' }).click();
    await expect.poll(() => plays(server)).toHaveLength(1);
  });

  test('a video that is gone closes its own page, and no other', async ({ page, server }) => {
    // The delay leaves time to press Like, which puts the sign-in above the post before the video
    // fails.
    server.rules.push({ path: '/three-tips.mp4', status: 404, delay: 1500 });
    // Created before the page is opened, so that the response can't be missed.
    const failure = page.waitForResponse(/three-tips\.mp4/);
    await page.goto(server.hosts.app + POST);
    await page.getByRole('button', { name: 'Like' }).click();
    await failure;
    await page.getByRole('button', { name: 'Close' }).click(); // the sign-in
    await expect(page.getByText('Video Upload Failed')).toBeVisible();
    await expect(page.getByText('Marketplace Products')).toBeVisible();
  });
});
