/*
 * Follows creators in TikTok and checks what the server hears of it, from a first follow to
 * reports, appeals and following again. Leaving for TikTok and coming back is what makes the
 * application send its word, so visit() and comeBack() drive most of the journeys. Requests are
 * made to fail, wait or lose their answer, and the application has to send them again when it
 * should and stay silent when only the answer was missing. The number of requests on the server is
 * therefore checked along with the texts.
 */
import type { Page } from '@playwright/test';
import { comeBack } from './comeBack';
import { followLink } from './followLink';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

const FOLLOW = { name: 'Follow +1' };
/**
 * In milliseconds, and of the page's own clock: one step forward while waiting for the server's
 * verdict.
 */
const PAUSE = 5000;

/** Leaves for the first creator's profile in TikTok, follows them there or not, and comes back. */
async function visit(page: Page, follows: boolean) {
  // A creator who waits for verification has no such button any more, so the first one belongs to
  // the next creator, or to the same one if the last attempt failed.
  await page.getByRole('button', FOLLOW).first().click();
  const tiktok = page.frameLocator('iframe[title=TikTok]');
  // Even without following, the button is waited for. TikTok must really have opened before the
  // way back is taken.
  if (follows) await tiktok.getByRole('button', { name: 'Follow on TikTok' }).click();
  else await tiktok.getByRole('button', { name: 'Follow on TikTok' }).waitFor();
  await page.getByRole('button', { name: 'Vantaro' }).click();
}

test('a true follow brings a coin, and one that never happened brings none', async ({ page, server }) => {
  const submitted = () => server.requests.filter(({ path }) => path.endsWith('/following/submit'));
  const { gold } = server.creator.user;
  // Installed before the list is opened, so that the timers started there can be moved forward
  // further down.
  await page.clock.install();
  await page.getByRole('button', { name: 'Get Followers' }).click();

  await visit(page, true);
  await expect(page.getByText('Waiting for Verification')).toHaveCount(1);
  // Meets the next request alone: the first has already gone out, the second fails, and the third
  // goes through.
  server.rules.push({ path: '/following/submit', nth: 1, status: 500 }); // the line is cut
  await visit(page, false);
  await expect(page.getByText('The system is busy')).toBeVisible();
  await visit(page, false);
  // One true follow and one that never happened both wait here, as the page cannot tell them apart
  // yet. The failed attempt has left nothing behind but its request, which makes three.
  await expect(page.getByText('Waiting for Verification')).toHaveCount(2);
  expect(submitted()).toHaveLength(3);

  const sheet = page.getByRole('dialog');
  // The verdict comes when the page asks again after some time. Each round moves its clock by 5
  // seconds and looks for 200 ms, so the number of rounds need not be known.
  await expect(async () => {
    await page.clock.fastForward(PAUSE);
    await expect(sheet.getByText('We could not detect your follow')).toBeVisible({ timeout: 200 });
  }).toPass();
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Following', { exact: true })).toHaveCount(1);
  // Three attempts, one coin: the follow that was not found has brought nothing.
  await expect(page.getByText(String(gold + 1), { exact: true })).toBeVisible();
});

test('a follow that the server could not hear of is told at the next visit', async ({ page, server }) => {
  const home = page.getByRole('button', { name: 'Get Followers' });
  server.rules.push({ path: '/following/submit', nth: 1, status: 500 });
  await home.click();
  await visit(page, true);
  await expect(page.getByText('The system is busy')).toBeVisible();
  // The page is left and opened again without another trip to TikTok. The second request can then
  // only come from what was remembered of the first.
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await home.click();
  // The second word goes out in its own time, so the list is asked for until it is there. Both
  // must say the same, that the follow has happened.
  await expect
    .poll(() => server.requests.filter(({ path }) => path.endsWith('/following/submit')).map(({ body }) => body))
    .toEqual([1, 2].map(() => ({ buyId: expect.any(Number), followingStatus: true })));
});

test('whose session ends while they follow somebody gets the coin after signing in', async ({ page, server }) => {
  await page.getByRole('button', { name: 'Get Followers' }).click();
  // The session ends at the moment the follow is told. After signing in it has to be told again by
  // itself, as TikTok is not visited a second time.
  server.rules.push({ path: '/following/submit', nth: 1, code: 501 });
  await visit(page, true);
  await signInAs(page, server.creator.profile.name);
  await expect(page.getByText('Waiting for Verification')).toHaveCount(1);
});

test.describe('a guest among those who follow each other', () => {
  test.use({ role: 'nobody', startLink: '/?pageName=MutualFollowPage' });

  test('can follow all but themselves once they have signed in', async ({ page }) => {
    const herself = page.getByText('@sinta.lemarimuda');
    // A guest sees everybody, this creator included. Seeing her first gives the check after
    // signing in its meaning, for a name that never was there would be hidden too.
    await expect(herself).toBeVisible();
    await page.getByRole('button', FOLLOW).first().click();
    await signInAs(page, 'Sinta Maharani');
    await expect(herself).toBeHidden();
    await expect(page.getByRole('button', FOLLOW).first()).toBeVisible();
  });
});

