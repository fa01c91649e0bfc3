/*
 * Follows posts of the community through likes, comments, replies and moderation. A list stays in
 * the page below the post that was opened from it, hence the many uses of `first` for the list and
 * `last` for the post. The tests compare both places, and count requests in `server.requests` to
 * show that a double tap or a closed sheet sends nothing extra. Requests are delayed, held or cut
 * off before the tap concerned, to see where a late result ends up.
 */
import type { Locator, Page } from '@playwright/test';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

const write = (page: Page) => page.getByRole('button', { name: 'Write a comment...' }).click();
const send = (page: Page) => page.getByRole('button', { name: 'Send', exact: true });
/**
 * Compares the end of the path, so the test need not know what stands before it.
 */
const sent = (requests: { path: string }[], path: string) => requests.filter((request) => request.path.endsWith(path));

test('what a user does with a post shows in the list that led to it, too', async ({ page, server }) => {
  // The delay makes the second click of the double click arrive while the first like is still on
  // its way. The other rule makes its request fail, so the new numbers in the list cannot come
  // from there.
  server.rules.push({ path: '/api/praise', delay: 150 }, { path: '/api/social-news', status: 500 });
  await page.getByRole('tab', { name: 'Community' }).click();
  const inList = page.getByRole('button', { name: 'Like 342' }).first();
  await inList.waitFor();
  await page.getByText('Aku coba ganti 3 detik pertama').click();

  // The list below holds the same button, and `last` picks the one of the post.
  await page.getByRole('button', { name: 'Like 342' }).last().dblclick();
  // Asks for the number and the state together: 342 has become 343, and the button is marked as
  // selected.
  const liked = page.getByRole('button', { name: 'Like 343' }).and(page.locator('[aria-selected=true]'));
  await expect(liked.last()).toBeVisible();
  await write(page);
  await page.getByPlaceholder('Write a comment...').fill('Mantap, Kak!');
  await send(page).dblclick();
  await expect(page.getByText('Comment published.')).toBeVisible();
  await expect(page.getByText('Mantap, Kak!')).toBeVisible();
  // Double clicks on "Like" and "Send" must each come to one request. A second like could take
  // back the first, and a second comment would be published twice.
  expect(sent(server.requests, '/praise')).toHaveLength(1);
  expect(sent(server.requests, '/comments/publish')).toHaveLength(1);

  await page.goBack();
  // Without `first` the locator has to match a single button, so the post must be gone and the
  // list alone remain.
  await expect(liked).toBeVisible();
  await expect(page.getByRole('button', { name: 'Comment 4' }).first()).toBeVisible();
  // The list was asked for once, at the start, so its new numbers were not fetched again.
  expect(sent(server.requests, '/recommend')).toHaveLength(1);
});

test('a comment that arrives late shows to whoever has come back to the post', async ({ page }) => {
  // Has to be set up before "Send" is pressed. The comment then waits until `answer` is called.
  const answer = await holdRequest(page, '/comments/publish');
  await page.getByRole('tab', { name: 'Community' }).click();
  const post = page.getByText('Aku coba ganti 3 detik pertama').first();
  await post.click();
  await write(page);
  await page.getByPlaceholder('Write a comment...').fill('Mantap, Kak!');
  await send(page).click();
  await page.goBack();
  await post.click();
  // The comments of the reopened post must be there before the answer is let go, so the late one
  // has to join a list that is already shown.
  await expect(page.getByText('Simpan dulu').first()).toBeVisible();
  answer();
  await expect(page.getByText('Mantap, Kak!')).toBeVisible();
});

test.describe('on the page of a post', () => {
  test.use({ startLink: '/?pageName=CommunityDetailPage&id=12&taskId=-1' });

  test('a comment that fails is there again for the next try', async ({ page, server }) => {
    // Just the first attempt is refused, so the second one can succeed with the same text.
    server.rules.push({ path: '/comments/publish', code: 1001, nth: 1 });
    await write(page);
    await page.getByPlaceholder('Write a comment...').fill('Aku ikut!');
    // Enter sends as well as the button, which the second attempt uses.
    await page.getByPlaceholder('Write a comment...').press('Enter');
    await expect(page.getByText('Failed to publish the comment.')).toBeVisible();
    await expect(page.locator(':focus-visible')).toHaveCount(0); // no frame stays on the page

    await write(page);
    await expect(page.getByPlaceholder('Write a comment...')).toHaveValue('Aku ikut!');
    await send(page).click();
    await expect(page.getByText('Comment published.')).toBeVisible();
    await expect(page.getByText('Comment 25')).toBeVisible();
  });

  test('whatever closes the sheet sends nothing, and keeps what was typed', async ({ page, server }) => {
    await write(page);
    const input = page.getByPlaceholder('Write a comment...');
    await input.fill('Belum sel');
    await page.waitForTimeout(300); // earlier, it would be the second tap on what has opened the sheet
    await page.getByRole('button', { name: 'Close' }).click(); // the place beside it
    await expect(input).toBeHidden();
    await write(page);
    // Closing by the place beside the sheet keeps the text. The step back below tries the second
    // way to close it.
    await expect(input).toHaveValue('Belum sel');
    await page.goBack();
    await expect(input).toBeHidden();
    // Checked after both ways of closing, so neither of them may have sent the unfinished text.
    expect(sent(server.requests, '/comments/publish')).toEqual([]);
  });

  test('answers stand below their comment, as soon as all of them are shown', async ({ page, server }) => {
    const question = page.getByRole('button', { name: /Jamnya kapan/ });
    await scrollTo(page, question);
    await expect(page.getByText('Pas!')).toBeVisible();
    await expect(page.getByText('Kamis aku bisa')).toBeHidden();
    // Several comments offer more replies. Matches of `:below` are sorted by distance, so `first`
    // gives the button nearest below the given text.
    const moreBelow = (text: string) => page.locator(`:text("See more replies"):below(:text("${text}"))`).first();
    await moreBelow('Pas!').click();
    // Showing more replies moves what stands below them, so the next button has to be found and
    // brought into place again.
    await scrollTo(page, moreBelow('Aku juga pilih Sabtu'));
    await moreBelow('Aku juga pilih Sabtu').click({ delay: 300 }); // a quicker one would be a double tap
    const last = page.getByRole('button', { name: /alarm sudah dipasang/ });
    await scrollTo(page, last);
    await last.click();
    await page.getByPlaceholder('Reply @').fill('Sampai Kamis!');
    await send(page).click();
    await expect(page.getByRole('button', { name: /Sampai Kamis!/ })).toBeVisible();
    // The reply was written to an answer, but it is kept with the question: 14 is the number of
    // replies there once it is sent.
    expect(
      server.community.posts[11]?.comments.find(({ content }) => content.startsWith('Jamnya'))?.replies,
    ).toHaveLength(14);
  });
});

