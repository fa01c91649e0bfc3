/*
 * Checks the team page of a Marbel: its tabs and counts, its figures for a period, and what
 * happens when a member loses a share or the team. Each test gets there through the profile.
 * Expected counts come from the members on the server, where a share above 0 makes somebody a
 * Tollan Pro.
 */
import { expect, test } from './journey';
import { removeShownMember } from './removeShownMember';

test.use({ role: 'marbel' });

test.beforeEach(async ({ page }) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('View Team').click();
});

test('a Marbel sees who is a Tollan Pro, whatever answer comes late', async ({ page, server }) => {
  const { members } = server.creator.team;
  const tollanPros = members.filter(({ profile }) => profile.currentPct > 0);
  await expect(page.getByRole('tab', { name: `All (${members.length})` })).toBeVisible();
  // Slows down the list of all members only, so that its answer arrives after the switch to the
  // other tab.
  server.rules.push({ path: '/lower_user_list_by_boss?lowerType=0&limit=20', delay: 600 });
  await page.getByRole('radio', { name: 'Estimated Contribution Bonuses' }).click();
  await page.getByRole('tab', { name: `Tollan Pro (${tollanPros.length})` }).click();
  // 700 ms outlast the delay of 600, so a late list would have replaced the shown one by now.
  await page.waitForTimeout(700);
  // Counts level badges such as L3, leaving out those in the DOM that aren't visible.
  await expect(page.getByText(/^L\d$/).locator('visible=true')).toHaveCount(tollanPros.length);
  await expect(page.getByRole('tab', { name: `All (${members.length})` })).toBeVisible();
});

test('a Marbel sees what the team brought today, and still how it stands', async ({ page }) => {
  // Two steps up from the label is the block that also holds the amount.
  const total = page.getByText('Total Team Income').locator('../..');
  const income = page.getByText('Projected Income').locator('../..');
  // Reading the text further down doesn't wait for an amount, so this does.
  await expect(total).toContainText('Rp');
  const [standing, ever] = [await total.innerText(), await income.innerText()];
  await page.getByRole('button', { name: 'All', exact: true }).click();
  await page.getByRole('dialog').getByText('Today').click();
  await page.getByRole('button', { name: 'View results' }).click();
  await expect(income).not.toHaveText(ever);
  // An empty block would also differ from the earlier text; this asks for a real amount.
  await expect(income).toContainText('Rp');
  await expect(total).toHaveText(standing);
});

test('a Marbel ends a share, lets that member go, and finds the home up to date', async ({ page, server }) => {
  const { members } = server.creator.team;
  // Noted as a number before anybody is removed, for comparison with count - 1 at the end.
  const { length: count } = members;
  const { name = '' } = members.find(({ profile }) => profile.currentPct > 0)?.profile ?? {};
  const tabs = page.getByRole('tab').locator('visible=true');
  await expect(tabs).toHaveText([`All (${count})`, 'Tollan Pro (1)']);
  await page.getByText(name).click();
  await page.getByRole('button', { name: 'Team Numbers' }).click();
  await expect(page.getByText(`Team ${name}`)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  const isTollanPro = page.getByRole('switch');
  await isTollanPro.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await expect(isTollanPro).not.toBeChecked();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  // The texts must match in full, so the Tollan Pro tab has lost its number along with its only
  // member.
  await expect(tabs).toHaveText([`All (${count})`, 'Tollan Pro']);

  await page.getByText(name).click();
  await removeShownMember(page);
  await expect(tabs).toHaveText([`All (${count - 1})`, 'Tollan Pro']);
  await expect(page.getByText(name)).toBeHidden();
});

test.describe('in Thailand', () => {
  test.use({ country: 'TH' });

  test('a Marbel learns what the share of each role is worth, in baht', async ({ page }) => {
    await page.getByText('About Marbel').click();
    // The list fixes the number of visible amounts and their order too.
    await expect(page.getByText(/^฿/).locator('visible=true')).toHaveText(['฿350,000', '฿150,000', '฿1,200,000']);
  });
});
