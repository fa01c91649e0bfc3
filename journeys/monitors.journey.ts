/*
 * Takes monitors of product categories through their life: adding, changing, deleting, the order
 * of their products and the limit of ten. What the page shows is compared with
 * `server.creator.monitors`, and in places with the log in `server.requests`. Delayed, held and
 * lost answers are set up before the tap that sends the request, and test what the user sees when
 * answers come late or not at all.
 */
import type { Page } from '@playwright/test';
import type { Monitor } from '../server/world/monitors';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

// The same journey runs for two currencies, as prices are saved differently: 20000 rupiah stay
// 20000, while 150 baht become 15000, a hundred times the typed number.
for (const { country, typed, saved, clause } of [
  { country: 'ID', typed: '20000', saved: 20_000, clause: 'price range ≥ Rp20.000' },
  { country: 'TH', typed: '150', saved: 15_000, clause: 'price range ≥ ฿150' },
] as const)
  test.describe(`monitors in ${country}`, () => {
    test.use({ country, role: 'newcomer' });

    test('are added from the tab and the list, changed and deleted', async ({ page, server }) => {
      const { creator } = server;
      const [bags, backpacks] = server.world.categories.map(({ name }) => name);
      const chooseCategory = async (name = '') => {
        await page.getByRole('button', { name: /^Monitored Categories/ }).click();
        await page.getByRole('radio', { name }).click();
        await page.getByRole('button', { name: 'Okay' }).click();
      };
      // Keeps the first save unanswered for a moment, so that the second click of the double click
      // below falls into it. Still just one monitor may come of it.
      server.rules.push({ path: '/monitor/save', delay: 150 });

      await page.getByRole('tab', { name: 'AI Tool' }).click();
      await page.getByText('Add Monitor').click();
      await expect(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
      await chooseCategory(bags);
      // Six presses raise the range from 1 day to 7, the longest one, where the button is
      // disabled.
      for (let press = 0; press < 6; press++) await page.getByRole('button', { name: 'Time Range +1' }).click();
      await expect(page.getByRole('button', { name: 'Time Range +1' })).toBeDisabled();
      await page.getByRole('button', { name: 'Confirm' }).dblclick();
      await expect(page.getByText('range of 7 days')).toBeVisible();
      expect(creator.monitors).toHaveLength(1);

      // A category can be monitored once
      await page.getByRole('button', { name: 'Add', exact: true }).click();
      await chooseCategory(bags);
      await page.getByRole('button', { name: 'Confirm' }).click();
      await expect(page.getByText('This category is already being monitored')).toBeVisible();
      // The refusal leaves the form open, so another category can be chosen in it without starting
      // again.
      await chooseCategory(backpacks);
      await page.getByRole('button', { name: 'Confirm' }).click();
      await expect(page.getByRole('button', { name: 'Monitor Settings' })).toHaveCount(2);

      // The newest one stands first. A lower price needs no upper one
      await page.getByRole('button', { name: 'Monitor Settings' }).first().click();
      await page.getByRole('switch').click();
      await page.getByLabel('Lowest').fill(typed);
      // 1 is below the lowest price in both countries, so the form has to refuse the pair.
      await page.getByLabel('Highest').fill('1');
      await page.getByRole('button', { name: 'Confirm' }).click();
      await expect(page.getByText('The lowest price must be less than the highest price')).toBeVisible();
      // An empty upper price counts as no limit and is saved as 1e10, in both currencies alike.
      await page.getByLabel('Highest').fill('');
      await page.getByRole('button', { name: 'Confirm' }).click();
      await expect(page.getByText(clause)).toBeVisible();
      // The changed monitor was the first in the list, and it is the first on the server as well.
      expect(creator.monitors[0]).toMatchObject({ saleMinPrice: saved, saleMaxPrice: 1e10 });

      await page.getByRole('button', { name: 'Monitor Settings' }).first().click();
      await page.getByRole('button', { name: 'Delete' }).click();
      await page.getByRole('dialog').getByText('Confirm').click();
      await expect(page.getByRole('button', { name: 'Monitor Settings' })).toHaveCount(1);

      // Back from the list that the form has made way for
      await page.goBack();
      await expect(page.getByRole('tab', { name: 'AI Tool' })).toBeVisible();
    });
  });

test.describe('the products of a monitor', () => {
  test.use({ role: 'wenlo', startLink: '/?pageName=ExplosiveProduct' });

  test('come in each order, page by page, and never in the former one', async ({ page, server }) => {
    // Writes a request as its sort, direction and page: "3 2 1" is the price, dearest first, page
    // 1, and "3 1 1" the price, cheapest first.
    const asked = () =>
      server.requests
        .filter(({ path }) => path.endsWith('/monitor/goods_list'))
        .map(({ query }) => [query.sort, query.sortType, query.page].join(' '));
    const prices = page.getByText(/^Rp[\d.]+$/);
    await page
      .getByRole('button', { name: /Number of Products/ })
      .first()
      .click();
    // The list opens with the dearest first, so this price serves to recognise that order again
    // later.
    const dearest = String(await prices.first().textContent());

    // The answer for the cheapest first is held back for 600 ms, so it arrives after the one for
    // the new products, which was asked for later.
    server.rules.push({ path: '/monitor/goods_list?sort=3&sortType=1', delay: 600 });
    await page.getByRole('tab', { name: 'Price' }).click();
    await page.getByRole('tab', { name: 'New Products' }).click();
    await expect.poll(asked).toEqual(['3 2 1', '3 1 1', '4 2 1']);
    const newest = String(await prices.first().textContent());
    // Waits longer than the 600 ms of the delay. By then the late answer has come, and it must not
    // have replaced the newer list.
    await page.waitForTimeout(800);
    await expect(prices.first()).toHaveText(newest);

    // Coming from another tab, the price starts with the dearest again and does not go on from the
    // direction used last.
    await page.getByRole('tab', { name: 'Price' }).click();
    await expect(prices.first()).toHaveText(dearest);
    // Further pages must keep the order that is chosen now. The wheel is turned until the request
    // for the next page is in the log.
    for (const next of ['3 2 2', '3 2 3']) {
      await expect(async () => {
        await page.mouse.move(200, 500);
        await page.mouse.wheel(0, 4000);
        expect(asked()).toContain(next);
      }).toPass();
    }
  });
});

test.describe('a change of a monitor', () => {
  test.use({ startLink: '/?pageName=ExplosiveProduct' });

  const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm' }).click();
  const settings = (page: Page) => page.getByRole('button', { name: 'Monitor Settings' });

  // Each test starts in the form of the first monitor, with its range shortened from 7 to 6 days
  // but not confirmed yet.
  test.beforeEach(async ({ page }) => {
    await settings(page).first().click();
    await page.getByRole('button', { name: 'Time Range −1' }).click();
  });

  test('is known to be done, though the answer is lost', async ({ page, server }) => {
    // The server gets the change but the page gets no answer, and still the list has to come back
    // as after a success.
    await loseAnswer(page, '/monitor/update');
    await confirm(page);
    await expect(settings(page).first()).toBeVisible();
    await page.waitForTimeout(300); // or it would be a double tap
    await settings(page).first().click();
    await loseAnswer(page, '/monitor/delete');
    await page.getByRole('button', { name: 'Delete' }).click();
    await page.getByRole('dialog').getByText('Confirm').click();
    // Of three monitors one is gone. The count on the server shows that no second one was deleted
    // along with it.
    await expect(settings(page)).toHaveCount(2);
    expect(server.creator.monitors).toHaveLength(2);
  });

  test('shows in the list of whoever has not waited for it', async ({ page }) => {
    // The hold must be in place before "Confirm" is pressed. Calling `answer` later lets the
    // request finish.
    const answer = await holdRequest(page, '/monitor/update');
    const changed = page.getByText('range of 6 days');
    await confirm(page);
    await page.goBack();
    await expect(settings(page).first()).toBeVisible();
    // While the request is held the list shows the old range. The new one may appear only with the
    // answer, and without the user doing anything.
    await expect(changed).toBeHidden();
    answer();
    await expect(page.getByText('Success')).toBeVisible();
    await expect(changed).toBeVisible();
  });

  test('is still in the form after a new sign-in', async ({ page, server }) => {
    // Just the first update is met with this code, which leads to the sign-in. The second one goes
    // through.
    server.rules.push({ path: '/monitor/update', nth: 1, code: 501 });
    await confirm(page);
    await signInAs(page, server.creator.profile.name);
    // Nothing is typed again here, so the 6 days can only come from the form as it was left.
    await confirm(page);
    await expect(page.getByText('range of 6 days')).toBeVisible();
  });
});

test.describe('the eleventh monitor', () => {
  test.use({ startLink: '/?pageName=ExplosiveProduct' });

  test('is refused by the server, and then by the list', async ({ page, server }) => {
    const { creator, world } = server;
    const refusal = page.getByText('maximum of 10 monitors');
    await expect(page.getByRole('button', { name: 'Monitor Settings' })).toHaveCount(3);
    await page.getByRole('button', { name: 'Add', exact: true }).click();
    await page.getByRole('button', { name: /^Monitored Categories/ }).click();
    await page.getByRole('radio').first().click();
    await page.getByRole('button', { name: 'Okay' }).click();

    // Meanwhile others were added on another phone
    const [monitor] = creator.monitors as [Monitor];
    // Makes ten monitors from one, with a category and an id of its own for each. The page still
    // knows of three, so the form stays usable and the refusal has to come from the server.
    creator.monitors = world.categories.slice(0, 10).map(({ id }) => ({ ...monitor, id, typeId: id }));
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(refusal).toBeVisible();
    // The first message must be gone, or the last check would find it instead of a new one.
    await expect(refusal).toBeHidden();

    await page.goBack();
    // Waits until the list no longer shows the three old monitors. From then on "Add" itself is
    // refused, before a form is filled in.
    await expect(page.getByRole('button', { name: 'Monitor Settings' })).not.toHaveCount(3);
    await page.getByRole('button', { name: 'Add', exact: true }).click();
    await expect(refusal).toBeVisible();
  });
});
