/*
 * Follows the owners of a team through its page: lists, periods, sales, a lost connection and the
 * removal of members. The first group walks there through the Profile tab, while the later ones
 * open their page by a link. Removal tests read the team's size from the server beforehand and
 * expect one less on the page. Late, held and failing answers are arranged before the step that
 * sends the request, so that the order of events is certain.
 */
import type { Page } from '@playwright/test';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { removeShownMember } from './removeShownMember';
import { sleepTillTomorrow } from './sleepTillTomorrow';

/** The names of the members in sight, from the top, each with the level behind it. */
const members = (page: Page) => page.getByText(/^L\d$/).locator('..').locator('visible=true');

test.describe('a Tollan', () => {
  test.use({ role: 'tollan' });

  test.beforeEach(async ({ page }) => {
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByText('View Team').click();
  });

  test('sees the members in question, whatever answer comes late', async ({ page, server }) => {
    // The query in the path limits the delay to one tab's list. Excellent is left at once for
    // Potential, so its answer comes in after the one that is wanted.
    server.rules.push({ path: '/team/lower_user_list?lowerType=1', delay: 600 });
    await page.getByRole('tab', { name: 'Excellent' }).click();
    await page.getByRole('tab', { name: 'Potential' }).click();
    await page.getByRole('radio', { name: 'Estimated Bonus' }).click();
    await expect(members(page)).toHaveCount(2);
    const shown = await members(page).allTextContents();
    // Lasts 100 ms longer than the delay, so the outdated answer has come and would have replaced
    // the list.
    await page.waitForTimeout(700);
    expect(await members(page).allTextContents()).toEqual(shown);
    const query = { page: '1', limit: '20', lowerType: '2', sort: '2', sortType: '1', filterType: '0' };
    // The last request follows all three choices. It has to carry the tab and the sorting
    // together, and toEqual allows no further parameter.
    expect(server.requests.findLast(({ path }) => path.endsWith('/lower_user_list'))?.query).toEqual(query);
  });

  test('who left the phone for a night sees what the team has sold today', async ({ page, server }) => {
    await page.getByRole('button', { name: 'All', exact: true }).click();
    await page.getByRole('dialog').getByText('Today').click();
    await page.getByRole('button', { name: 'View results' }).click();
    // Two levels up from the label is the element that holds the amount as well.
    const sales = page.getByText('Completed Sales').locator('../..');
    await expect(sales).toContainText(/\d/);
    // Keeps the amount away long enough for the check without digits to catch it.
    server.rules.push({ path: '/team/user_info?filterType=1', delay: 600 });
    // Marks the end of the earlier requests, so that only those after the night are looked at.
    const before = server.requests.length;
    await sleepTillTomorrow(page);
    // The old amount must go before the new one comes, or yesterday's sales would stand there as
    // today's.
    await expect(sales).not.toContainText(/\d/);
    await expect(sales).toContainText(/\d/);
    const paths = server.requests.slice(before).map(({ path }) => path.split('/').at(-1));
    expect(paths).toEqual(expect.arrayContaining(['user_info', 'lower_user_list']));
  });

  test('removes a member once, and never meets them again', async ({ page, server }) => {
    // Takes the number now, so count keeps the size from before the removal. A team of 8 has to go
    // from 8/30 to 7/30.
    const { length: count } = server.creator.team.members;
    await expect(page.getByText(`${count}/30`)).toBeVisible();
    const removed = await members(page).first().innerText();
    await members(page).first().click();
    await removeShownMember(page);
    await expect(page.getByText(`${count - 1}/30`)).toBeVisible();
    expect(await members(page).allInnerTexts()).not.toContain(removed);
    expect(server.requests.filter(({ path }) => path.endsWith('/team/unbind'))).toHaveLength(1);
    // A single step back has to reach the profile, so the page of the removed member must not be
    // left in between.
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page.getByText('View Team')).toBeVisible();
  });

  test('who leaves before the answer learns that the member is out, and sees the others', async ({ page, server }) => {
    const { length: count } = server.creator.team.members;
    const release = await holdRequest(page, '/team/unbind');
    await members(page).first().click();
    await removeShownMember(page);
    // Makes sure that the removal is under way before the page is left.
    await page.getByText('Loading').waitFor();
    await page.goBack();
    // The request is still held, so the member counts until the answer is released.
    await expect(page.getByText(`${count}/30`)).toBeVisible();
    release();
    await expect(page.getByText('Left the team successfully')).toBeVisible();
    await expect(page.getByText(`${count - 1}/30`)).toBeVisible();
  });

  test("sees a member's sales of certain days", async ({ page, server }) => {
    await members(page).first().click();
    await expect(page.getByText('Product Sales').last()).toBeVisible();
    const choosePeriod = async (current: string, next: string) => {
      // The team page has a button for the period too, so the last match is taken for the member's
      // page.
      await page.getByRole('button', { name: current, exact: true }).last().click();
      await page.getByRole('radio', { name: next }).click();
    };
    // A function, so that expect.poll can look again until the newest request has the expected
    // query.
    const lastSales = () => server.requests.findLast(({ path }) => path.endsWith('/lower_sales_list'))?.query;
    await choosePeriod('All', 'Special');
    // Closing without Okay must not change the period, which is why the next choice starts from
    // All again.
    await page.getByRole('button', { name: 'Close' }).click();
    expect(lastSales()).not.toHaveProperty('startTime');

    await choosePeriod('All', 'Special');
    await page.getByRole('button', { name: 'Okay' }).click();
    // The Swedish locale writes year, month and day with hyphens, as the query does. It uses the
    // local day, where toISOString could give a neighbouring one.
    const today = new Date().toLocaleDateString('sv');
    await expect.poll(lastSales).toMatchObject({ startTime: `${today} 00:00:00`, endTime: `${today} 23:59:59` });
    await page.getByRole('tab', { name: 'Brand data' }).click();
    // The other tab asks for another type but has to keep the chosen days.
    await expect.poll(lastSales).toMatchObject({ type: '1', startTime: `${today} 00:00:00` });

    const special = page.getByRole('radio', { name: 'Special' });
    await page.getByRole('button', { name: 'Special', exact: true }).click();
    await expect(special).toBeVisible();
    // Going back may close only the open choice. The tab checked at the end shows that the
    // member's page is still there.
    await page.goBack();
    await expect(special).toBeHidden();
    await expect(page.getByRole('tab', { name: 'Brand data' })).toBeVisible();
  });
});

