/*
 * Plays the whole climb in one test, once for each of two countries: a shared link, three products
 * for the showcase, orders, the withdrawal and the prize in the wallet. The page acts for the
 * invited creator, while the inviter, the friend, the buyers and the passing of time are played
 * directly on the server's world. Their moves have to fall between the right steps of the page,
 * since later steps build on them.
 */
import type { Level } from '../server/world/levels';
import type { MarketEntry } from '../server/world/market';
import type { Person } from '../server/world/Person';
import { expect, test } from './journey';

for (const { country, prize } of [
  { country: 'ID', prize: 'Rp100.000' },
  { country: 'TH', prize: '฿250' },
] as const)
  test.describe(`in ${country}`, () => {
    test.use({ role: 'newcomer', country });

    test('an invited creator climbs from a shared link to the prize in the wallet', async ({ page, server }) => {
      // Triples the time limit, as this one test goes through many pages.
      test.slow();
      const { creator, hosts, world } = server;
      const button = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
      const closeSheet = () => page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
      // Two people without a role who have not started a climb yet, so that nothing from earlier
      // play gets into this one. The cast only quiets the compiler: the world has to hold at least
      // two of them.
      const [inviter, friend] = world.people.filter(({ role, climb }) => !role && !climb.rooms.length) as [
        Person,
        Person,
      ];
      const [level, product] = [world.levels[0] as Level, world.market[0] as MarketEntry];
      const { token } = inviter.climb.play(level);

      await page.goto(`${hosts.admin}/app/affiliate?code=${inviter.profile.account}&token=${token}`);
      await page.getByText('Join in Vantaro').click();
      await button(/Next/).first().click();
      await expect(page.getByRole('dialog')).toContainText(`${inviter.profile.tiktok} Has accelerated the progress`);
      await closeSheet();

      await button(/^Fill the AI showcase/).click();
      for (const place of [0, 1, 2]) {
        await button(/^Add$/).nth(place).click();
        await button('Open TikTok').click();
        await button('Close').click();
        // Waiting for the count, 1, 2 and then 3, makes sure that a product has arrived before the
        // next one is added.
        await expect(page.getByLabel('Under verification')).toHaveCount(place + 1);
      }
      creator.moveOn();
      friend.climb.play(level, creator);
      const orders = [creator, friend].map((person) => person.sell(product, 1000));
      await button('Back').click();
      await button('Completed after').click();
      await expect(page.getByText('Your AI store is complete')).toBeVisible();
      await closeSheet();
      await button('Withdraw').click();
      await expect(page.getByText('Gift withdrawal request has been sent')).toBeVisible();

      // Both orders are settled, the friend's too, before the world moves on; only then does the
      // page look for the received prize.
      for (const order of orders) creator.settle(order);
      creator.moveOn();
      await button('View next campaign').last().click();
      await button(/Prize Received/).click();
      await expect(page.getByText(prize).filter({ visible: true }).first()).toBeVisible();
      await button('Check my balance').click();
      await expect(button(/Event Prize/).first()).toContainText(prize);
    });
  });
