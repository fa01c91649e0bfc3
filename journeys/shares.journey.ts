/*
 * Plays how a Marbel sets the commission shares of a team: on the cards of all members, on the
 * page of one member, and as a base share. The same value is shown in several places, so the
 * journeys change it in one and read it in the others, also after going back. Others hold, fail or
 * lose the answer and compare the page with the member's profile on the server. The members come
 * from the server's own team, which makes their profiles live objects: a test can read there what
 * was finally saved.
 */
import type { Page } from '@playwright/test';
import { followLink } from './followLink';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { removeShownMember } from './removeShownMember';
import { signInAs } from './signInAs';

test.use({ role: 'marbel', startLink: '/?pageName=CommissionSharePage' });

/** The card of a member on the page of all shares. */
const cardOf = (page: Page, name: string) =>
  page.getByRole('group').filter({ hasText: name }).filter({ hasText: 'Team Sales Count' });

/**
 * Matches only a text that is nothing but digits and a percent sign, such as "45%", so that other
 * figures on the card stay out.
 */
const rateIn = (page: Page, name: string) => cardOf(page, name).getByText(/^\d+%$/);

/**
 * Opens the input with the pencil and fills it, but does not submit. The caller decides how the
 * input is left, by Enter or by another press on the pencil.
 */
const typeShare = async (page: Page, name: string, share: string) => {
  await cardOf(page, name).getByRole('button', { name: 'Commission Rate Allocation' }).click();
  await cardOf(page, name).getByRole('textbox').fill(share);
};

test("a member's share is the same wherever it is changed", async ({ page, server }) => {
  // Picks a member without a share of their own; a value of 0 counts as none. The object is kept,
  // because its currentPct is read again at the end.
  const member = server.creator.team.members.find(({ profile }) => !profile.currentPct);
  const { name = '' } = member?.profile ?? {};
  // Gives the shares just as they were sent, without converting them, so that the check at the end
  // can tell the number 50 from the text "50".
  const saved = () =>
    server.requests
      .filter(({ path }) => path.endsWith('/update_current_pct'))
      .map(({ body }) => (body as { currentPct: unknown }).currentPct);

  // On the card: "done" leaves the input too, and so does a press on the pencil.
  await typeShare(page, name, '25');
  await page.keyboard.press('Enter');
  // The card raises the typed 25 to 30, while the 45 below is kept as it is.
  await expect(rateIn(page, name)).toHaveText('30%');
  await expect(page.getByRole('tab', { name: 'Exclusive (2)' })).toBeVisible();
  await typeShare(page, name, '45');
  await cardOf(page, name).getByRole('button', { name: 'Commission Rate Allocation' }).click();
  await expect(rateIn(page, name)).toHaveText('45%');
  // Each change was sent once, although Enter and the pencil also make the input lose its focus.
  expect(saved()).toEqual([30, 45]);

  // On the member's page: a share of their own has to be above the base share of 50.
  await cardOf(page, name).click();
  const isTollanPro = page.getByRole('switch', { name: 'Tollan Pro' });
  await expect(isTollanPro).toBeChecked();
  const sheet = page.getByRole('dialog');
  await page.getByRole('button', { name: 'Commission Distribution' }).click();
  // Equal to the base share is not enough: 50 is refused without a request, and 70 is accepted.
  await sheet.getByRole('textbox').fill('50');
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await expect(sheet).toContainText('must be higher');
  await sheet.getByRole('textbox').fill('70');
  // The second tap of the double click must not send the share again; the list at the end has '70'
  // only once.
  await sheet.getByRole('button', { name: 'Confirm' }).dblclick();
  await expect(page.getByRole('button', { name: 'Commission Distribution' })).toContainText('70%');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(rateIn(page, name)).toHaveText('70%');

  await cardOf(page, name).click();
  // Switching off has to be confirmed and sends 0. Switching on again needs no confirmation and
  // gives the member the base share of 50.
  await isTollanPro.click();
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await expect(isTollanPro).not.toBeChecked();
  await isTollanPro.click();
  await expect(isTollanPro).toBeChecked();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(rateIn(page, name)).toHaveText('50%');
  // Traces the whole journey: 30 and 45 from the card, '70' as text from the sheet, 0 from
  // switching off and 50 from switching on. The refused 50 is missing.
  expect(saved()).toEqual([30, 45, '70', 0, 50]);
  expect(member?.profile.currentPct).toBe(50);
});