test.describe('the history of follows', () => {
  test.use({ startLink: '/?pageName=MyFollowPage' });

  // Stops once TikTok has been asked for. The caller decides how to come back, and whether there
  // is an app to go to.
  const followAgain = async (page: Page) => {
    await page.getByRole('button', { name: 'Process' }).first().click();
    await page.getByRole('dialog').getByRole('button', { name: 'Follow again' }).click();
  };

  test('a follower who has left is reported, and believed when they are back', async ({ page, server }) => {
    const sheet = page.getByRole('dialog');
    await loseAnswer(page, '/cancel_feedback'); // the server knows it all the same, and so does the list
    const reported = page.getByRole('button', { name: 'Follow Under Verification' });
    // One follower is under verification from the start, so the reports bring it to 2 and then 3.
    // Both are pressed twice, yet the server must have received two requests in all.
    for (const count of [2, 3]) {
      await page.getByRole('button', { name: 'Cancel Unfollow Feedback' }).first().click();
      await sheet.getByRole('button', { name: 'Send feedback' }).dblclick();
      await expect(page.getByText('Berhasil')).toBeVisible();
      await expect(reported).toHaveCount(count);
    }
    expect(server.requests.filter(({ path }) => path.endsWith('/cancel_feedback'))).toHaveLength(2);

    // The other one, from the page of the followers that coins have brought.
    await page.getByText('In progress').click();
    await expect(page.getByText('Followers (4/10)')).toBeVisible();
    // Covered pages keep their buttons in the document, so the visible one has to be picked out
    // here and below.
    await page.getByRole('button', { name: 'Waiting for Follow Back' }).locator('visible=true').click();
    await sheet.getByRole('button', { name: 'Already' }).dblclick();
    await expect(page.getByText('Success', { exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'Back', exact: true }).locator('visible=true').click();
    await expect(page.getByRole('button', { name: 'Waiting for Follow Back' }).locator('visible=true')).toHaveCount(0);
  });

  test('who takes back what they said of a follower is heard', async ({ page, server }) => {
    // Keeps "Already" waiting while the page is left, opened anew and "Not Yet" is said.
    const release = await holdRequest(page, '/appeal_check');
    const say = async (answer: string) => {
      await page.getByRole('button', { name: 'Waiting for Follow Back' }).filter({ visible: true }).first().click();
      await page.getByRole('dialog').getByRole('button', { name: answer }).click();
    };
    await say('Already');
    await page.goBack();
    await followLink(page, 'MyFollowPage');
    await say('Not Yet');
    release();
    const said = () => server.requests.filter(({ path }) => path.endsWith('/appeal_check')).map(({ body }) => body);
    // The order counts: true has to reach the server before false. If the second answer overtook
    // the first, the one taken back would be the last word.
    await expect.poll(said).toEqual([true, false].map((checkStatus) => expect.objectContaining({ checkStatus })));
  });

  test('who is reported appeals, or follows again', async ({ page, server }) => {
    const sheet = page.getByRole('dialog');
    const waiting = page.getByText('Waiting for verification');
    const followBacks = () => server.requests.filter(({ path }) => path.endsWith('/resubmit'));
    await page.getByRole('tab', { name: 'Following (6)' }).click();
    await page.getByRole('button', { name: 'Process' }).first().click();
    await sheet.getByRole('button', { name: 'Appeal' }).click();
    await sheet.getByRole('button', { name: 'Confirm' }).dblclick();
    await expect(page.getByText('Appeal successful')).toBeVisible();
    // One was waiting before, and the appeal is the second. The double press on "Confirm" must not
    // make it more.
    await expect(waiting).toHaveCount(2);

    // Without the app there is nothing to come back from, so the return below must send nothing.
    // The two requests counted further down are the failed one and its repetition.
    server.phone.hasApps = false;
    await followAgain(page);
    await expect(page.getByText("You don't have the TikTok app yet")).toBeVisible();
    await comeBack(page);
    server.phone.hasApps = true;
    server.rules.push({ path: '/resubmit', nth: 1, status: 500 }); // the line is cut
    await followAgain(page);
    await page.getByRole('button', { name: 'Vantaro' }).click();
    await expect(page.getByText('may have gone through')).toBeVisible();
    // Coming back once more is enough to send the failed request again, without a press on any
    // button.
    await comeBack(page);
    await expect(waiting).toHaveCount(4); // the third one, and the word that says so
    expect(followBacks()).toHaveLength(2);

    // From now on it goes out without a word.
    await expect(waiting).toHaveCount(3);
    await comeBack(page);
    await expect.poll(followBacks).toHaveLength(3);
    // Gives a message time to appear. It would contain the same words and raise the count to 4.
    await page.waitForTimeout(300);
    await expect(waiting).toHaveCount(3);
  });

  test('who has followed again hears of no failure when only the answer was lost', async ({ page, server }) => {
    await page.getByRole('tab', { name: 'Following (6)' }).click();
    // The first request reaches the server, but the page does not learn of it and will send
    // another.
    await loseAnswer(page, '/resubmit');
    await followAgain(page);
    await page.getByRole('button', { name: 'Vantaro' }).click();
    await expect(page.getByText('may have gone through')).toBeVisible();
    // Listening starts before the return that causes the request, and is awaited later. Started
    // afterwards, it could miss a quick answer.
    const refusal = page.waitForResponse(/resubmit/); // the server has the first one
    await comeBack(page);
    // Makes sure that the server has really refused the second request. Otherwise the missing
    // "Failed" below would prove nothing.
    expect(await (await refusal).json()).not.toMatchObject({ code: 0 });
    await page.waitForTimeout(300);
    await expect(page.getByRole('alert').getByText('Failed')).toBeHidden();
    expect(server.requests.filter(({ path }) => path.endsWith('/resubmit'))).toHaveLength(2);
  });
});
