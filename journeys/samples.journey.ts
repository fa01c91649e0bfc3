/*
 * Plays the journeys around a free sample in the browser: ordering it, choosing or correcting the
 * address, paying with points, and confirming the parcel. A test first pushes rules that shape the
 * server's answers, then taps through the page, and lastly checks what the page shows, often along
 * with what the server recorded. Rules, held requests and lost answers have to be in place before
 * the tap that sends the request they concern. The tests at the end use their own server fixture,
 * which orders a sample and moves it on before they begin.
 */
import type { Page } from '@playwright/test';
import type { Control } from '../server/Control';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

test.use({ startLink: '/?pageName=GoodDetail&id=10' });

const tiktokUser = { followers: 9000, creatorStatus: true, avgSalesVideoViews: 900, salesVideos: 9 };
const marketplace = { path: '/creator_status', code: 0, data: { creatorStatus: true } };
const eligible = { path: '/free_receive_check', code: 0, data: { tiktokUser } };
/**
 * Spreads tiktokUser into a new object, so that the 12 followers here leave the 9000 in the
 * eligible answer as they are.
 */
const notEligible = { path: '/free_receive_check', code: 815, data: { tiktokUser: { ...tiktokUser, followers: 12 } } };

/** Goes from the product to the order of a free sample. */
async function openOrder(page: Page) {
  await page.getByText('Free sample').click();
  await page.getByText('Sample Submission Confirmation').click();
  await page.getByText('Request Free Sample').click();
}

test('orders a free sample once, though the button is tapped twice, and finds it among the requests', async ({
  page,
  server,
}) => {
  // The delay of 150 keeps the first order unanswered while the second tap of the double click
  // lands. With an instant answer the button might be gone by then, and the test would prove
  // nothing.
  server.rules.push(marketplace, eligible, { path: '/free_receive', delay: 150 });
  await openOrder(page);
  await page.getByText('Confirmation of Application').dblclick();

  await page.getByText('Of course').click();
  await expect(page.getByText('Processing').last()).toBeVisible();
  await expect(page.getByText('Alat Pel Putar').last()).toBeVisible();
  // endsWith leaves out /free_receive_check, whose path also contains /free_receive, so only real
  // orders are counted.
  expect(server.requests.filter(({ path }) => path.endsWith('/free_receive'))).toHaveLength(1);
});

test('who asks for a sample again before the answer learns first that it is ordered', async ({ page, server }) => {
  server.rules.push(marketplace, eligible);
  // Has to stand before the first confirmation, since it can only hold a request that has not been
  // sent yet.
  const release = await holdRequest(page, '/free_receive');
  await openOrder(page);
  await page.getByText('Confirmation of Application').click();
  await page.goBack(); // closes the sheet
  await openOrder(page);
  // The answer to the first order is let through only when the order is open for the second time.
  // So it arrives while the user is about to ask again.
  release();
  await expect(page.getByText('Successfully submitted sample')).toBeVisible();
  await expect(page.getByText('Confirmation of Application')).toBeHidden();
  // Looks at the samples the server holds, not at the requests: one order was made, however often
  // the sheet was opened.
  expect(server.creator.samples).toHaveLength(1);
});

test('learns that a product was asked for before', async ({ page, server }) => {
  server.rules.push(marketplace, eligible, { path: '/free_receive', code: 826 });
  await openOrder(page);
  await page.getByText('Confirmation of Application').click();
  await expect(page.getByText('has been rejected and cannot be resubmitted within 30 days')).toBeVisible();
});

