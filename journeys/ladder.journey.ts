/*
 * Climbs the ladder of campaigns: following invitations to a room, joining somebody, opening the
 * next level and being turned away. Most tests arrange people and rooms in the server's world,
 * open the ladder or a link, and read both the page and the number of requests. Much here is about
 * timing: answers are held, delayed or lost so that a second press, a step back or old knowledge
 * on the phone meets them at the worst moment. So rules and holds come before the press, and the
 * wait before the release.
 */
import type { Page } from '@playwright/test';
import type { SampleHosts } from '@/platform/samplePhone';
import { RoomStatus } from '@/prizes/records';
import type { Level } from '../server/world/levels';
import type { Person } from '../server/world/Person';
import type { Room } from '../server/world/Room';
import type { World } from '../server/world/World';
import { followLink } from './followLink';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

const { running: RUNNING, done: DONE, won: WON, lost: LOST } = RoomStatus;

/**
 * Pages beneath the one in view can stay in the document, so hidden buttons are left out. A plain
 * text matches part of a name, in capitals or not.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const ownRoom = (page: Page) => page.getByText('Ends in').filter({ visible: true });
const invites = (page: Page) => page.getByText('Invites you to join').filter({ visible: true });

/** The invitation stands above the ladder. */
async function accept(page: Page) {
  // The ladder has a Next of its own. Without this wait the first one found could be the ladder's,
  // and the wrong campaign would be entered.
  await invites(page).waitFor();
  await button(page, /Next/).first().click();
}

/** A room of somebody whom no journey is played by. */
function roomOfOther({ people }: World, level: number, status = RUNNING, isFull = false) {
  // People with a role are those the tests sign in as. Leaving them out keeps an invitation from
  // coming from the user themselves.
  const rooms = people.filter(({ role }) => !role).flatMap(({ climb }) => climb.rooms);
  // The same wishes give the same room each time, the first that fits. A room that isn't full is
  // meant unless told otherwise, also for rooms that are over. If none fits, the failure shows
  // only where the room is used.
  return rooms.find((room) => room.level.id === level && room.status === status && room.isFull === isFull) as Room;
}

/** Follows the link of an invitation. */
const follow = (page: Page, { app }: SampleHosts, token: string) =>
  page.goto(`${app}/?pageName=InviteHallPage&token=${token}`);

const joined = ({ requests }: { requests: { path: string }[] }) =>
  requests.filter(({ path }) => /\/(join_room|join_room_by_token|create_room)$/.test(path)).length;

// Two roles and two ways make four tests. The guest signs in as the newcomer, so all four end with
// the same person in the room.
for (const role of ['newcomer', 'nobody'] as const)
  test.describe(role === 'nobody' ? 'a guest' : 'a user', () => {
    test.use({ role, permissions: ['clipboard-read', 'clipboard-write'] });

    for (const way of ['a link', 'the clipboard'])
      test(`follows an invitation from ${way} into a room, once`, async ({ page, server }) => {
        const { world, hosts } = server;
        const newcomer = world.people.find(({ role }) => role === 'newcomer') as Person;
        const { owner, token, members } = roomOfOther(world, 1);
        // Keeps the request open during the double press on Next, which may join only once.
        server.rules.push({ path: '/join_room_by_token', delay: 150 });

        if (way === 'a link') await follow(page, hosts, token);
        else {
          // The clipboard carries what the link would: the token of the room, and the code of its
          // owner.
          const copied = JSON.stringify({ code: owner.profile.account, token });
          await page.goto(hosts.files); // elsewhere: the open application would take it
          await page.evaluate((text) => navigator.clipboard.writeText(text), copied);
          await page.goto(hosts.app);
        }
        // The invitation has to wait through the sign-in and then come up by itself.
        if (role === 'nobody') await signInAs(page, newcomer.profile.name);
        await expect(page.getByText(`@${owner.profile.tiktok}`)).toBeVisible();
        await button(page, /Next/).first().dblclick();
        await expect(page.getByText('Has accelerated the progress')).toBeVisible();
        expect(joined(server)).toBe(1);
        // Read after joining from the room's own list, so this is the member the server has added
        // last.
        expect(members.at(-1)?.person).toBe(newcomer);

        await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
        await button(page, 'Back').click();
        await page.getByRole('tab', { name: 'Home' }).waitFor();
        // A second start, to see that an invitation which has been used doesn't come up again.
        await page.goto(hosts.app);
        await page.getByRole('tab', { name: 'Home' }).waitFor();
        await page.waitForTimeout(1000); // for the greetings
        await expect(invites(page)).toBeHidden();
      });
  });

