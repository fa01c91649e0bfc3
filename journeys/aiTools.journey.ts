/*
 * Tests the AI tab and what lies behind it: suggestions, picked products, joined campaigns and
 * followed categories. The tests steer the server through its rules and its creator, act in the
 * page, and then compare what the page shows with what the server has kept. Rules go in before the
 * action that sends the request. The server's own state is read without waiting, so those lines
 * come after a poll, or after an expectation on the page that has waited for the answer.
 */
import { followLink } from './followLink';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

test.describe('the tab', () => {
  test.use({ role: 'newcomer' });

  test('every suggestion leads where it says', async ({ page, server }) => {
    const types = [3, 1, 2];
    server.rules.push({ path: '/user/suggest_list', code: 0, data: types.map((type) => ({ type })) });
    await page.getByRole('tab', { name: 'AI Tool' }).click();
    for (const [button = '', heading = ''] of [
      ['Set', 'Main Categories'],
      ['Get Followers', 'Get Followers'],
      ['Join', 'Recommended Master'],
    ]) {
      // Without `exact`, a name also matches as part of a longer one and in any case, so that
      // "Set" would find "Settings", for example.
      await page.getByRole('button', { name: button, exact: true }).first().click();
      await expect(page.getByRole('heading', { name: heading })).toBeVisible();
      await page.goBack();
    }
  });

  test('a product that the AI has picked gets into the showcase', async ({ page, server }) => {
    server.creator.profile.tiktok = 'new.creator';
    await page.getByRole('tab', { name: 'AI Tool' }).click();
    await page.getByText('View all').click();
    await page.getByRole('button', { name: 'Add', exact: true }).first().click();
    await page.getByText('Open TikTok and Add Product').click();
    await expect.poll(() => server.requests.map(({ path }) => path)).toContain('/bg/api/level/mount_goods');
    // This looks once and does not wait, which is why it follows the poll.
    expect(server.phone.opened).toHaveLength(1);
  });
});

test.describe('a creator with many campaigns', () => {
  test.use({ role: 'dervan' });

  test('browses them, and comes back to the same place', async ({ page, server }) => {
    server.rules.push({ path: '/user/suggest_list', code: 0, data: [{ type: 4 }] });
    await page.getByRole('tab', { name: 'AI Tool' }).click();
    const [first, , , fourth] = server.creator.campaigns.filter(({ outcome }) => outcome === 1).map(({ task }) => task);
    await expect(page.getByText('My Endorsements')).toBeAttached();
    await page.getByRole('button', { name: 'Browse' }).click();
    await expect(page.getByText(String(first?.name))).toBeInViewport();
    await page.getByText(String(fourth?.name)).click();
    await page.goBack();
    // Visible would not be enough: Playwright also calls an element visible that is scrolled out
    // of sight. Only the viewport tells that the place was kept.
    await expect(page.getByText(String(fourth?.name))).toBeInViewport();
  });
});

test.describe('who signs in after somebody else', () => {
  test.use({ role: 'dervan' });

  test('sees none of their campaigns and categories', async ({ page, server }) => {
    const open = server.creator.campaigns.filter(({ outcome }) => outcome === 1);
    const campaign = String(open[1]?.task.name); // others take part in the first one, too
    const category = String(server.creator.followed[0]?.categoryName);
    await page.getByRole('tab', { name: 'AI Tool' }).click();
    await page.getByRole('button', { name: 'Browse' }).click();
    // Seen once under this very name, so that its absence further down means something: a misspelt
    // name would be hidden as well.
    await expect(page.getByRole('button', { name: campaign })).toBeVisible();
    // From here on neither list gets an answer, so a campaign or category that shows after the
    // second sign-in can only be left over from the person before.
    server.rules.push({ path: '/my_uncompleted_task_list', hang: true }, { path: '/category/list', hang: true });
    await followLink(page, 'login');
    await signInAs(page, 'Sinta Maharani');
    await page.getByRole('tab', { name: 'AI Tool' }).click();
    // An expectation that something is hidden passes at once on a page that is still empty, so the
    // tab has to be there first.
    await expect(page.getByText('My AI Showcase')).toBeVisible();
    await expect(page.getByRole('button', { name: campaign })).toBeHidden();
    await expect(page.getByText(category)).toBeHidden();
  });
});