test.describe('from the order, the addresses', () => {
  // Leaves each test of this group on the form of the first address, with the order still open two
  // steps below: order, list of addresses, form.
  test.beforeEach(async ({ page, server }) => {
    server.rules.push(marketplace, eligible);
    await openOrder(page);
    await page.getByText('Sinta Maharani').click();
    await page.getByRole('button', { name: 'Edit' }).first().click();
  });

  const confirm = 'Confirmation of Application';
  // Takes the server as an argument and filters anew at each call, so the same helper gives the
  // orders before and after a tap.
  const orders = ({ requests }: Control) => requests.filter(({ path }) => path.endsWith('/free_receive'));

  test('are corrected, and the sample goes to the new one', async ({ page, server }) => {
    await page.getByLabel('Contact Information').fill('Rina W.');
    await page.getByRole('button', { name: 'Save' }).click();
    await page.getByText('Add Address').waitFor();
    // Pushed only after the list is back, so that the failure meets the order as it looks up the
    // corrected address on the way back, and not the form or the list.
    server.rules.push({ path: '/addr/info', nth: 1, status: 500 }); // the line is cut
    await page.goBack();
    await page.getByText(confirm).click();
    await expect(page.getByText(/^Rina W\./)).toBeVisible();
    // The first tap brings the corrected address into view and sends nothing. This is checked
    // after the new name is visible, because an empty list right after the tap could just mean
    // that the order had not left yet.
    expect(orders(server)).toEqual([]); // the user has yet to see it
    await page.getByText(confirm).click();
    await page.getByText('Successfully submitted sample').waitFor();
    // Comparing the whole array checks two things at once: there is exactly one order, and it
    // carries the corrected name.
    expect(orders(server).map(({ body }) => body)).toEqual([expect.objectContaining({ receiveName: 'Rina W.' })]);
  });

  test('are still being corrected, and the order waits until it shows that', async ({ page, server }) => {
    // Keeps the correction unanswered while the user goes back twice and confirms, so the order
    // meets an address whose new state is not known yet.
    const release = await holdRequest(page, '/addr/update');
    await page.getByLabel('Contact Information').fill('Rina W.');
    await page.getByRole('button', { name: 'Save' }).click();
    await page.goBack();
    await page.getByText('Add Address').waitFor();
    await page.goBack();
    await page.getByText(confirm).click();
    release();
    await expect(page.getByText(/^Rina W\./)).toBeVisible();
    // The tap made during the wait must not turn into an order once the correction is answered, as
    // the user had not seen the new address when tapping.
    expect(orders(server)).toEqual([]);
  });

  test('are deleted, and no sample goes there', async ({ page }) => {
    await page.getByRole('button', { name: 'delete' }).click();
    // Playwright matches a text by default as a part and without regard to case. With exact, only
    // an element whose whole text is "delete" is tapped.
    await page.getByText('delete', { exact: true }).click();
    await page.getByText('Add Address').waitFor();
    await page.goBack();
    await expect(page.getByText('Add a shipping address')).toBeVisible();
    // With the only address in use gone, the order is blocked by the disabled button itself, so
    // there is no request to look for.
    await expect(page.getByRole('button', { name: confirm })).toBeDisabled();
  });
});

test('an address that failed to load is chosen from the list', async ({ page, server }) => {
  server.rules.push(marketplace, eligible, { path: '/addr/default', status: 500 });
  await openOrder(page);
  await page.getByRole('button', { name: 'Failed to load' }).click();
  await page.getByText('Sinta Maharani', { exact: true }).click();
  await page.getByText('Confirmation of Application').click();
  await expect(page.getByText('Successfully submitted sample')).toBeVisible();
});

test('a session that ends at the order keeps the order', async ({ page, server }) => {
  // Code 501 stands for an ended session in this journey. It is limited by nth to one answer, so
  // the order after the sign-in gets through.
  server.rules.push(marketplace, eligible, { path: '/free_receive', nth: 1, code: 501 });
  await openOrder(page);
  await page.getByText('Confirmation of Application').click();
  await signInAs(page, server.creator.profile.name);
  // Signing in returns to the open order but does not send it; the user has to confirm once more.
  await page.getByText('Confirmation of Application').click();
  await expect(page.getByText('Successfully submitted sample')).toBeVisible();
});

test('who has gone on hears of a sample, too', async ({ page, server }) => {
  // The answer has to take longer than the two steps back, or the message would appear while the
  // product is still open.
  server.rules.push(marketplace, eligible, { path: '/free_receive', delay: 600 });
  await openOrder(page);
  await page.getByText('Confirmation of Application').click();
  await page.goBack(); // closes the sheet
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(page.getByText('Successfully submitted sample')).toBeVisible();
});

test.describe('with many points', () => {
  test.use({ role: 'marbel' });

  test('finds a sample among the requests that was paid with points, though the answer was lost', async ({
    page,
    server,
  }) => {
    server.rules.push(marketplace, notEligible);
    // The order reaches the server, but the page never learns the result. That is why the page
    // below can only say that the request may have gone through, while the sample is found among
    // the requests.
    await loseAnswer(page, '/score_receive');
    await page.getByText('Free sample').click();
    await page.getByText('Sample Submission Confirmation').click();
    await page.getByText('Exchange Now').click();
    await page.getByText('Confirmation of Application').click();

    await expect(page.getByText('Your request may have gone through')).toBeVisible();
    await expect(page.getByText('Confirmation of Application')).toBeHidden();
    await page.getByRole('button', { name: 'My sample' }).click();
    await expect(page.getByText('Alat Pel Putar').last()).toBeVisible();
  });
});

