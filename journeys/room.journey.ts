/*
 * Plays a campaign room in the browser: its tasks, the prize, giving up, playing again and running
 * out of time. The tests change the creator's rooms and orders in the server's world and then open
 * the room by its link, which loads the page anew and brings the next news. News and offers come
 * as sheets over the page, so many steps must close one before they can reach what lies below.
 * Held, delayed and lost answers show what the page makes of a withdrawal whose outcome it doesn't
 * know yet.
 */
import type { Page } from '@playwright/test';
import type { SampleHosts } from '@/platform/samplePhone';
import type { MarketEntry } from '../server/world/market';
import type { Person } from '../server/world/Person';
import type { Room } from '../server/world/Room';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const closeSheet = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

/**
 * The newest room stands first. The cast hides that a person without rooms would give undefined,
 * so use it for roles that have one.
 */
const newest = ({ climb }: Person) => climb.rooms[0] as Room;

/** Starts the application with a link to a room. */
const open = (page: Page, { hosts }: { hosts: SampleHosts }, { id }: { id: number }) =>
  page.goto(`${hosts.app}/?pageName=ActivityDetailPage&roomId=${id}`);

test('three tasks lead to the prize, and each is told once', async ({ page, server }) => {
  const { creator, world } = server;
  const room = newest(creator);
  await open(page, server, room);
  await button(page, 'Withdraw').click();
  await button(page, 'Fill the display shelves').waitFor();
  await closeSheet(page);

  // Puts the required goods among those being added; moving on below lets them through, and the
  // task is then complete.
  for (const { goods } of room.requiredGoods) creator.climb.adding.add(goods.id);
  creator.moveOn();
  await open(page, server, room);
  await expect(page.getByText('Your AI store is complete')).toBeVisible();
  await closeSheet(page);

  // The order is kept because it is settled only near the end, after the withdrawal has been
  // requested.
  const order = creator.sell(world.market[0] as MarketEntry, 1000);
  const [friend] = room.members;
  friend?.person.sell(world.market[0] as MarketEntry, 1000);
  await open(page, server, room);
  await expect(page.getByText('Target income achieved')).toBeVisible();
  await closeSheet(page);
  // The same link again: the news already told must not return, and the next one takes its place.
  await open(page, server, room);
  await expect(page.getByText('Campaign has ended')).toBeVisible();
  await button(page, 'Okay').click();
  await button(page, 'Withdraw').click();
  await expect(page.getByText('Gift withdrawal request has been sent')).toBeVisible();
  await closeSheet(page);

  creator.settle(order);
  creator.moveOn();
  // Read after settling and moving on, so that it already contains whatever these have booked.
  const balance = creator.ledger.balance('money');
  await open(page, server, room);
  await expect(page.getByText('You have successfully won the prize')).toBeVisible();
  await button(page, 'Check my balance').click();
  await expect(button(page, /Available Balance/)).toContainText(balance.toLocaleString('id'));
});