test.describe('from the home of a Marbel', () => {
  test.use({ startLink: '/?pageName=MarbelPage' });

  test('the home, the cards and the member say the same, until the member is removed', async ({ page, server }) => {
    const member = server.creator.team.members.find(({ profile }) => !profile.currentPct);
    const { name = '' } = member?.profile ?? {};
    // The name alone would also fit the member's card on the page of all shares; the second filter
    // narrows it to the card at home.
    const atHome = page.getByRole('group').filter({ hasText: name }).filter({ hasText: 'Estimated Contribution' });
    const back = page.getByRole('button', { name: 'Back' });
    const share = page.getByRole('button', { name: 'Commission Distribution' });

    await atHome.click();
    await page.getByRole('switch').click();
    // The member had no share, so the switch gives them the base share of 50 at once.
    await expect(share).toContainText('50%');
    await back.click();
    await expect(page.getByRole('tab', { name: 'Tollan Pro (2)' })).toBeVisible();
    await expect(atHome).toContainText('Tollan Pro');

    await page.getByText('Exclusive Commission').click();
    await expect(rateIn(page, name)).toHaveText('50%');
    await typeShare(page, name, '65');
    await page.keyboard.press('Enter');
    await expect(rateIn(page, name)).toHaveText('65%');
    // Goes home and opens the member from there, to see that a share set on the cards has reached
    // this page as well.
    await back.click();
    await atHome.click();
    await expect(share).toContainText('65%');
    await back.click();

    // Reaches the member through the cards this time, so the removal has two pages below it to
    // bring up to date.
    await page.getByText('Exclusive Commission').click();
    await cardOf(page, name).click();
    await removeShownMember(page);
    // The removal ends at the home, where the count falls from 2 to 1 and the card is gone without
    // a reload.
    await expect(page.getByRole('tab', { name: 'Tollan Pro (1)' })).toBeVisible();
    await expect(atHome).toHaveCount(0);
  });
});

test('going back from the home after a removal leads to the cards that are left', async ({ page, server }) => {
  const { name = '' } = server.creator.team.members[0]?.profile ?? {};
  await cardOf(page, name).click();
  await removeShownMember(page);
  // This journey began at the cards, with no home below, and yet the removal leads to the home.
  // Back then has to show the cards with 9 of the 10 members.
  await expect(page.getByText('Total Team Income')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'All (9)' })).toBeVisible();
  await expect(cardOf(page, name)).toHaveCount(0);
});

test('whoever has no base share yet sets it first', async ({ page, server, startLink }) => {
  server.creator.profile.defaultPct = 0;
  const member = server.creator.team.members.find(({ profile }) => !profile.currentPct);
  const { name = '' } = member?.profile ?? {};
  // The browser has its own copy of the user, written when the page was opened. The base share is
  // set to 0 there too, or the app would go on with the old one.
  await page.evaluate(() => {
    const user = JSON.parse(localStorage.getItem('user_info') ?? '{}');
    localStorage.setItem('user_info', JSON.stringify({ ...user, defaultPct: 0 }));
  });
  // Loads the app again so that it starts from the changed copy and not from what it has in
  // memory.
  await page.goto(server.hosts.app + startLink);
  await cardOf(page, name).click();
  await page.getByRole('switch').click();
  // Without a base share the switch has nothing to give, so it leads to the place where one is
  // set. The member's page stays below and is seen again at the end.
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Set Base Commission Rate' }).click();
  await page.getByRole('dialog').getByRole('textbox').fill('40');
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('button', { name: 'Set Base Commission Rate' })).toContainText('40%');

  // The member's page below hears of a share that is set over it.
  await typeShare(page, name, '60');
  await page.keyboard.press('Enter');
  await expect(rateIn(page, name)).toHaveText('60%');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'Commission Distribution' })).toContainText('60%');
});

