/*
 * Puts dialogs under awkward conditions: a viewport as low as an open keyboard leaves it, taps
 * beside them, answers that stay away, and use without a pointer. Groups with a start link of
 * their own open straight on the page they need; the others walk there from the default one. The
 * server fixture is both stage and witness: rules go in before the action that sends a request,
 * and its recorded requests are read afterwards.
 */
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';

test.describe('with as little room as the keyboard leaves', () => {
  test.use({ startLink: '/?pageName=SelectionProduct', viewport: { width: 360, height: 360 } });

  test('the title and the button of a sheet stay in sight, and its middle scrolls', async ({ page, server }) => {
    await page.getByText('Filter').click();
    const sheet = page.getByRole('dialog');
    // A ratio of 1 demands the whole element; without it, a single visible pixel would pass.
    await expect(sheet.getByLabel('Close')).toBeInViewport({ ratio: 1 });
    // Several fields can carry this label. The last pair is the one that reaches the request as
    // minRatePct and maxRatePct.
    await sheet.getByLabel('Lowest').last().fill('5');
    await sheet.getByLabel('Highest').last().fill('20');
    await sheet.getByText('More than 1000').click();
    // A click scrolls its target into view where needed, so the middle may have moved by now. The
    // title and the button must not have moved with it.
    await expect(sheet.getByText('Filter')).toBeInViewport({ ratio: 1 });
    await expect(sheet.getByText('View results')).toBeInViewport({ ratio: 1 });

    // The sheet holds input that has not been sent, so this tap must leave it open. If it closed,
    // the next click would find no button and time out.
    await page.mouse.click(5, 5); // beside the sheet
    await sheet.getByText('View results').click();
    await expect(sheet).toBeHidden();
    // The newest request counts, as earlier ones for the list went out without the filter. The
    // empty object leaves query undefined when there is none, so that the assertion fails and not
    // the destructuring.
    const { query } = server.requests.findLast(({ path }) => path.endsWith('/goods/list_v2')) ?? {};
    expect(query).toMatchObject({ minRatePct: '5', maxRatePct: '20', minSaleQuantity: '1000' });
  });
});

test('the input in use stays in sight when the keyboard opens', async ({ page }) => {
  await page.getByText('Marketplace Products').click();
  await page.getByText('Filter', { exact: true }).click();
  const rate = page.getByRole('dialog').getByLabel('Highest').last();
  await rate.fill('20');
  // The lower viewport plays the opening keyboard. The fill has left the focus in the field, and
  // the resize must not take it away.
  await page.setViewportSize({ width: 375, height: 340 });
  await expect(rate).toBeInViewport({ ratio: 1 });
  await expect(rate).toBeFocused();
});

/** Plays a slow phone, which takes its time to draw the next sheet. */
const drawSlowly = () =>
  new MutationObserver((_, observer) => {
    // Changes before the dialog arrives are ignored and the observer stays on. Once it is there,
    // the observer disconnects first, so the delay happens a single time.
    if (!document.querySelector('[role=dialog]')) return;
    observer.disconnect();
    const end = Date.now() + 400;
    // A busy loop and not a timer, because it has to block the main thread. A tap that arrives
    // within the 400 ms is handled afterwards, when the sheet is already in the document.
    while (Date.now() < end);
  }).observe(document.body, { childList: true, subtree: true });

test.describe('a tap beside it', () => {
  const besideIt = { position: { x: 5, y: 5 } };

  test('closes a sheet that holds nothing typed, and the second tap on what opens it does not', async ({ page }) => {
    await page.getByText('Marketplace Products').click();
    // Goes in before the double tap, as an observer reports only later changes. The function
    // travels to the browser as source text, so it must not use variables of this module.
    await page.evaluate(drawSlowly);
    await page.getByRole('tab', { name: 'Total Sales' }).dblclick();
    // A sheet that has just begun to close would still count as visible, so the check has to wait.
    await page.waitForTimeout(500); // as long as it would take to go
    await expect(page.getByRole('dialog')).toBeVisible();
    await page.locator('body').click(besideIt);
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  test.describe('a question', () => {
    test.use({ startLink: '/?pageName=ChangeCountry' });

    test('leaves it open', async ({ page }) => {
      // A click needs a single match, so the page must offer exactly one option that is not chosen
      // yet.
      await page.getByRole('radio', { checked: false }).click();
      await page.getByText('Confirm').click();
      await page.locator('body').click(besideIt);
      await page.waitForTimeout(500); // as long as it would take to go
      // Cancel can be clicked only while the question is there, which makes this step the proof
      // that the tap has left it open.
      await page.getByRole('dialog').getByText('Cancel').click();
      await expect(page.getByRole('dialog')).toBeHidden();
    });
  });
});

test.describe('while the server is at work', () => {
  test.use({ startLink: '/?pageName=WhatsAppEditPage' });

  test('a page can be left, and not changed', async ({ page, server }) => {
    server.rules.push({ path: '/update_whats_app', hang: true });
    const number = page.getByRole('textbox');
    await number.fill('81234567890');
    await page.getByText('Save').click();
    await expect(page.getByText('Loading')).toBeVisible();
    // The click is meant to fail: Playwright waits for the input to accept it and gives up after
    // 500 ms. Without the short limit, the expected failure would use up far more of the test's
    // time.
    await expect(number.click({ timeout: 500 })).rejects.toThrow();
    await page.getByLabel('Back').click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });

  test('a step that nobody wants any more is not taken', async ({ page, server }) => {
    const sheet = page.getByRole('dialog');
    await page.getByLabel('Back').click();
    await page.getByRole('tab', { name: 'Profile' }).click();
    await expect(page.getByText(server.creator.profile.name).first()).toBeVisible();
    const release = await holdRequest(page, '/upper_user_info*');
    await page.getByRole('button', { name: 'View Details' }).click();
    await expect(page.getByText('Loading')).toBeVisible();
    // Leaving the tab gives up the pending step. The way back to Profile matters, since the late
    // answer could open its sheet there.
    for (const tab of ['Home', 'Profile']) await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByText('Loading')).toBeHidden();
    release();
    // Gives the released answer time to open the sheet, as a check made at once would pass too
    // early.
    await page.waitForTimeout(300);
    await expect(sheet).toBeHidden();
    // A second try shows that the abandoned one has not left the button dead.
    await page.getByRole('button', { name: 'View Details' }).click();
    await expect(sheet).toBeVisible();
  });
});

test.describe('the keyboard', () => {
  test.use({ startLink: '/?pageName=SettingPage' });

  test('stays within an open sheet, and returns to what has opened it', async ({ page }) => {
    const signOut = page.getByRole('button', { name: 'Log Out of Vantaro' });
    const sheet = page.getByRole('dialog');
    await signOut.press('Enter');
    await expect(sheet).toBeFocused();
    const reached = new Set();
    // Six steps are more than the two buttons expected, so the focus has to go round. If it
    // escaped to a button of the page behind, a third name would join the set.
    for (let stop = 0; stop < 6; stop++) {
      await page.keyboard.press('Shift+Tab');
      // The list is empty when something other than a button has the focus, and the step is then
      // skipped. Asking the locator directly would wait for a button until it timed out.
      for (const button of await page.locator('button:focus').all())
        reached.add((await button.getAttribute('aria-label')) ?? (await button.textContent()));
    }
    expect([...reached].sort()).toEqual(['Close', 'Logout']);
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden();
    await expect(signOut).toBeFocused();
  });
});