/** Scrolls until it is in the middle of the page: what still moves takes no press. */
async function scrollTo(page: Page, target: Locator) {
  await page.mouse.move(200, 400);
  // Rows further down may not exist before the list has been scrolled, so wheel and check are
  // repeated together. The wheel turns at least once, even if the target is there already, and the
  // last step makes up for what was passed.
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(target).toBeVisible({ timeout: 200 });
  }).toPass();
  await target.evaluate((element) => element.scrollIntoView({ block: 'center' }));
}

test.describe('a guest', () => {
  test.use({ role: 'nobody', startLink: '/?pageName=CommunityDetailPage&id=2&taskId=-1' });

  test('signs in to comment, and finds what was typed', async ({ page, server }) => {
    await expect(page.getByRole('button', { name: 'More' })).toBeHidden();
    await write(page);
    await page.getByPlaceholder('Write a comment...').fill('Terima kasih!');
    // A guest may type, but sending leads to the sign-in first.
    await send(page).click();
    await signInAs(page, 'Sinta Maharani');
    await write(page);
    await expect(page.getByPlaceholder('Write a comment...')).toHaveValue('Terima kasih!');
    await send(page).click();
    await expect(page.getByText('Comment published.')).toBeVisible();
    // One request in all: the guest's own tap on "Send" has not reached the server, and neither
    // has the sign-in sent the comment by itself.
    expect(sent(server.requests, '/comments/publish')).toHaveLength(1);
  });
});

test.describe('a moderator', () => {
  test.use({ role: 'dervan', startLink: '/?pageName=community' });

  test('deletes a comment, and rejects a post, which leaves the list', async ({ page }) => {
    const inList = page.getByText('Aku coba ganti 3 detik pertama').first();
    await inList.click();
    const comment = page.getByRole('button', { name: /Simpan dulu/ });
    await scrollTo(page, comment);
    // Holding the press for 800 ms makes it a long one, which brings up the choice to delete.
    await comment.click({ delay: 800 });
    await page.getByRole('button', { name: 'delete' }).click();
    await expect(page.getByText('Deleted successfully.')).toBeVisible();
    await expect(comment).toBeHidden();

    await loseAnswer(page, '/audit'); // the post is gone all the same, but nobody can tell
    await page.getByRole('button', { name: 'More' }).click();
    await page.getByRole('button', { name: 'Reject' }).click();
    await page.getByRole('button', { name: 'Okay' }).click();
    await expect(page.getByText('may have gone through')).toBeVisible();
    await page.goBack();
    // The list has to be on top again, as a post also counts as hidden while another page covers
    // it.
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    await expect(inList).toBeHidden();
  });

  test('rejects a post that is a tip, too: it leaves both lists', async ({ page }) => {
    const post = page.getByText('Pengajuan sampelku ditolak');
    await page.getByRole('tab', { name: 'Vantaro Tips' }).click();
    // Loads the list of tips before the post is rejected. Otherwise it would be fetched afterwards
    // without the post, and would prove nothing about rows already shown.
    await expect(post.last()).toBeVisible();
    await page.getByRole('tab', { name: 'Community' }).first().click();
    await post.first().click();
    await page.getByRole('button', { name: 'More', exact: true }).click();
    await page.getByRole('button', { name: 'Reject' }).click();
    await page.getByRole('button', { name: 'Okay' }).click();
    await expect(page.getByText('Operation successful')).toBeVisible();
    await page.getByRole('tab', { name: 'Vantaro Tips' }).click();
    // A count of 0 covers both lists, while a check for visibility would overlook a row left in
    // the tab that is not shown.
    await expect(post).toHaveCount(0);
  });

  test('who has gone on meanwhile finds no other page closed', async ({ page }) => {
    const answer = await holdRequest(page, '/audit');
    await page.getByText('Aku coba ganti 3 detik pertama').first().click();
    await page.getByRole('button', { name: 'More' }).click();
    await page.getByRole('button', { name: 'Reject' }).click();
    await page.getByRole('button', { name: 'Okay' }).click();
    // Leaves the post while its rejection is still held, and opens another one. The success that
    // then arrives must not close the page that is on top by now.
    await page.goBack();
    await page.getByText('Pengajuan sampelku ditolak').first().click();
    answer();
    await expect(page.getByText('Operation successful')).toBeVisible();
    // This number of comments belongs to the second post, which shows that it is still open.
    await expect(page.getByText('Comment 10')).toBeVisible();
  });
});