test.describe('whose line is cut', () => {
  test.use({ role: 'tollan', startLink: '/?pageName=TollanPage' });

  test('reads of one failure, and gets everything by one button', async ({ page, server, startLink }) => {
    // Both requests of the page fail, yet they may produce only one message. The const assertion
    // keeps 500 a literal type where status would otherwise widen to number.
    server.rules.push(...['/team/user_info', '/team/lower_user_list'].map((path) => ({ path, status: 500 as const })));
    // Opens the page again, as it was loaded before the rules were in place.
    await page.goto(server.hosts.app + startLink);
    await expect(page.getByText('Failed to load')).toHaveCount(1);
    // Empties the array in place, so whoever holds it sees the rules gone before the retry.
    server.rules.length = 0;
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(members(page).first()).toBeVisible();
    await expect(page.getByText('Completed Sales').locator('../..')).toContainText(/\d/);
  });
});

test.describe('on a narrow phone', () => {
  test.use({
    role: 'tollan',
    startLink: '/?pageName=TollanPage',
    language: 'id',
    viewport: { width: 360, height: 740 },
  });

  test('nothing covers what sales can be sorted by', async ({ page }) => {
    await members(page).first().click();
    await expect(page.getByRole('radio', { name: 'Penjualan Produk' })).toBeInViewport({ ratio: 1 });
  });

  test('amounts stand side by side, though the name of one takes two lines', async ({ page }) => {
    const [estimated, completed] = ['Estimasi Pendapatan', 'Pendapatan Yang Berhasil'].map((name) => {
      const tile = page.getByRole('button', { name, exact: true }).locator('..');
      // Finds the amount by its form, with or without Rp: both Rp1.250 and 0 match.
      return tile.getByText(/^(Rp)?[\d.]+$/);
    });
    // Waits until the first amount is drawn. Without this, both positions could be undefined, and
    // the comparison below would hold with nothing on show.
    await expect.poll(async () => (await estimated?.boundingBox())?.y).toBeGreaterThan(0);
    expect((await estimated?.boundingBox())?.y).toBe((await completed?.boundingBox())?.y);
  });
});

test.describe('a Dervan', () => {
  test.use({ role: 'dervan', startLink: '/?pageName=PartnerInfoPage' });

  test('sees what comes from whom, and lets a Tollan go', async ({ page, server }) => {
    const { length: count } = server.creator.team.members;
    // Looked up anew at each use: a part that has been opened drops out, so the later last()
    // chooses among those still closed.
    const closed = page.getByRole('button', { expanded: false });
    await closed.nth(3).click();
    await closed.last().click();
    await expect(page.getByText(/^\d\d\.\d\d%$/)).toBeVisible();

    const tollan = page.getByText(/^\d+ Wenlo$/);
    await tollan.first().click();
    await expect(page.getByText('Core Data')).toBeVisible();
    await tollan.last().click();
    await loseAnswer(page, '/team/unbind');
    await removeShownMember(page);
    await expect(page.getByText('Left the team successfully')).toBeVisible();
    await expect(page.getByText('Tollan Data')).toBeVisible();
    // Label and number are read as one text, compared as a whole: a team of 4 has to end as
    // Tollan3, and Tollan13 would not pass.
    await expect(page.getByText('Tollan', { exact: true }).locator('../..').first()).toHaveText(`Tollan${count - 1}`);
  });
});
