/*
 * Follows an invitation code from the hand that gives it to the team that it leads to: typed,
 * pasted, suggested by the server or carried by a shared page. The people in the server's world
 * supply the codes and names, so the tests look them up by role and don't spell them out. What the
 * page says is checked against server.requests or the creator's leader where the page alone could
 * be mistaken. The last group turns to the leaderboards of the invitation page, with one of them
 * slow or empty.
 */
import type { Page } from '@playwright/test';
import type { Person } from '../server/world/Person';
import type { Role } from '../server/world/people';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

/**
 * Takes the first person with the role. The two helpers below give an empty text where nobody has
 * it, so a missing role shows only when the text is used.
 */
const profileOf = (people: Person[], role: Role) => people.find((person) => person.role === role)?.profile;
const codeOf = (people: Person[], role: Role) => profileOf(people, role)?.account ?? '';
const nameOf = (people: Person[], role: Role) => profileOf(people, role)?.name ?? '';

test.describe('a creator without a team', () => {
  test.use({ role: 'newcomer', permissions: ['clipboard-read', 'clipboard-write'] });

  test('learns why a code is refused, and joins by another one', async ({ page, server }) => {
    const { people } = server.world;
    // A team with as many members as its limit allows now. Its leader's code is a real one, but
    // has to be refused.
    const full = people.find(({ team }) => team.members.length === team.limit.now);
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByRole('button', { name: 'Enter invitation code' }).click();
    const input = page.getByRole('textbox', { name: 'Enter invitation code' });
    const send = page.getByRole('button', { name: 'Send' });

    await input.fill('abc-de');
    await expect(page.getByText('Not a number')).toBeVisible();
    // The refused text is taken out of the field at once, before anything is sent.
    await expect(input).toHaveValue('');
    await input.fill(server.creator.profile.account);
    await send.click();
    await expect(page.getByText('Cannot enter invitation code for yourself')).toBeVisible();

    await page.evaluate((code) => navigator.clipboard.writeText(code), full?.profile.account ?? '');
    await page.getByRole('button', { name: 'Paste' }).click();
    await send.click();
    await expect(page.getByText('has reached the maximum number of members')).toBeVisible();
    // The same code can't be sent twice. The button comes back when another one is filled in,
    // which the double press below relies on.
    await expect(send).toBeDisabled();

    // Keeps the first request on its way while the second press of the double press lands.
    server.rules.push({ path: '/user/bind_upper_user', delay: 300 });
    // In capitals the code has to lead to the same leader.
    await input.fill(codeOf(people, 'tollan').toUpperCase());
    await send.dblclick();
    await expect(page.getByText('Successfully entered invitation code')).toBeVisible();
    await expect(page.getByText('View Details')).toBeVisible(); // the leader's, on the profile
    await expect(page.getByRole('button', { name: 'Enter invitation code' })).toBeHidden();
    // One request for the full team and one for the double press. The creator's own code was
    // refused without asking the server.
    expect(server.requests.filter(({ path }) => path.endsWith('/bind_upper_user'))).toHaveLength(2);
  });

  test('takes the code of somebody who has room, though the answer is lost', async ({ page, server }) => {
    await page.goto(`${server.hosts.app}/?pageName=InvirteCodePage`);
    await page.getByText('Get a code').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Use Code' }).click();
    // Has to be set up before Send, as it is about the request that the press makes.
    await loseAnswer(page, '/user/bind_upper_user');
    await page.getByRole('button', { name: 'Send' }).click();
    await expect(page.getByText('Successfully entered invitation code')).toBeVisible();
    // The message could be wrong after a lost answer, so the server's world is asked whether there
    // is a leader now.
    expect(server.creator.leader).toBeDefined();
  });

  test('sends a suggested code as it came, and learns when there is none', async ({ page, server }) => {
    await page.goto(`${server.hosts.app}/?pageName=InvirteCodePage`);
    const suggest = (data: object) => {
      // Puts the new rule in place of the one before. On the first call the list is empty and the
      // rule is simply added.
      server.rules.splice(0, 1, { path: '/user/rand_user', code: 0, data });
      return page.getByText('Get a code').click();
    };
    // A name without an account is no code, even though the answer itself counts as a success.
    await suggest({ userName: 'Sinta' });
    await expect(page.getByText('Failed', { exact: true })).toBeVisible();
    // The account comes as a number here and has to leave as text: 4711 is sent as '4711'.
    await suggest({ userName: 'Sinta', userAccount: 4711 });
    await page.getByRole('dialog').getByRole('button', { name: 'Use Code' }).click();
    await page.getByRole('button', { name: 'Send' }).click();
    await expect(page.getByText('Invitation code not available')).toBeVisible();
    expect(server.requests.at(-1)?.body).toEqual({ upperUserAccount: '4711' });
  });
});

test.describe('a new user', () => {
  test.use({ role: 'nobody' });

  test('comes by a shared page, and is in the team after the sign-in', async ({ page, server }) => {
    const { hosts, world } = server;
    // The code is in the address of a page on another host. It has to outlast the way into the app
    // and the sign-in there.
    await page.goto(`${hosts.admin}/app/newUserAuthorize?code=${codeOf(world.people, 'tollan')}`);
    await page.getByText('Join in Vantaro').click();
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByText('Press to Register').click();
    await signInAs(page, nameOf(world.people, 'newcomer'));
    await page.getByRole('tab', { name: 'Profile' }).click();
    // The leader's name on the profile is the proof, since no code has been entered by hand.
    await expect(page.getByText(nameOf(world.people, 'tollan'))).toBeVisible();
  });
});

/** Amounts on the page in view, and not on those below it. */
const amounts = (page: Page) => page.getByText(/^Rp/).filter({ visible: true });

test.describe('the invitation page', () => {
  test.use({ startLink: '/?pageName=InvitePage' });

  test("shows each leaderboard's own figures, however slow the other one is", async ({ page, server, startLink }) => {
    // The page is open before the test begins, so the rule takes effect only because the page is
    // opened again below.
    server.rules.push({ path: '/user/rank_list?rankType=3', delay: 600 });
    await page.goto(server.hosts.app + startLink);
    await page.getByRole('tab', { name: 'Number of invitations' }).click();
    await expect(page.getByText('23 Person', { exact: true })).toBeVisible();
    // Outlasts the delay of 600 ms. Amounts of money that show up now would be those of the other
    // leaderboard.
    await page.waitForTimeout(700);
    await expect(amounts(page)).toHaveCount(0);
  });

  test('keeps its tabs when one leaderboard is empty', async ({ page, server }) => {
    await expect(amounts(page).first()).toBeVisible();
    // Set after the first leaderboard has loaded, and only for the number of invitations, so
    // Income keeps its list.
    server.rules.push({ path: '/user/rank_list?rankType=2', code: 0, data: { list: [] } });
    await page.getByRole('tab', { name: 'Number of invitations' }).click();
    await expect(page.getByText(/empty/)).toBeVisible();
    await page.getByRole('tab', { name: 'Income' }).click();
    await expect(amounts(page).first()).toBeVisible();
  });

  test.describe('for a guest', () => {
    test.use({ role: 'nobody' });

    test('shows no code, and leads to the sign-in', async ({ page }) => {
      // Once amounts are there the page has loaded, so a hidden code means that guests get none.
      await expect(amounts(page).first()).toBeVisible();
      await expect(page.getByText('Invite code')).toBeHidden();
      await page.getByText('Invite Now').click();
      await expect(page.getByText('Log in with TikTok account')).toBeVisible();
    });
  });
});
