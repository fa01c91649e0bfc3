/*
 * Publishes pictures and videos through the phone's gallery and checks what reaches the server
 * when uploads fail, answers are slow, the user changes or the application wants to restart. The
 * helpers choose the files and fill in the title; the tests press the upload button themselves,
 * since the moment of that press matters. Rules and held requests are put in place before the step
 * they are to affect. Results are read both from the page and from the requests and posts the
 * server has recorded.
 */
import type { Page } from '@playwright/test';
import { followLink } from './followLink';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { signInAs } from './signInAs';

test.use({ role: 'tollan', startLink: '/?pageName=PublishPage' });

const PICTURES = ['lip-tint', 'tumbler', 'hand-fan'].map((name) => `server/content/videos/${name}.jpg`);

/** Chooses files in the phone's gallery. */
async function choose(page: Page, files: string[]) {
  // Starts listening before the press and awaits the result after it. Awaiting here would block
  // for ever, and listening later could miss the event.
  const gallery = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Choose from the gallery' }).click();
  await (await gallery).setFiles(files);
}

async function writePost(page: Page, text: string) {
  await page.getByRole('button', { name: 'Photo' }).click();
  await choose(page, PICTURES);
  // The third picture shows that the whole choice has arrived before the title is written.
  await expect(page.getByRole('button', { name: 'Picture 3' })).toBeVisible();
  await page.getByLabel('Add a title').fill(text);
}

const openAgain = (page: Page) => followLink(page, 'PublishPage');

test('a post is published once, without the picture that fails', async ({ page, server }) => {
  const failure = { path: '.jpg', method: 'PUT', nth: 2, status: 500 } as const;
  // The delay holds back the answer to the post, so a second one sent meanwhile would be recorded
  // too.
  server.rules.push(failure, { ...failure }, { path: '/publish', delay: 150 }); // the second picture, and its repetition
  await writePost(page, 'Favoritku');
  await page.getByRole('button', { name: 'Upload' }).dblclick();
  await expect(page.getByText('Some images were published successfully')).toBeVisible();

  // The double press may lead to one request only.
  expect(server.requests.filter(({ path }) => path.endsWith('/publish'))).toHaveLength(1);
  const [post] = server.creator.posts;
  // Of three pictures one fails, so exactly two addresses must remain in the post.
  expect(post?.body).toMatchObject({ content: 'Favoritku', resourceUrlList: [expect.any(String), expect.any(String)] });
  // Fetches each address, since a well-formed one could still lead to nothing.
  for (const url of post?.body.resourceUrlList ?? []) expect((await page.request.get(url)).ok()).toBe(true);
});

test('a text that could not be published is found again, and only one post is sent at a time', async ({
  page,
  server,
}) => {
  // The first post is refused, but only after a second. In that time the test opens the page again
  // and tries to send another text.
  server.rules.push({ path: '/publish', nth: 1, code: 1001, delay: 1000 });
  await writePost(page, 'Favoritku');
  await page.getByRole('button', { name: 'Upload' }).click();
  await openAgain(page);
  await page.getByLabel('Add a title').fill('Lagi');
  await page.getByRole('button', { name: 'Upload' }).click();
  await expect(page.getByText('Publishing in progress')).toBeVisible();

  await expect(page.getByText('Failed to publish')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Okay' }).click();
  await openAgain(page);
  // The text that failed comes back, not the second one, which was turned away while the first was
  // on its way.
  await expect(page.getByLabel('Add a title')).toHaveValue('Favoritku');
});

test('nothing is published in the name of the next user', async ({ page, server }) => {
  // Holds the picture uploads until the returned function is called, so the post is still
  // unfinished when the user changes.
  const finishUpload = await holdRequest(page, '/app/images/**');
  await writePost(page, 'Favoritku');
  await page.getByRole('button', { name: 'Upload' }).click();
  // The server now expects another token, so the session in the browser no longer holds and the
  // next page asks for a sign-in.
  server.creator.token = 'another';
  await followLink(page, 'AddrList');
  const other = server.world.people.find(({ role }) => role === 'marbel');
  await signInAs(page, other?.profile.name ?? '');
  await openAgain(page);
  await expect(page.getByLabel('Add a title')).toHaveValue('');
  // Listens before the uploads are released, as the answer could otherwise arrive before anyone
  // waits for it.
  const upload = page.waitForResponse((response) => response.request().method() === 'PUT');
  finishUpload();
  await upload;
  // That nothing happens can't be awaited. Without this pause the two checks below would pass
  // before a wrong post had time to go out.
  await page.waitForTimeout(300);
  await expect(page.getByText('Failed to publish')).toBeHidden(); // it is none of this user's business
  expect(server.requests.filter(({ path }) => path.endsWith('/publish'))).toEqual([]);
});

test('without permission the user learns where to give it', async ({ page, server }) => {
  server.phone.galleryOpen = false;
  await page.getByRole('button', { name: 'Photo' }).click();
  await page.getByRole('button', { name: 'Activate' }).click();
  // Compares the whole list, so opening the settings twice would fail as well.
  await expect.poll(() => server.phone.opened).toEqual(['app-settings:']);
});

test.describe('whoever may not publish', () => {
  test.use({ role: 'wenlo' });

  test('has nothing to do here', async ({ page }) => {
    await expect(page.getByText("Oops... it's empty.")).toBeVisible();
    await expect(page.getByLabel('Add a title')).toBeHidden();
  });
});

test.describe('on a bad line', () => {
  // The start link of the whole file would open the publishing page before the test could push its
  // rule.
  test.use({ startLink: '/' });

  test('a publisher can ask again for the right', async ({ page, server }) => {
    server.rules.push({ path: '/user/white', nth: 1, status: 500 });
    await openAgain(page);
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByLabel('Add a title')).toBeVisible();
  });
});