test.describe('whoever has signed in on the profile', () => {
  test.use({ role: 'nobody' });

  test('can follow an invitation from there', async ({ page, server: { world } }) => {
    const newcomer = world.people.find(({ role }) => role === 'newcomer') as Person;
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByText('Press to Register').click();
    await signInAs(page, newcomer.profile.name);
    // The name shows that the sign-in is complete. A link followed earlier could still meet a
    // guest.
    await expect(page.getByText(newcomer.profile.name).first()).toBeVisible();
    await followLink(page, `InviteHallPage&token=${roomOfOther(world, 1).token}`);
    await expect(invites(page)).toBeVisible();
  });
});

test.describe('a creator whom nobody has invited', () => {
  test.use({ role: 'newcomer' });

  test('joins somebody on the ladder', async ({ page, server }) => {
    // The first request is answered with a code that the page words as a full invitation. Those
    // after it are slowed down for the double press.
    server.rules.push({ path: '/join_room', code: 100306, nth: 1 }, { path: '/join_room', delay: 150 });
    await page.goto(`${server.hosts.app}/?pageName=MissionHallPage`);
    // This level can't be entered yet, and the press explains why instead of opening it.
    await button(page, /Rp500.000/).click();
    await page.getByRole('dialog').getByText('Your campaign is not finished yet').waitFor();
    await button(page, 'Okay').click();
    await button(page, /Next/).click();
    await button(page, 'Accept').first().click();
    await expect(page.getByText('This invitation is already full.')).toBeVisible();
    await button(page, 'Accept').first().dblclick();
    await expect(page.getByText('Has accelerated the progress')).toBeVisible();
    // The refused request and the one that worked. The double press has added none.
    expect(joined(server)).toBe(2);
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await button(page, 'Back').click();
    await expect(button(page, /In progress/)).toBeVisible();
  });

  test('who joins another one before the first answer learns that one is all there is', async ({ page, server }) => {
    await page.goto(`${server.hosts.app}/?pageName=MissionHallPage`);
    // Set up when the ladder is open. The pattern ends with the path, so joining by a token isn't
    // held.
    const release = await holdRequest(page, '/join_room');
    // Asks for two rooms, one after the other, while neither request has reached the server. After
    // the first the user goes back and picks the second in the list.
    for (const place of [0, 1]) {
      await button(page, /Next/).click();
      await button(page, 'Accept').nth(place).click();
      if (place === 0) await button(page, 'Back').click();
      await page.waitForTimeout(300); // or it would be a double tap
    }
    // Lets both requests go. One of them gets the room, and the other is told that a campaign is
    // under way already.
    release();
    await expect(page.getByText('You are currently following an ongoing campaign')).toBeVisible();
  });

  // The same lost answer twice: once the list of rooms shows the page that it is in, and once the
  // list fails too.
  for (const isKnown of [true, false])
    test(`joins without an answer, and the server ${isKnown ? 'shows' : "doesn't say"} it`, async ({
      page,
      server,
    }) => {
      await page.goto(`${server.hosts.app}/?pageName=MissionHallPage`);
      await button(page, /Next/).click();
      // The choice of rooms has to be there before the rules are set, so that they meet the join
      // and the look that follows it, not the loading of this list.
      await button(page, 'Accept').first().waitFor();
      await loseAnswer(page, '/join_room');
      // The look at the rooms fails once, so the page can only say that the join may have gone
      // through. The list opened later works and shows the room.
      if (!isKnown) server.rules.push({ path: '/room_list', status: 500, nth: 1 });
      await button(page, 'Accept').first().click();
      // Ends the test here when the server shows the room. The lines below are for the case where
      // it doesn't.
      if (isKnown) return expect(page.getByText('Has accelerated the progress')).toBeVisible();
      await expect(page.getByRole('dialog')).toContainText('may have gone through');
      await button(page, 'View My Campaigns').click();
      await expect(button(page, /In progress/)).toBeVisible();
    });

  test('follows an invitation though the phone still knows a room that is over by now', async ({ page, server }) => {
    const { creator, world, hosts } = server;
    const over = creator.climb.play(world.levels[1] as Level);
    await page.goto(`${hosts.app}/?pageName=MissionHallPage`);
    // Makes sure that the ladder with the running room has been seen, and so can be known to the
    // phone afterwards.
    await expect(button(page, /In progress/)).toBeVisible();
    // Ends the room on the server only. The phone keeps taking it for a running one, which must
    // not stand in the way of the new invitation.
    over.endsAt = Date.now();
    server.rules.push({ path: '/room_list?page=1&limit=1&levelId=2', hang: true }); // so the ladder stays as it was
    await follow(page, hosts, roomOfOther(world, 1).token);
    await accept(page);
    await expect(page.getByText('Has accelerated the progress')).toBeVisible();
  });

  test('goes on to a level that was still closed when the phone last saw the ladder', async ({ page, server }) => {
    const { creator, world, hosts } = server;
    await page.goto(`${hosts.app}/?pageName=MissionHallPage`);
    await expect(button(page, /Rp500.000/)).toBeVisible();
    // Now the server has the next level open, while the phone still remembers it as closed.
    creator.climb.play(world.levels[0] as Level, world.people[9]).pay(100_000);
    // With the list of levels a second late, the first press meets the old ladder. It has to ask
    // anew instead of trusting what it remembers.
    server.rules.push(
      { path: '/level/list', delay: 1000, nth: 1 },
      { path: '/level/user_info', status: 500, nth: 1 }, // nobody knows who has invited them
    );
    await page.goto(`${hosts.app}/?pageName=MissionHallPage`);
    await button(page, /Rp500.000/).click();
    await expect(page.getByText('System is experiencing issues')).toBeVisible();
    // The failure was for one request only, so the same press now gets through and opens the room.
    await button(page, /Rp500.000/).click();
    await expect(page.getByText('Has accelerated the progress')).toBeVisible();
  });

  test('learns what stands against an invitation, and goes on from there', async ({ page, server }) => {
    test.slow();
    const { creator, world, hosts } = server;
    const { climb } = creator;
    const [, second, third, closed] = world.levels as [Level, Level, Level, Level];
    // Both are running rooms of level 1, so the difference in the answers comes from their places
    // alone.
    const [free, full] = [roomOfOther(world, 1), roomOfOther(world, 1, RUNNING, true)];
    const oneTimeLink = roomOfOther(world, 3);

    // Follows a link, accepts, reads the reason and takes the way out that is offered. That way
    // leads either to the user's own room or to the ladder without the invitation, and both must
    // have a Back.
    const follows = async (invitation: Room, reason: RegExp, next: 'See other campaigns' | 'View My Campaigns') => {
      await follow(page, hosts, invitation.token);
      await accept(page);
      await expect(page.getByRole('dialog')).toContainText(reason);
      await button(page, next).click();
      if (next === 'View My Campaigns') await expect(ownRoom(page)).toBeVisible();
      else await expect(invites(page)).toBeHidden();
      await expect(button(page, 'Back')).toBeVisible();
    };

    // The cases share one creator and change their state as they go, so their order matters. The
    // first three need no change, as the room itself is over.
    await follows(roomOfOther(world, 1, DONE), /already completed the campaign/, 'See other campaigns');
    await follows(roomOfOther(world, 1, WON), /already completed the campaign/, 'See other campaigns');
    await follows(roomOfOther(world, 1, LOST), /campaign has ended/, 'See other campaigns');
    await follows(full, /group is already full/, 'See other campaigns');
    // Used up before the link is followed. The room is of level 3, so the rooms of level 1 that
    // other cases need stay as they are.
    oneTimeLink.linkWasUsed = true;
    await follows(oneTimeLink, /link is no longer valid/, 'See other campaigns');
    // The creator now belongs to the owner of the full room, so another's invitation is refused
    // and the message names that owner.
    climb.inviter = full.owner;
    await follows(free, new RegExp(`invitation from ${full.owner.profile.tiktok}`), 'See other campaigns');
    // The other inviter is still set, yet the reason given is now that this friend has invited
    // them already.
    free.invite(creator);
    await follows(free, /already received an invitation from this friend/, 'See other campaigns');

    // Taken away again, so that from here on the creator's own rooms decide.
    climb.inviter = undefined;
    // A room of the third level against an invitation to level 2: the higher prize is the reason,
    // and the way out leads to the ladder.
    climb.play(third);
    await follows(roomOfOther(world, 2), /campaign with a higher prize/, 'See other campaigns');
    // Cleared before each new room, so that one running campaign alone gives the reason.
    climb.rooms = [];
    // A room of the second level against an invitation to level 1: here the page names the running
    // campaign and leads into it.
    climb.play(second);
    await follows(roomOfOther(world, 1), /following an ongoing campaign/, 'View My Campaigns');
    climb.rooms = [];
    climb.play(closed); // the ladder doesn't show it
    free.members.pop();
    await follows(free, /following an ongoing campaign/, 'View My Campaigns');
  });
});

