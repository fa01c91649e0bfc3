/*
 * Tries the reward for sales from joining to the prize, and the list of groups to join. The start
 * link opens the reward before each test of the first group, so the tests begin with the page in
 * view and change the server only afterwards. Joining is tried with a double press, a refusal, a
 * lost answer and an ended session. Sales are made directly on the creator, and the page is loaded
 * again to see them.
 */
import type { MarketEntry } from '../server/world/market';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

test.describe('the reward for sales', () => {
  const startLink = '/?pageName=RewardActivePage&id=1';
  test.use({ startLink });

  test('leads from joining over the gap to the prize', async ({ page, server }) => {
    const { creator, world } = server;
    const product = world.market[0] as MarketEntry;
    await page.getByRole('button', { name: 'Join now' }).dblclick();
    await expect(page.getByText('Congratulations, registration successful')).toBeVisible();
    await expect(page.getByText('There is still a difference Rp5.000.000')).toBeVisible();
    // Two presses must give one request, or the creator would apply twice.
    expect(server.requests.filter(({ path }) => path.endsWith('/activity/apply'))).toHaveLength(1);

    await page.getByRole('button', { name: /the estimated GMV/ }).click();
    await page.getByRole('button', { name: /the actual GMV/ }).click();
    await expect(page.getByText(/the estimated GMV/)).toBeHidden();
    await expect(page.getByText(/the actual GMV/)).toBeVisible();

    // A sale counts here once it is settled, so both are done before the page is loaded again and
    // the gap turns into the prize.
    creator.settle(creator.sell(product, 1000));
    await page.goto(server.hosts.app + startLink);
    await expect(page.getByText('Success achieved Rp500.000')).toBeVisible();
  });

  test('tells that joining has failed, or that it has worked without an answer', async ({ page, server }) => {
    const join = page.getByRole('button', { name: 'Join now' });
    server.rules.push({ path: '/activity/apply', code: 999, nth: 1 });
    await join.click();
    await expect(page.getByText('Failed')).toBeVisible();
    // The earlier refusal was for the first request only. This time the answer gets lost, and the
    // page must still find out that joining worked.
    await loseAnswer(page, '/activity/apply');
    await join.click();
    await expect(page.getByText('Congratulations, registration successful')).toBeVisible();
    await expect(page.getByText('There is still a difference')).toBeVisible();
  });

  test('waits for whoever has to sign in', async ({ page, server }) => {
    const join = page.getByRole('button', { name: 'Join now' });
    // Waits until the page has loaded under the old token, so that the press on the button is what
    // meets the ended session.
    await join.waitFor();
    server.creator.token = 'another';
    await join.click();
    await signInAs(page, server.creator.profile.name);
    // Joining is not repeated by itself after the sign-in; the user presses again.
    await join.click();
    await expect(page.getByText('There is still a difference')).toBeVisible();
  });

  test('that is over takes nobody, and an unknown one has nothing to show', async ({ page, server }) => {
    const open = (query: string) => page.goto(`${server.hosts.app}/?pageName=RewardActivePage${query}`);
    await open('&id=2');
    await expect(page.getByText('Hadiah Penjualan')).toBeVisible();
    await expect(page.getByRole('button')).toHaveCount(1); // the way back
    // An unknown id and no id at all must end in the same message.
    for (const query of ['&id=9', '']) {
      await open(query);
      await expect(page.getByText('Content temporarily unavailable')).toBeVisible();
    }
  });
});

test('a creator finds a WhatsApp group, past a page of closed ones', async ({ page, server }) => {
  server.rules.push({ path: '/group_list', status: 500, nth: 1 });
  await page.goto(`${server.hosts.app}/?pageName=JoinGroupPage`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'Join' }).first().click();
  await expect.poll(() => server.phone.opened).toEqual([expect.stringMatching(/^whatsapp:\/\/chat\?code=ID\w+$/)]);
  // The wheel acts on whatever lies under the pointer, so the pointer is first moved over the
  // list.
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 5000);
  await expect(page.getByText('Other', { exact: true })).toBeVisible();
});