// Both countries must arrive at the same saved price: 70000 typed in ID is saved as it stands,
// while 700 typed in TH is saved as a hundred times as much, 70,000.
for (const { country, typed, saved } of [
  { country: 'ID', typed: '70000', saved: 70_000 },
  { country: 'TH', typed: '700', saved: 70_000 },
] as const)
  test.describe(`categories in ${country}`, () => {
    test.use({ country, startLink: '/?pageName=CategoryInfoPage' });

    test('are followed, narrowed down and given up', async ({ page, server }) => {
      const { creator } = server;
      // Taken before anything is added, because places shift: the creator follows 3 and 4, and the
      // new category 1 ends up in front of them, so that this one, 3, is later found at index 1.
      const [first] = creator.followed;
      // The delay keeps a save under way while the second click of the double click lands; still,
      // only one request may go out.
      server.rules.push({ path: '/category/save', delay: 150 }, { path: '/category/update', delay: 150 });

      // A third one, beside those that were followed before
      await page.getByText('Add Category').click();
      await page.getByRole('checkbox').first().click();
      // Two are followed already, so the tick before makes three, and this one is turned down with
      // the message.
      await page.getByRole('checkbox').nth(1).click();
      await expect(page.getByText('Maximum of 3 categories to select')).toBeVisible();
      await page.getByRole('button', { name: 'Save' }).dblclick();
      await expect(page.getByText('Edit')).toHaveCount(3);
      await expect(page.getByText('Add Category')).toBeHidden();
      expect(creator.followed.map(({ categoryId }) => categoryId)).toEqual([1, 3, 4]);
      expect(server.requests.filter(({ path }) => path.endsWith('/category/save'))).toHaveLength(1);

      // One type, and a lower price without an upper one
      await page.getByText('Edit').nth(1).click();
      await page.getByRole('button', { name: /^Subcategories/ }).click();
      await page.getByRole('checkbox', { name: 'All' }).click();
      await page.getByRole('checkbox').nth(1).click();
      // The sheet and the page beneath it both have a Save button, so the search stays within the
      // dialog. Waiting until the dialog is gone then leaves the page's own Save as the one that
      // is meant.
      await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
      await page.getByRole('button', { name: /^Price Range/ }).click();
      await page.getByLabel('Lowest').fill(typed);
      await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
      await expect(page.getByRole('dialog')).toBeHidden();
      await page.getByRole('button', { name: 'Save' }).click();
      await expect(page.getByText('Edit Category')).toBeHidden();
      await expect(page.getByText(country === 'ID' ? '70K - Unlimited' : '700 - Unlimited')).toBeVisible();
      // The upper price was left empty: it is saved as 1e10 and shown as "Unlimited".
      expect(creator.followed[1]).toMatchObject({ categoryId: first?.categoryId, minPrice: saved, maxPrice: 1e10 });
      expect(creator.followed[1]?.goodsTypeList).toHaveLength(1);

      await page.getByText('Edit').nth(1).click();
      await page.getByRole('button', { name: 'delete' }).click();
      await page.getByText('Confirm').click();
      await expect(page.getByText('Add Category')).toBeVisible();
      expect(creator.followed.map(({ categoryId }) => categoryId)).toEqual([1, 4]);
    });
  });

test.describe('followed categories', () => {
  test.use({ startLink: '/?pageName=CategoryInfoPage' });

  test('are never given up because they could not be loaded', async ({ page, server, startLink }) => {
    server.rules.push({ path: '/category/list', status: 500 });
    // Opened afresh, so that the list is asked for with the rule in place.
    await page.goto(server.hosts.app + startLink);
    await expect(page.getByText('Failed to load')).toBeVisible();
    await expect(page.getByText('Add Category')).toBeHidden();
    // Emptying the array in place takes the rule away, so that the next try gets the real list.
    server.rules.length = 0;
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByText('Add Category').click();
    // Both categories followed so far must come ticked: that shows that the choice starts from the
    // loaded list and not from an empty one.
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  });

  test('a refused change can be sent again, and counts though its answer is lost', async ({ page, server }) => {
    // The refusal is a code within the answer, and it comes only once: the second Save sends the
    // same choice without picking the price again.
    server.rules.push({ path: '/category/update', nth: 1, code: 1001 });
    await page.getByText('Edit').first().click();
    await page.getByRole('button', { name: /^Price Range/ }).click();
    await page.getByRole('radio', { name: 'Less than 50K' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await page.getByRole('button', { name: 'Save' }).click();
    await expect(page.getByText('Failed')).toBeVisible();

    await loseAnswer(page, '/category/update');
    await page.getByRole('button', { name: 'Save' }).click();
    await expect(page.getByText('Edit Category')).toBeHidden();
    await expect(page.getByText('0 - 50K')).toBeVisible();

    await loseAnswer(page, '/category/delete');
    await page.getByText('Edit').first().click();
    await page.getByRole('button', { name: 'delete' }).click();
    await page.getByText('Confirm').click();
    // Two were followed and one has been given up, so one is left, although the answer to the
    // deletion was lost.
    await expect(page.getByText('Edit')).toHaveCount(1);
  });

  test('what was ticked outlasts the session, and a lost answer', async ({ page, server }) => {
    server.rules.push({ path: '/category/save', nth: 1, code: 501 });
    await page.getByText('Add Category').click();
    await page.getByRole('checkbox').first().click();
    await page.getByRole('button', { name: 'Save' }).click();
    await signInAs(page, server.creator.profile.name);
    await loseAnswer(page, '/category/save');
    // Nothing is ticked again between the two saves. The three entries that follow, two from
    // before and a new one, show that the tick has outlasted the sign-in.
    await page.getByRole('button', { name: 'Save' }).click();
    await expect(page.getByText('Edit')).toHaveCount(3);
    await expect(page.getByRole('dialog')).toBeHidden();
  });
});
