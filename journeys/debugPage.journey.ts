/*
 * Tries out single building blocks on DebugPage: calendar, sheets, spinners, floating buttons and
 * a carousel. The tests share button(), which finds a control by its exact name, and drag(), which
 * moves things by mouse. Before each test the page waits for its last tiles, as positions measured
 * earlier would no longer be true.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey';

test.use({ startLink: '/?pageName=DebugPage' });

/** The coloured tiles come later than all else, and move what lies below them. */
test.beforeEach(({ page }) => page.locator('[style*="rgb(249, 65, 68)"]').waitFor());

/**
 * Exact, as "Loading" would otherwise match "Loading dark" too. A regular expression has to set
 * its own limits, as the one with ^ and $ below does.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Moves a thing with one finger, and not in a flash. */
async function drag(page: Page, thing: Locator, right: number, down: number) {
  await thing.hover(); // in its middle, once it stands still
  await page.evaluate(() => new Promise(requestAnimationFrame)); // a page that still scrolls would take the touch
  await page.mouse.down();
  // Measured after the press, so the moves start from where the thing is now. The box is null for
  // something invisible, which hover() has already ruled out.
  const { x, y, width, height } = (await thing.boundingBox()) as DOMRect;
  const [left, top] = [x + width / 2, y + height / 2];
  // Goes half the way first. For drag(page, free, -200, 0) the mouse stops 100 to the left of the
  // middle, waits, and ends 200 to the left.
  await page.mouse.move(left + right / 2, top + down / 2);
  await page.waitForTimeout(100);
  await page.mouse.move(left + right, top + down);
  await page.mouse.up();
}

test('days are chosen from a calendar', async ({ page }) => {
  // Stops the date, so 17 March is today and chosen, and 18 March lies in the future and cannot be
  // pressed.
  await page.clock.setFixedTime('2026-03-17T12:00:00');
  await button(page, 'CalendarSheet').click();
  await expect(button(page, '17 Maret 2026')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, '18 Maret 2026')).toBeDisabled();
  // The later day is pressed first on purpose. The period must still read from the 2nd to the 9th.
  await button(page, '9 Maret 2026').click();
  await button(page, '2 Maret 2026').click();
  await button(page, 'Done').click();
  await expect(page.getByText('2026-03-02 – 2026-03-09')).toBeVisible();
});

test('a sheet is dragged shut by its handle, if it is dragged far enough', async ({ page }) => {
  const sheet = page.getByRole('dialog');
  // The handle lies outside the dialog itself, so the search starts one element higher. Of the
  // "Close" buttons there the last is taken.
  const handle = sheet.locator('..').getByRole('button', { name: 'Close' }).last();
  await button(page, 'CountrySheet').click();
  await expect(page.getByRole('radio', { name: 'Indonesia' })).toBeChecked();
  // A drag of 30 is too short: the sheet must spring back and still take a press on "Confirm". The
  // drag of 200 below closes it without any button.
  await drag(page, handle, 0, 30);
  await button(page, 'Confirm').click();
  await expect(sheet).toBeHidden();

  await button(page, 'CountrySheet').click();
  await drag(page, handle, 0, 200);
  await expect(sheet).toBeHidden();
});

test('what waits, and what lies bare over a page, leaves it usable', async ({ page }) => {
  const spinner = page.getByRole('progressbar');
  await button(page, 'Loading').click();
  // Playwright presses a button only where nothing covers it. This press, and the one on tab "b"
  // below, would wait in vain if something lay over the page.
  await button(page, 'Loading dark').click();
  await expect(spinner).toBeVisible();
  await button(page, 'isBare').click();
  await page.getByRole('tab', { name: 'b' }).click();
  await expect(page.getByRole('tab', { name: 'b' })).toHaveAttribute('aria-selected', 'true');
  await expect(spinner).toBeHidden();
  await button(page, 'hide').click();
  await expect(button(page, 'hide')).toBeHidden();
});

test('a floating button goes to the nearer edge, unless it is fixed', async ({ page }) => {
  // The free button is named after the edge it is at. The pattern takes both names, so it is still
  // found after it has changed sides.
  const [fixed, free] = [button(page, 'fixed'), button(page, /^(left|right)$/)];
  await drag(page, free, -200, 0);
  await expect(free).toHaveText('left');
  // The button glides to the edge, so its place is asked for again until it rests 16 from the
  // left.
  await expect.poll(async () => (await free.boundingBox())?.x).toBe(16);

  const place = await fixed.boundingBox();
  await drag(page, fixed, -200, 0);
  expect(await fixed.boundingBox()).toEqual(place);
  await expect(page.getByText('CoveredView')).toBeVisible();
});

test('a carousel without end says which card is in its middle', async ({ page }) => {
  const last = page.getByText('数据:e index:5');
  // Waits until the card has been laid out and stands further right than 100, as the wheel needs a
  // settled carousel beneath the mouse.
  await expect.poll(async () => (await last.boundingBox())?.x).toBeGreaterThan(100);
  await last.hover();
  await page.mouse.wheel(270, 0);
  // Exact, so that a card whose longer text merely contains "index:1" does not count as the
  // carousel's own word.
  await expect(page.getByText('index:1', { exact: true })).toBeVisible();
});