test.describe('in Thailand', () => {
  test.use({ country: 'TH', role: 'marbel' });

  test('pays with points for a sample that goes to a first address', async ({ page, server }) => {
    const { token } = server.creator;
    // Deletes addresses 1 and 2 directly at the server, with the creator's token, before the order
    // is opened. The order then finds no address, and the journey leads through the form for a
    // first one.
    await page.request.post(`${server.hosts.th}/api/addr/delete`, { headers: { token }, data: [1, 2] });
    server.rules.push(marketplace, notEligible);
    await page.getByText('Free sample').click();
    await page.getByText('Sample Submission Confirmation').click();
    await page.getByText('Exchange Now').click();
    await page.getByText('Of course').click();

    await page.getByLabel('Contact Information').fill('Malee');
    await page.getByLabel('Phone number').fill('812345678');
    await page.getByText('Select region').click();
    // The regions are tapped from the largest to the smallest, province, district, subdistrict, as
    // each choice leads to the next. The loop awaits each tap before it looks for the next name.
    for (const region of ['กรุงเทพมหานคร', 'เขตปทุมวัน', 'แขวงลุมพินี'])
      await page.getByText(region, { exact: true }).click();
    await page.getByLabel('Enter address and other details').fill('89/12');
    await page.getByText('Save').click();

    await page.getByText('Confirmation of Application').click();
    await expect(page.getByText('Successfully submitted sample')).toBeVisible();
    const order = server.requests.find(({ path }) => path.endsWith('/score_receive'));
    // If no order was sent, order is undefined and the match fails, so this line also proves that
    // the request was made.
    expect(order?.body).toMatchObject({ receiveName: 'Malee' });
  });
});

/** A world in which a sample is on its way to the creator. */
const withParcel = test.extend({
  // Wraps the server fixture of the base test: the server in the argument is the original one, and
  // the test receives the same object after the steps below.
  server: async ({ server }, use) => {
    const { creator } = server;
    const order = { goodsSkuId: 10_000, receiveAddr: '', receiveName: 'Rina', receiveNumber: '0812' };
    // Orders at the server's own interface instead of through the page, which keeps the tests
    // below free of the taps that other journeys already cover.
    await fetch(`${server.hosts.id}/api/receive/free_receive`, {
      method: 'POST',
      headers: { token: creator.token },
      body: JSON.stringify(order),
    });
    // Each call takes the request one stage further, so both are needed, and only after the order
    // above exists.
    creator.moveOn(); // approved
    creator.moveOn(); // sent
    await use(server);
  },
});

withParcel.describe(() => {
  withParcel.use({ startLink: '/?pageName=ApplyList&index=2' });

  withParcel('tracks a parcel, and confirms that it has come', async ({ page }) => {
    await page.getByText('Track').click();
    // The tracking is shown in an iframe, whose content a plain page locator does not search.
    await expect(page.frameLocator('iframe').getByText('On its way')).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();

    await page.getByRole('button', { name: 'Add', exact: true }).click();
    await page.getByRole('button', { name: 'Received' }).click();
    // The parcel leaves this list as soon as it is confirmed, and the next step finds it under the
    // tab for finished ones.
    await expect(page.getByText('Track')).toBeHidden();
    await page.getByRole('tab', { name: 'Done' }).click();
    await expect(page.getByRole('button', { name: /Alat Pel Putar/ })).toBeVisible();
  });

  withParcel('confirms it on the page of the request, and the list knows it', async ({ page }) => {
    await page.getByRole('button', { name: /Alat Pel Putar/ }).click();
    // The list stays in the document below the page of the request and has a button of the same
    // name, so last picks the one on top.
    await page.getByRole('button', { name: 'Add', exact: true }).last().click();
    await page.getByRole('button', { name: 'Received' }).click();
    await expect(page.getByText('Done').last()).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).last().click();
    // More than one list may hold this text, some of them out of sight; the filter makes sure that
    // the list the user returns to is the empty one.
    await expect(page.getByText("Oops... it's empty.").filter({ visible: true })).toBeVisible();
  });
});