test.describe('from the community', () => {
  test.use({ startLink: '/?pageName=community' });

  test('a video is published though its cover fails, and shown to others after a day', async ({ page, server }) => {
    const failure = { path: '.jpg', method: 'PUT', status: 500 } as const;
    // The cover fails at each attempt, having no nth. The slow video leaves 2.5 seconds to see the
    // progress and to press the button again.
    server.rules.push(failure, { path: '.mp4', method: 'PUT', delay: 2500 });
    await page.getByRole('button', { name: 'Upload' }).click();
    await page.getByText('Video', { exact: true }).click();
    await choose(page, ['server/content/videos/lip-tint.mp4']);
    await page.getByLabel('Add a title').fill('Warna segar');
    // Several buttons match this name here, and a click on more than one match is an error, so the
    // last one is taken.
    await page.getByRole('button', { name: 'Upload' }).last().click();
    await expect(page.getByText('Uploading...')).toBeVisible();
    await page.getByRole('button', { name: 'Upload' }).click();
    await expect(page.getByText('Publishing in progress')).toBeVisible();
    await expect(page.getByText('Published successfully')).toBeVisible();
    await expect(page.getByText('Uploading...')).toBeHidden();

    // Lets the server's world go on before the reload, so the community is asked for afresh and
    // can contain the video.
    server.creator.moveOn();
    await page.reload();
    await page.getByRole('tab', { name: 'Community' }).click();
    await page.getByText('Warna segar').click();
    // The width stays 0 until the browser has read the video's metadata, so this proves that the
    // file really loads.
    await expect(page.locator('video')).toHaveJSProperty('videoWidth', 540);
  });

  test('a restart waits until a post has gone that was begun while its package was found', async ({ page, server }) => {
    server.phone.newPackage = 'v12';
    // Both requests are held before the reload, which would otherwise let the search for the
    // package slip through.
    const findPackage = await holdRequest(page, '/_control/package*');
    const finishUpload = await holdRequest(page, '/app/images/**');
    const asked = page.waitForRequest('**/_control/package*');
    await page.reload();
    await page.getByRole('tab', { name: 'Community' }).click();
    // Makes sure the search has begun before the post is started; this order is what the test is
    // about.
    await asked;
    await page.getByRole('button', { name: 'Upload' }).click();
    await writePost(page, 'Favoritku');
    findPackage();
    const restart = page.getByRole('button', { name: 'Restart' });
    await page.waitForTimeout(1500); // longer than a package waits for nothing
    await expect(restart).toBeHidden();
    await page.getByRole('button', { name: 'Upload' }).last().click();
    await expect(page.getByText('Uploading...')).toBeVisible();
    // The package has been found by now, so a restart offered too early would show within this
    // pause. Only the finished upload may bring it.
    await page.waitForTimeout(1500);
    await expect(restart).toBeHidden();
    finishUpload();
    await expect(page.getByText('Published successfully')).toBeVisible();
    await expect(restart).toBeVisible();
  });
});