test('a share that was not saved is not shown', async ({ page, server }) => {
  const { name = '' } = server.creator.team.members.find(({ profile }) => profile.currentPct === 60)?.profile ?? {};
  const path = '/boss/update_current_pct';
  // Two attempts fail, each in its own way, as each rule is limited by nth to one answer.
  server.rules.push({ path, code: 502, nth: 1 }, { path, code: 500, nth: 1 });
  await typeShare(page, name, '80');
  await page.keyboard.press('Enter');
  const input = cardOf(page, name).getByRole('textbox');
  await expect.poll(() => server.requests.filter((request) => request.path.endsWith(path))).toHaveLength(1);
  // After the first failure the input keeps the typed 80, so that the user can try again without
  // typing it anew.
  await expect(input).toHaveValue('80');
  await input.fill('70');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Failed to send')).toBeVisible();
  // After the second failure the card returns to 60%, the share the server still has, and shows
  // neither 80 nor 70.
  await expect(rateIn(page, name)).toHaveText('60%');
});

test('a share that is set back while it is on its way is what the server has', async ({ page, server }) => {
  const member = server.creator.team.members.find(({ profile }) => profile.currentPct === 60);
  const { name = '' } = member?.profile ?? {};
  // Holds the change to 80, so the page is left and opened again while the server still has 60.
  const release = await holdRequest(page, '/boss/update_current_pct');
  await typeShare(page, name, '80');
  await page.keyboard.press('Enter');
  await page.goBack();
  await followLink(page, 'CommissionSharePage');
  // 60 is also what the server has at this moment. If it were dropped as no change, the held 80
  // would arrive last and stay.
  await typeShare(page, name, '60');
  await page.keyboard.press('Enter');
  release();
  await expect(page.getByText('Sent successfully')).toBeVisible();
  await expect(rateIn(page, name)).toHaveText('60%');
  // Reads the server's own value, since the card would show 60% even if the 80 had won there.
  expect(member?.profile.currentPct).toBe(60);
});

test('a share whose answer is lost shows wherever it is shown', async ({ page, server }) => {
  const member = server.creator.team.members.find(({ profile }) => !profile.currentPct);
  const { name = '' } = member?.profile ?? {};
  const base = page.getByRole('button', { name: 'Set Base Commission Rate' });
  const sheet = page.getByRole('dialog');

  // The change arrives at the server, but the page gets no answer. The call is repeated before
  // each change below, each of which has to show as saved all the same.
  await loseAnswer(page, '/boss/update_default_pct');
  await base.click();
  await sheet.getByRole('textbox').fill('55');
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await expect(sheet).toBeHidden();
  await expect(base).toContainText('55%');

  await loseAnswer(page, '/boss/update_current_pct');
  await typeShare(page, name, '40');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Sent successfully')).toBeVisible();
  await expect(rateIn(page, name)).toHaveText('40%');

  await cardOf(page, name).click();
  await page.getByRole('switch').click();
  await loseAnswer(page, '/boss/update_current_pct');
  // Switching off a share of one's own asks first, so the request whose answer gets lost is sent
  // only here.
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('switch')).not.toBeChecked();
  await loseAnswer(page, '/boss/update_current_pct');
  await page.getByRole('switch').click();
  // Switching on again takes the new base share of 55, not the 40 the member had before, nor the
  // base share from the start.
  await expect(page.getByRole('button', { name: 'Commission Distribution' })).toContainText('55%');
  expect(member?.profile.currentPct).toBe(55);
});

test('a typed share outlasts a session that has ended', async ({ page, server }) => {
  const { name = '', currentPct } = server.creator.team.members[0]?.profile ?? {};
  // States what the journey rests on: the first member already has a share, so the button for it
  // is there without touching the switch.
  expect(currentPct).toBe(60);
  await cardOf(page, name).click();
  const share = page.getByRole('button', { name: 'Commission Distribution' });
  const sheet = page.getByRole('dialog');
  await share.click();
  await sheet.getByRole('textbox').fill('75');
  // Answers one request as if the session had ended; the second Confirm, after the sign-in, is
  // served as usual.
  server.rules.push({ path: '/boss/update_current_pct', code: 501, nth: 1 });
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await signInAs(page, server.creator.profile.name);
  await expect(sheet.getByRole('textbox')).toHaveValue('75');
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await expect(share).toContainText('75%');
});