test.describe('with a group that does not get on', () => {
  test.use({ role: 'marbel' });

  // Leaves each test with the offer open. A test therefore either agrees to it or closes the sheet
  // first.
  test.beforeEach(async ({ page, server }) => {
    await open(page, server, newest(server.creator));
    await button(page, 'Continue with another campaign').click();
    await expect(page.getByRole('dialog')).toContainText('Rp10.000 and agree');
  });

  test('who gives it up is consoled once', async ({ page, server }) => {
    // The first request stays open for 150 ms, so a second press that got through would be counted
    // below.
    server.rules.push({ path: '/immediate_withdraw', delay: 150 });
    await button(page, 'Agree').dblclick();
    await expect(page.getByRole('dialog')).toContainText('Prize worth Rp10.000');
    await closeSheet(page);
    await expect(page.getByText('You have successfully won the prize')).toBeVisible();
    expect(server.requests.filter(({ path }) => path.endsWith('/immediate_withdraw'))).toHaveLength(1);
  });

  test('the platform finds members for it, if the user agrees', async ({ page, server }) => {
    const { creator } = server;
    const matching = page.getByRole('switch', { name: 'Automatic matching', includeHidden: true }); // the news cover it
    await closeSheet(page);
    await matching.click();
    await button(page, 'Agree').click();
    await closeSheet(page); // the next news
    await expect(matching).toHaveAttribute('aria-checked', 'true');
    creator.moveOn();
    // Reads the server's world directly, without waiting; moveOn must have filled the group by the
    // time it returns.
    expect(newest(creator).members).toHaveLength(3);
    await matching.click();
    await button(page, 'Agree').click();
    await closeSheet(page);
    await expect(matching).toHaveAttribute('aria-checked', 'false');
  });

  test('a lost answer is no failure: the room shows what came of it, or else the balance', async ({ page, server }) => {
    // The first attempt is plainly refused and must be told as a failure. The offer stays open, so
    // the second press can try the case of the lost answer.
    server.rules.push({ path: '/immediate_withdraw', code: 500, nth: 1 });
    await button(page, 'Agree').click();
    await expect(page.getByText('Failed to withdraw cashback')).toBeVisible();
    await loseAnswer(page, '/immediate_withdraw');
    await button(page, 'Agree').click();
    await expect(page.getByRole('dialog')).toContainText('Prize worth Rp10.000');
  });

  test('who has left before the answer learns that it worked, and the ladder shows it', async ({ page, server }) => {
    await page.goto(`${server.hosts.app}/?pageName=MissionHallPage`);
    await button(page, /In progress/).click();
    await closeSheet(page); // the next news
    await button(page, /^Build a team/).click();
    await button(page, 'Give up, claim the prize directly').click();
    // Must be in place before the press, so that the withdrawal is still unanswered while the user
    // walks away.
    const release = await holdRequest(page, '/immediate_withdraw');
    await button(page, 'Agree').click();
    // The names only label the three pages to go back through; the values are not used.
    for (const _ of ['the offer', 'the group', 'the room']) await page.goBack();
    await expect(button(page, /In progress/)).toBeVisible();
    release();
    await expect(page.getByText('Prize worth Rp10.000 Has been credited to your balance')).toBeVisible();
    await expect(button(page, /Prize Received/)).toBeVisible();
  });

  test('whose session ends while they give it up can do so after signing in', async ({ page, server }) => {
    // Only the first withdrawal is answered with this code. After the sign-in the user has to walk
    // to the offer again, and that attempt goes through.
    server.rules.push({ path: '/immediate_withdraw', code: 501, nth: 1 });
    await button(page, 'Agree').click();
    await signInAs(page, server.creator.profile.name);
    await closeSheet(page); // the next news
    await button(page, /^Build a team/).click();
    await button(page, 'Give up, claim the prize directly').click();
    await button(page, 'Agree').click();
    await expect(page.getByRole('dialog')).toContainText('Prize worth Rp10.000');
  });
});

test.describe('a lost room', () => {
  test.use({ role: 'tollanPro' });

  test('is played again in its place', async ({ page, server }) => {
    server.rules.push({ path: '/create_room', delay: 150 });
    const { climb } = server.creator;
    await open(page, server, newest(server.creator));
    await button(page, 'Join this campaign again').dblclick();
    await expect(page.getByText('Ends in')).toBeVisible();
    // The new room is counted here, so a second one from the double press would make four.
    expect(climb.rooms).toHaveLength(3);
    // One step back leads to the home page, so the lost room must not be left in the history
    // behind the new one.
    await button(page, 'Back').click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });
});

test('time runs out on an open page', async ({ page, server }) => {
  const room = newest(server.creator);
  // Gives the room one minute. The page's clock is taken over before the page opens, so its
  // countdown runs on that clock from the start.
  room.endsAt = Date.now() + 60_000;
  await page.clock.install();
  await open(page, server, room);
  await expect(page.getByText('Ends in')).toBeVisible();
  room.endsAt = Date.now(); // for the server, whose clock stays as it is
  // Two seconds more than the minute, so the countdown is surely over on the page.
  await page.clock.fastForward(62_000);
  await expect(page.getByText('You did not complete the campaign on time.')).toBeVisible();
});

test('without an answer the room stays, and what is not available leads to the ladder', async ({ page, server }) => {
  const room = newest(server.creator);
  // One failure is for the first load, the other for the refresh on coming back from the rules.
  // The load after trying again lies between them and must succeed.
  server.rules.push({ path: '/room_info', status: 500, nth: 1 }, { path: '/room_info', status: 500, nth: 2 });
  await open(page, server, room);
  await button(page, 'Try again').click();
  await expect(page.getByText('Rp100.000').last()).toBeVisible();
  await button(page, 'Rules').click();
  await expect(page.getByText('Cara meraih hadiah')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Time out, please check the network')).toBeVisible();
  // The failed refresh only gives a message; what was loaded before stays in view.
  await expect(page.getByText('Rp100.000').last()).toBeVisible();

  // Needs only an id, so a plain object can stand for a room this creator can't open.
  await open(page, server, { id: 1 });
  await expect(page.getByText('This campaign is not available')).toBeVisible();
  await expect(button(page, /Rp500.000/)).toBeVisible();
});
