/*
 * Takes a creator through a team's doors from both sides: asking, being accepted or refused,
 * staying and leaving. One browser plays both people, as handTo swaps the stored session and opens
 * a page for the other. The long test depends on its order, each step starting from what the one
 * before has left in the server's world. Shorter ones cover a refusal, a failed check, a full team
 * and a guest. Rules and lost answers are set up just before the press that they concern.
 */
import type { Page } from '@playwright/test';
import type { Person } from '../server/world/Person';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';

/** The phone goes to another creator, who opens a page. */
async function handTo(page: Page, { token, user }: Person, pageName: string) {
  // The storage belongs to the origin, so the page has to be one of the app's own. It holds text
  // only, hence the user goes in as JSON.
  await page.evaluate(([token, user]) => Object.assign(localStorage, { token, user_info: user }), [
    token,
    JSON.stringify(user),
  ] as const);
  // Loading the page anew makes the app start with the other session. The name is put in as it is,
  // so it may bring parameters along, as in MemberApplyPage&tabIndex=1.
  await page.goto(`${new URL(page.url()).origin}/?pageName=${pageName}`);
}

/**
 * Several teams may offer the same button, and the first one is taken.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first().click();

test.describe('a creator without a team', () => {
  test.use({ role: 'newcomer', startLink: '/?pageName=RecommandTeamPage' });

  test('joins a leader, has to stay at first, and may leave in the end', async ({ page, server }) => {
    test.slow();
    const { creator, world } = server;
    const leader = world.people.find(({ role }) => role === 'tollan') as Person;
    const sheet = page.getByRole('dialog');
    // Goes to the leader, replies, and comes back as the creator with the leader's message open,
    // so the caller can check its words. Tab 1 holds those who want to join, tab 0 those who want
    // to leave.
    const answer = async (tabIndex: number, reply: string, outcome: string) => {
      await handTo(page, leader, `MemberApplyPage&tabIndex=${tabIndex}`);
      await press(page, 'View');
      await expect(sheet.getByText(creator.profile.name)).toBeVisible();
      // The second press must neither reply twice nor spoil the outcome.
      await sheet.getByRole('button', { name: reply }).dblclick();
      await expect(page.getByText(outcome)).toBeVisible();
      await handTo(page, creator, 'Message');
      await page.getByText(leader.profile.name).first().click();
    };
    const askToLeave = async () => {
      await handTo(page, creator, 'my');
      await press(page, 'View Details');
      await expect(sheet.getByText(leader.profile.name)).toBeVisible();
      await sheet.getByText('Leave Team').click();
      await sheet.getByRole('button', { name: 'Agree' }).click();
      await sheet.getByRole('button', { name: 'Okay' }).click();
    };

    // Slow enough for the double press on Agree to fall into one request, which the count below
    // proves.
    server.rules.push({ path: '/team/bind_apply', delay: 200 });
    await press(page, 'Register');
    await expect(sheet.getByText(leader.profile.name)).toBeVisible();
    await sheet.getByRole('button', { name: 'Agree' }).dblclick();
    await expect(sheet.getByText('please wait for approval')).toBeVisible();
    await sheet.getByRole('button', { name: 'Okay' }).click();
    await expect(page.getByRole('button', { name: 'Sent' })).toBeDisabled();
    expect(server.requests.filter(({ path }) => path.endsWith('/bind_apply'))).toHaveLength(1);

    // The first leader's button now says Sent, so this press reaches another one. One request at a
    // time is allowed, and the sheet names the team still waiting.
    await press(page, 'Register');
    await sheet.getByRole('button', { name: 'Agree' }).click();
    await expect(sheet.getByText(`currently applying to join team ${leader.profile.name}`)).toBeVisible();

    // The leader has to read that the approval worked, although its answer never reaches the
    // phone.
    await loseAnswer(page, '/team/bind_check');
    await answer(1, 'Agree', 'Successfully approved join request');
    await expect(page.getByText(`You have successfully joined ${leader.profile.name}'s team.`)).toBeVisible();

    // A new member has to stay for a while, so the creator is moved on three times before asking
    // to leave.
    for (const _ of [1, 2, 3]) creator.moveOn();
    await askToLeave();
    await answer(0, 'Reject', 'Release rejection successful');
    await expect(page.getByText(`leave ${leader.profile.name}'s team has been rejected`)).toBeVisible();

    // A rejection isn't final: the same creator may ask again, and this time is let go.
    await askToLeave();
    await answer(0, 'Confirm release', 'Release successful');
    await expect(page.getByText(`leave team ${leader.profile.name} has been approved`)).toBeVisible();
    // Teams can be asked again, so the creator counts as being without one.
    await expect(page.getByRole('button', { name: 'Register', exact: true }).first()).toBeVisible();
  });

  test('can ask another leader once the first one has refused', async ({ page, server }) => {
    const ask = async () => {
      await press(page, 'Register');
      await page.getByRole('button', { name: 'Agree' }).click();
    };
    const close = () => page.getByRole('dialog').getByRole('button', { name: 'Okay' }).click();
    await ask();
    await close();
    await ask();
    await expect(page.getByText('currently applying to join team')).toBeVisible();
    await close();
    // Refuses in the server's world, behind the page's back: the phone still believes that the
    // request is waiting.
    server.world.requests.find(({ creator }) => creator === server.creator)?.refuse();
    await press(page, 'Register');
    // The press has to bring the refusal to light. Once Sent is gone, the creator can ask from the
    // start again.
    await expect(page.getByRole('button', { name: 'Sent' })).toBeHidden();
    await ask();
    await expect(page.getByText('please wait for approval')).toBeVisible();
  });

  test('can try again when nobody knows whether they may join', async ({ page, server, startLink }) => {
    server.rules.push({ path: '/user/is_info', status: 500 });
    await page.goto(server.hosts.app + startLink);
    await expect(page.getByText('Failed to load')).toBeVisible();
    // As long as it isn't known whether they may join, the page offers no way to do it.
    await expect(page.getByRole('button', { name: 'Enter invitation code' })).toBeHidden();
    server.rules.length = 0;
    await press(page, 'Try again');
    await expect(page.getByRole('button', { name: 'Register', exact: true }).first()).toBeVisible();
  });
});

test.describe('a leader', () => {
  test.use({ role: 'tollan' });

  test('learns that the team is full, and raises its limit once, though no answer comes', async ({ page, server }) => {
    const { limit, members } = server.creator.team;
    // Makes the team exactly full, whatever number of members the world gives it.
    limit.now = members.length;
    await page.goto(`${server.hosts.app}/?pageName=MemberApplyPage&tabIndex=1`);
    await press(page, 'View');
    await page.getByRole('button', { name: 'Agree' }).click();
    await page.getByRole('button', { name: 'Check rules' }).click();

    await press(page, 'Add member');
    limit.now = limit.lastMonth; // the answer to this gets lost
    // The limit is up already when this error comes, so the page can learn of the success only by
    // looking at the limit again.
    server.rules.push({ path: '/increase_max_lower_count', status: 500 });
    await page.getByRole('button', { name: 'Agree' }).click();
    await expect(page.getByText('Trial successful')).toBeVisible();
    await expect(page.getByText(`Team limitations : ${limit.lastMonth}`)).toBeVisible();
    // The limit can be raised once, so the button must not come back after the error.
    await expect(page.getByRole('button', { name: 'Add member' })).toBeHidden();
  });
});

test.describe('a guest', () => {
  test.use({ role: 'nobody', startLink: '/?pageName=TeamRankPage' });

  test('sees how the teams stand, and no team of their own', async ({ page, server }) => {
    // The ranking has to be there first, or the check for requests could run before the page has
    // made them.
    await expect(page.getByRole('img', { name: '1', exact: true })).toHaveCount(1);
    expect(server.requests.filter(({ path }) => path.includes('/team/user_info'))).toEqual([]);
  });
});
