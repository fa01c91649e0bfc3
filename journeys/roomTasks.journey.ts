/*
 * Works through the tasks of a room, each on its own page: products for the showcase, sales, and
 * the group of members. The newest room is opened by a link that names the page and carries the
 * room's id, and progress is read from texts such as 2/3. Between steps the tests change the same
 * room and creator on the server, then load the page again or go back to it. Lost answers check
 * that an action which worked is told as a success and not done twice.
 */
import type { Page } from '@playwright/test';
import { balanceOf } from '@/wallet/balance';
import type { Level } from '../server/world/levels';
import type { MarketEntry } from '../server/world/market';
import type { Room } from '../server/world/Room';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** How much of the task is done, on the page in view. */
const progress = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

/**
 * Lists just what the link needs, so that any server object with these fields fits.
 */
type Server = { hosts: { app: string }; creator: { climb: { rooms: Room[] } } };

/** Starts the application with a link to a page of the newest room. */
const open = (page: Page, { hosts, creator }: Server, name: string) =>
  page.goto(`${hosts.app}/?pageName=${name}&roomId=${creator.climb.rooms[0]?.id}`);

test('the required products get into the showcase, and then the AI has further ones', async ({ page, server }) => {
  const { creator } = server;
  await open(page, server, 'ActivityDetailPage');
  await button(page, /^Fill the AI showcase/).click();
  await expect(progress(page, '2/3')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Continuing to Add Products').click();

  await button(page, 'Add').last().click();
  await button(page, 'Open TikTok').click();
  await button(page, 'Close').click();
  await expect(page.getByLabel('Under verification')).toBeVisible();
  // A product under verification doesn't count yet, so two of three remain done until the world
  // moves on.
  await expect(progress(page, '2/3')).toBeVisible();

  creator.moveOn();
  await page.goBack();
  await button(page, 'Completed after').click();
  await button(page, 'Continue adding products').click(); // the room's own news
  await expect(progress(page, '3/3')).toBeVisible();
  await expect(page.getByText('Add more products to sell more')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Ends in')).toBeVisible();
});

test('the sales of a room, by product and by order', async ({ page, server }) => {
  const { creator, world } = server;
  const order = creator.sell(world.market[0] as MarketEntry, 1000);
  // Settled before the page opens, so that the order can be found under the finished ones.
  creator.settle(order);
  await open(page, server, 'OrderStatisticPage');
  const net = `Rp${order.base.toLocaleString('id')}`;
  await expect(page.getByText(net).first()).toBeVisible();

  await button(page, /^Income/).click();
  await page.getByRole('tab', { name: 'Done' }).click();
  // Stricter than being visible: the product has to lie within the screen, not merely somewhere on
  // the page.
  await expect(page.getByText(order.entry.goods.productName).last()).toBeInViewport();
});

test.describe('after another prize', () => {
  test.use({ role: 'tollan' });

  test('the user learns once that its orders no longer count', async ({ page, server }) => {
    const { creator, world } = server;
    // A new room goes to the front, so the one played before is now at index 1 and gets the prize.
    creator.climb.play(world.levels[2] as Level);
    // The extra millisecond puts the payment after the start of the new room, even if both calls
    // fall into the same one.
    creator.climb.rooms[1]?.pay(500_000, Date.now() + 1);
    await open(page, server, 'OrderStatisticPage');
    await expect(page.getByText('Your earnings in the Rp500.000 Campaign have been completed')).toBeVisible();
    await button(page, 'Understand').click();
    await open(page, server, 'OrderStatisticPage');
    await expect(page.getByText('Product data')).toBeVisible();
    // The news could come with a late answer. Waiting for the network to fall silent keeps the
    // next check from passing too early.
    await page.waitForLoadState('networkidle');
    await expect(page.getByRole('dialog')).toBeHidden();
  });
});

test('the owner invites, reminds and removes members', async ({ page, server }) => {
  const { creator, world, shortened } = server;
  const room = creator.climb.rooms[0] as Room;
  await open(page, server, 'MyAwardTeamPage');
  await button(page, 'Invite creators (1/4)').dblclick();
  // The double press must share once. The list is filled some time after the press, hence the
  // poll.
  await expect.poll(() => server.phone.shared).toHaveLength(1);
  expect(server.phone.shared[0]).toMatch(/bonus prize of Rp100\.000 .* http/);
  expect(shortened).toEqual([expect.stringContaining(`&token=${room.token}&locale=en_ID`)]);

  // Three reminders are allowed. The second loses its answer, yet must count once: the number on
  // the server equals the round each time.
  for (let times = 1; times <= 3; times++) {
    if (times === 2) await loseAnswer(page, '/push_message');
    await expect(button(page, 'Push')).toBeEnabled();
    await button(page, 'Push').click();
    await expect(page.getByText('Reminder sent')).toBeVisible();
    expect(room.members[0]?.reminders).toBe(times);
    // The message has to vanish before the next round, which would otherwise take the old one for
    // its own.
    await expect(page.getByText('Reminder sent')).toBeHidden();
  }
  await expect(button(page, 'Push')).toBeDisabled();

  await button(page, 'Withdraw').click();
  await expect(page.getByRole('dialog')).toContainText(`${room.members[0]?.person.profile.tiktok}`);
  // The removal happens though its answer is lost, so the page must report success and count 0 of
  // 4.
  await loseAnswer(page, '/remove_room_user');
  await page.getByRole('dialog').getByRole('button', { name: 'Withdraw' }).click();
  await expect(page.getByText('Creator removed')).toBeVisible();
  await expect(button(page, 'Invite creators (0/4)')).toBeVisible();

  // Fills the four free places with people who have no role of their own. The full group is then
  // told as news on the first visit and not on the second.
  for (const person of world.people.filter(({ role }) => !role).slice(0, 4)) room.invite(person);
  await open(page, server, 'MyAwardTeamPage');
  await button(page, 'Okay').click();
  await expect(button(page, 'Invite creators (4/4)')).toBeDisabled();
  await open(page, server, 'MyAwardTeamPage');
  await expect(button(page, 'Invite creators (4/4)')).toBeDisabled();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('without an answer a task can be asked for again, and without a room it gives way to the ladder', async ({
  page,
  server,
}) => {
  server.rules.push({ path: '/room_info', status: 500, nth: 1 });
  await open(page, server, 'SmartPalletPage');
  await button(page, 'Try again').click();
  await expect(progress(page, '2/3')).toBeVisible();
  // An answer that succeeds but holds no room differs from the failure above: there is nothing to
  // try again, so the ladder is shown.
  server.rules.push({ path: '/room_info', code: 0, data: null });
  await open(page, server, 'SmartPalletPage');
  await expect(page.getByText('This campaign is not available')).toBeVisible();
  await expect(progress(page, '2/3')).toBeHidden();
});

test.describe('in Thailand', () => {
  test.use({ role: 'marbel', country: 'TH' });

  test('who gives up the group is consoled, and finds the money everywhere', async ({ page, server }) => {
    const { ledger } = server.creator;
    // Taken before giving up, so the check below can demand exactly 2500 more.
    const before = ledger.balance('money');
    await open(page, server, 'MyAwardTeamPage');
    await button(page, 'Give up, claim the prize directly').click();
    await button(page, 'Agree').click();
    await button(page, 'Check my balance').click();
    expect(ledger.balance('money')).toBe(before + 2500);
    // Amounts are kept in hundredths here: the 2500 added above appear on the page as 25.
    const balance = (balanceOf(server.creator.user) / 100).toLocaleString('en');
    // Several places can contain the amount, some on pages that are covered, so the first visible
    // one is taken.
    await expect(page.getByText(balance).filter({ visible: true }).first()).toBeVisible();
    // Names match by part and without regard to case, so without exact any button with "back" in
    // its name would match as well.
    await page.getByRole('button', { name: 'Back', exact: true }).click(); // the group is gone
    await page.getByRole('tab', { name: 'Profile' }).click();
    await expect(page.getByText(balance).filter({ visible: true }).first()).toBeVisible();
  });
});