test('a search asks once, for what was submitted', async ({ page, server }) => {
  const asked = () => server.requests.filter(({ path }) => path.endsWith('/boss/lower_user_list'));
  const tiktok = server.creator.team.members[2]?.profile.tiktok ?? '';
  // Waits until the first lists are counted before the requests are, so that none of them is
  // mistaken for one of the search.
  await expect(page.getByRole('tab', { name: 'Exclusive (1)' })).toBeVisible();
  const before = asked().length;
  await page.getByRole('button', { name: 'Search Username' }).click();
  await page.getByRole('textbox').fill(tiktok);
  await expect(page.getByText('Team Sales Count')).toHaveCount(0);
  // Typing hides the cards but sends nothing; a request goes out only with Enter.
  expect(asked()).toHaveLength(before);

  await page.keyboard.press('Enter');
  await expect(page.getByText('Team Sales Count')).toHaveCount(1);
  expect(asked()).toHaveLength(before + 1);
  expect(asked().at(-1)?.query).toMatchObject({ tiktokUserName: tiktok, lowerType: '1' });

  // This text is typed but not submitted. Cancel has to bring back all members without asking for
  // it, which the last check confirms.
  await page.getByRole('textbox').fill('nobody');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('tab', { name: 'All (10)' })).toBeVisible();
  // Looks for a second card, because a first one would also be there if the single result of the
  // search had stayed.
  await expect(page.getByText('Team Sales Count').nth(1)).toBeVisible();
  expect(asked().some(({ query }) => query.tiktokUserName === 'nobody')).toBe(false);
});

test.describe('exclusive products', () => {
  test.use({ startLink: '/?pageName=HeadOfSalesPage&isBoss=true' });

  test('are sorted and found by name, page by page of the same search', async ({ page, server }) => {
    const asked = () =>
      server.requests.filter(({ path }) => path.endsWith('/boss/goods_list')).map(({ query }) => query);
    const price = page.getByRole('tab', { name: 'Price' });
    await expect(page.getByText('High Commission Rate').nth(1)).toBeVisible();
    // The first tap on Price asks for sort 3 and the second for sort 2. Each starts again at page
    // 1 but keeps the randValue of the first request.
    for (const sort of ['3', '2']) {
      await price.click();
      await expect.poll(() => asked().at(-1)).toMatchObject({ sort, page: '1', randValue: asked()[0]?.randValue });
    }

    await page.getByRole('button', { name: 'Find viral products' }).click();
    const field = page.getByRole('textbox');
    await field.fill('kaos');
    await page.keyboard.press('Enter');
    await expect.poll(() => asked().at(-1)).toMatchObject({ productName: 'kaos', sort: '2', page: '1' });
    // Changes the field without submitting it. The next page still has to ask for "kaos", or the
    // list would mix two searches.
    await field.fill('something else');
    // The wheel acts on what lies under the mouse, so the pointer is first put on the list.
    await page.getByText('Estimated Commission').last().hover();
    await expect
      .poll(async () => {
        // Scrolls again at each try, as one turn may not reach the end of the list, and then
        // returns the latest request for comparison.
        await page.mouse.wheel(0, 2000);
        return asked().at(-1);
      })
      .toMatchObject({ productName: 'kaos', page: '2' });
    await page.getByRole('button', { name: 'Cancel' }).click();
    // Cancel removes the name from the request altogether instead of sending it empty; the chosen
    // sort stays, and the pages begin at 1 again.
    await expect.poll(() => asked().at(-1)).not.toHaveProperty('productName');
    expect(asked().at(-1)).toMatchObject({ sort: '2', page: '1' });
  });
});