test('who has a room of the level already is led there', async ({ page, server }) => {
  const { creator, hosts, world } = server;
  await follow(page, hosts, roomOfOther(world, 1).token);
  await accept(page);
  await expect(page.getByText('You have participated in this campaign before.')).toBeVisible();
  await expect(ownRoom(page)).toBeVisible();
  // The link of one's own room has to lead into that room as well, and not to a refusal.
  await follow(page, hosts, creator.climb.rooms[0]?.token ?? '');
  await accept(page);
  await expect(ownRoom(page)).toBeVisible();
  // Both times the user was only led to a room that they had, without a request to join.
  expect(joined(server)).toBe(0);
});

test('without an answer an invitation waits, and one that nobody knows ends at home', async ({ page, server }) => {
  const { hosts, world } = server;
  // Fails once, so the invitation has to stay where it is until Try again brings it.
  server.rules.push({ path: '/room_info_by_token', status: 500, nth: 1 });
  await follow(page, hosts, roomOfOther(world, 2).token);
  await button(page, 'Try again').click();
  await expect(invites(page)).toBeVisible();
  // Unlike a failed request, an answer that nobody knows the token is final: there is nothing to
  // try again.
  await follow(page, hosts, 'unknown');
  await expect(page.getByText('Link expired')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

/**
 * Builds on the server of the other tests and takes the name away before handing it on, so that
 * the test begins with a user who has none.
 */
const withoutName = test.extend({
  server: async ({ server }, use) => {
    server.creator.profile.tiktok = '';
    await use(server);
  },
});

withoutName.describe('a user without a TikTok name', () => {
  withoutName.use({ role: 'newcomer' });

  withoutName('adds it on the way, and comes back to the invitation', async ({ page, server }) => {
    const { creator, hosts, world } = server;
    await follow(page, hosts, roomOfOther(world, 1).token);
    await accept(page);
    // Closing the question for the name only puts it off. The invitation is still there, and
    // accepting it asks again.
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await accept(page);
    await button(page, 'Enter your TikTok username').click();
    await button(page, 'Verification').click();
    // The account is chosen in a frame of its own, which the page's own locators don't look into.
    await page.frameLocator('iframe').getByText(creator.profile.name).click();
    // Adding the name doesn't accept for the user. The invitation is back and has to be pressed
    // once more.
    await accept(page);
    await expect(page.getByText('Has accelerated the progress')).toBeVisible();
  });
});

test('an invitation outlasts the end of a session', async ({ page, server }) => {
  const { creator, hosts, world } = server;
  // The first two requests for the room are refused, so asking a second time doesn't help and the
  // user has to sign in. The request after that finds the room, though the link isn't followed
  // again.
  server.rules.push(
    { path: '/room_info_by_token', code: 501, nth: 1 },
    { path: '/room_info_by_token', code: 501, nth: 2 },
  );
  await follow(page, hosts, roomOfOther(world, 2).token);
  await signInAs(page, creator.profile.name);
  await expect(invites(page)).toBeVisible();
});

test.describe('a creator who has climbed', () => {
  test.use({ role: 'tollan' });

  test('finds the next level on the ladder, when they have left before it was open', async ({ page, server }) => {
    const { hosts, creator } = server;
    // Nothing has reached the server until release is called, so the user can leave and come back
    // while the level is still unopened.
    const release = await holdRequest(page, '/create_room');
    await page.goto(`${hosts.app}/?pageName=MissionHallPage`);
    // The wait begins before the press, or a quick request could go by unseen. It is awaited
    // before going back, so that the user leaves after asking and not before.
    const sent = page.waitForRequest('**/create_room');
    await button(page, /Next/).click();
    await sent;
    await page.goBack();
    await followLink(page, 'MissionHallPage');
    // No room has been opened yet, so the ladder still offers the level.
    await expect(button(page, /Next/)).toBeVisible();
    release();
    await expect(page.getByText('Success', { exact: true })).toBeVisible();
    // The ladder in view has to change by itself once the late answer comes, without being opened
    // again.
    await expect(button(page, /Next/)).toBeHidden();
    // The level opened on the way makes three. A fourth would mean that it had been opened twice.
    expect(creator.climb.rooms).toHaveLength(3);
  });

  test('gets into the room that they have asked for, left, and asked for again', async ({ page, server }) => {
    const release = await holdRequest(page, '/create_room');
    await page.goto(`${server.hosts.app}/?pageName=MissionHallPage`);
    const sent = page.waitForRequest('**/create_room');
    await button(page, /Next/).click();
    await sent;
    await page.goBack();
    await followLink(page, 'MissionHallPage');
    // Again the wait begins before the press. Its answer shows that the second attempt has got as
    // far as opening the room.
    const asked = page.waitForResponse(/level\/user_info/); // who has invited them
    await button(page, /Next/).click();
    await asked;
    // Gives the second attempt time to send a request of its own, if it were to do so, before the
    // first is let go.
    await page.waitForTimeout(300);
    release();
    await expect(page.getByText('Has accelerated the progress')).toBeVisible();
    // The second attempt has to take up the first request. Two of them would ask for the same
    // level twice.
    expect(joined(server)).toBe(1);
  });

  test('opens the next level, whatever a late failure says of the ladder', async ({ page, server }) => {
    const { hosts, creator } = server;
    // The ladder fails to load the first time, and opening a room is slowed down so that the
    // double press falls into one request.
    server.rules.push({ path: '/level/list', status: 500, nth: 1 }, { path: '/create_room', delay: 150 });
    await page.goto(`${hosts.app}/?pageName=MissionHallPage`);
    await button(page, 'Try again').click();
    await button(page, /Next/).dblclick();
    await expect(page.getByText('Has accelerated the progress')).toBeVisible();
    expect(joined(server)).toBe(1);
    expect(creator.climb.rooms).toHaveLength(3);
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

    // Set after the room is open, so the failure comes when the user goes back to the ladder.
    server.rules.push({ path: '/room_list?page=1&limit=1&levelId=2', status: 500 });
    await button(page, 'Back').click();
    await expect(page.getByText('System is experiencing issues')).toBeVisible();
    // The failure is reported, but what the ladder had shown stays: the level hasn't vanished with
    // it.
    await expect(button(page, /Rp2.000.000/)).toBeVisible();
  });
});
