/*
 * Tests the lists of campaigns: sorting, filtering and loading further pages among all of them,
 * the tab for announced ones, and the user's own with their bonus. Several tests change the
 * campaigns on the server while a list is out of sight, then go back and expect the list to show
 * the new state.
 */
import { worksFor } from '../server/world/tiktokVideos';
import { expect, test } from './journey';

test.describe('the list of campaigns', () => {
  test.use({ startLink: '/?pageName=CompaignPage' });

  test('sorts and filters, and is still there on the way back', async ({ page, server }) => {
    // Filtered by visibility, so that cards which stay in the document without being shown do not
    // count.
    const cards = page.getByRole('button', { name: 'Remaining quota' }).filter({ visible: true });
    await page.getByRole('tab', { name: 'Bonus Reward' }).click();
    await expect(cards.first()).toContainText('Rp900.000');
    // A second press on the same tab turns the order round: the highest bonus, Rp900.000, came
    // first, and now it is the lowest, Rp150.000.
    await page.getByRole('tab', { name: 'Bonus Reward' }).click();
    await expect(cards.first()).toContainText('Rp150.000');

    await page.getByRole('tab', { name: 'All Recommendations' }).click();
    await page.getByRole('button', { name: 'Close' }).click({ position: { x: 5, y: 5 } }); // beside the choices
    await expect(cards.first()).not.toContainText('Rp150.000');
    await page.getByRole('tab', { name: 'All Recommendations' }).click({ delay: 300 }); // a quicker one would be a double tap
    await page.getByRole('radio', { name: 'Number of Participants' }).click();
    await expect(cards.first()).toContainText('Kriuk Pertama Krobsai');

    await page.getByRole('button', { name: 'Filter' }).click();
    const [lowest, highest] = [page.getByLabel('Lowest'), page.getByLabel('Highest')];
    await lowest.last().fill('60000');
    await highest.last().fill('30000');
    // 60000 to 30000 is no range, so the message must appear instead of results. With 100000 as
    // the upper end the same button goes through.
    await page.getByText('View results').click();
    await expect(page.getByText('cannot be lower')).toBeVisible();
    await highest.last().fill('100000');
    await page.getByText('View results').click();
    // Given an array, `toHaveText` checks the number and the order of the cards as well: exactly
    // these two, in this order.
    await expect(cards).toHaveText([/5\.000 Langkah Pertama/, /Seminggu Bareng Earbuds/]);

    await cards.last().click();
    // The quotas change only after the list has gone from view, so that the new numbers have to
    // come with the way back.
    await expect(cards).toHaveCount(0);
    // With as many participants as places, nothing remains: the cards must say 0, yet keep their
    // filter and their order.
    for (const task of server.world.campaigns) task.currentUserCount = task.maxUserCount;
    await page.goBack();
    await expect(cards).toHaveText([/5\.000 Langkah Pertama.*quota: ?0/, /Seminggu Bareng Earbuds.*quota: ?0/]);
  });

  test('goes on after a page that failed', async ({ page, server }) => {
    server.rules.push({ path: '/task/task_list_v2?page=2', nth: 1, status: 500 });
    const tryAgain = page.getByRole('button', { name: 'Try again' });
    await page.getByRole('button', { name: 'Sunscreen Gel' }).hover();
    // One turn of the wheel may come too early to reach the end of the list, so turning and
    // looking are repeated together. The short timeout lets the next turn follow soon.
    await expect(async () => {
      await page.mouse.wheel(0, 5000);
      await expect(tryAgain).toBeVisible({ timeout: 500 });
    }).toPass();
    await tryAgain.click();
    await expect(page.getByText('Melukis Sawah dalam Semalam')).toBeVisible();
  });
});

test.describe('the announced campaigns', () => {
  test.use({ startLink: '/?pageName=CompaignPage&tabIndex=1', country: 'TH' });

  test('have a tab of their own', async ({ page }) => {
    await expect(page.getByText('มุมสงบในบ้านคุณ')).toBeVisible();
    await page.getByRole('tab', { name: 'Register' }).click();
    await expect(page.getByRole('button', { name: 'กันแดดเนื้อเจล' })).toBeVisible();
  });
});

test.describe("the user's own campaigns", () => {
  test.use({ startLink: '/?pageName=MyTaskListPage' });

  test('follow each review, and so does their bonus', async ({ page, server }) => {
    const [campaign] = server.creator.campaigns;
    if (!campaign) throw new Error('There is none');
    const card = page.getByRole('button', { name: campaign.task.name });
    await expect(card).toContainText('Video upload is required');
    // The button holds only the label; the amount stands beside it, within the parent element.
    const bonus = page.getByRole('button', { name: 'Completed Bonus' }).locator('..');
    await expect(bonus).toContainText('Rp330.000');

    await card.click();
    await expect(card).toBeHidden();
    // The videos have to be handed in before the campaign moves on, for it is their review that
    // the card tells of next.
    campaign.handIn(worksFor(campaign));
    campaign.moveOn();
    await page.goBack();
    await expect(card).toContainText('The video is being verified');

    campaign.moveOn();
    campaign.moveOn();
    await page.getByRole('tab', { name: 'Done' }).click();
    await expect(card.filter({ visible: true })).toContainText('Success');
    // The finished campaign adds Rp300.000 to the Rp330.000 from before.
    await expect(bonus).toContainText('Rp630.000');
  });

  test('lead to others where there are none', async ({ page, server }) => {
    server.creator.campaigns = [];
    await page.getByRole('tab', { name: 'Done' }).click();
    await page.getByRole('button', { name: 'Join a Campaign' }).filter({ visible: true }).click();
    await expect(page.getByRole('button', { name: 'Remaining quota' }).first()).toBeVisible();
  });
});
