/*
 * Hands in videos for a campaign the way a creator does: authorize at TikTok, tick videos,
 * confirm. The brand's part is played directly on the server's campaign with `handIn`,
 * `rejectWork` and `moveOn`, which the open page doesn't take part in; some tests therefore load
 * it again, while others check that it finds out by itself. Faults come from `server.rules`,
 * `loseAnswer` or a changed token, and the outcome is read from the page and from the campaign's
 * `works`.
 */
import type { Page } from '@playwright/test';
import type { Person } from '../server/world/Person';
import { worksFor } from '../server/world/tiktokVideos';
import { expect, test } from './journey';
import { loseAnswer } from './loseAnswer';
import { signInAs } from './signInAs';

const CAMPAIGN = '/?pageName=DetailCampaignPage&id=4';

test.use({ startLink: CAMPAIGN });

/** Lets the application ask TikTok for the creator's videos. */
async function authorize(page: Page, { profile }: Person) {
  await page.getByRole('button', { name: 'Upload Video' }).click();
  await page.getByRole('button', { name: 'Authorize Now' }).click();
  // The consent is given inside TikTok's frame, by clicking the name of the creator.
  await page.frameLocator('iframe').getByText(profile.name).click();
}

/**
 * Places count from zero in the order of the list, and the clicks follow the order of the
 * arguments. A click on a ticked box would take the tick away.
 */
const choose = async (page: Page, ...places: number[]) => {
  for (const place of places) await page.getByRole('checkbox').nth(place).click();
};

const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm' }).click();
/**
 * Dialogs can lie on top of each other; the last one in the document is meant.
 */
const close = (page: Page) => page.getByRole('dialog').last().getByLabel('Close').click();

for (const country of ['ID', 'TH'] as const)
  test.describe(`in ${country}`, () => {
    test.use({ country });

    test('hands videos in, replaces what was rejected or deleted, and gets the bonus', async ({ page, server }) => {
      const [campaign] = server.creator.campaigns;
      await authorize(page, server.creator);
      // The third click, on place 1, finds the limit reached, so the count stays at (2/2). Of the
      // two videos chosen one is too short, which leaves a single success below.
      await choose(page, 0, 2, 1); // the campaign takes two
      await expect(page.getByText('(2/2)')).toBeVisible();
      await confirm(page);
      await expect(page.getByText('Video duration does not meet the requirements：≥20s')).toBeVisible();
      await expect(page.getByText('Upload successful')).toHaveCount(1);
      await close(page);

      // The type allows for a creator without campaigns, hence the optional calls here and below.
      campaign?.rejectWork('Too dark', 'Film by a window');
      await authorize(page, server.creator);
      await choose(page, 0);
      await confirm(page);
      await close(page);
      await page.getByText('Tips for Video Optimization').click();
      await expect(page.getByText('Film by a window')).toBeVisible();
      await page.getByRole('button', { name: 'delete' }).click();
      // The first click asks for confirmation, which brings a second button of the same name; that
      // one comes last.
      await page.getByRole('button', { name: 'delete' }).last().click();
      await expect(page.getByText('Deleted successfully')).toBeVisible();
      await expect(page.getByText('Free Video Promotion', { exact: true })).toBeHidden();

      campaign?.handIn(worksFor(campaign));
      // The names merely label the three steps; `moveOn` isn't given them.
      for (const _ of ['review', 'online', 'bonus']) campaign?.moveOn();
      // The steps above were taken on the server, so the page is loaded anew to show them.
      await page.goto(server.hosts.app + CAMPAIGN);
      await expect(page.getByText('Bonus Has Been Added to Wallet')).toBeVisible();
      await page.getByRole('button', { name: 'View All Videos' }).click();
      await expect(page.getByText('Video has been reviewed successfully')).toHaveCount(3);
    });
  });

test('the list of videos says what the brand has decided since the page was opened', async ({ page, server }) => {
  const [campaign] = server.creator.campaigns;
  campaign?.handIn(worksFor(campaign).slice(0, 1));
  await page.goto(server.hosts.app + CAMPAIGN);
  await expect(page.getByText('Free Video Promotion', { exact: true })).toBeVisible();
  // Happens after the page has shown the video, so what it loaded at first is outdated when the
  // video is clicked.
  campaign?.rejectWork('Too dark', 'Film by a window');
  await page.getByRole('button', { name: campaign?.works[0]?.description }).click();
  await expect(page.getByText('Film by a window')).toBeVisible();
  await expect(page.getByRole('button', { name: 'delete' })).toBeHidden();
});

/** A clipboard of the page's own: journeys that are played side by side share the machine's. */
const copy = (page: Page, text: string) =>
  page.evaluate((text) => void Object.assign(navigator.clipboard, { readText: async () => text }), text);

test('a video code is pasted, and can be replaced', async ({ page, server }) => {
  const [campaign] = server.creator.campaigns;
  campaign?.handIn(worksFor(campaign).slice(0, 1));
  await page.goto(server.hosts.app + CAMPAIGN);
  await page.getByText('Free Video Promotion', { exact: true }).click();
  const paste = page.getByRole('button', { name: 'Paste' });
  // Has to follow the `goto`: a new document would bring back the browser's own clipboard.
  await copy(page, '');
  await paste.click();
  await expect(page.getByText('copy the video code first')).toBeVisible();
  await copy(page, '#first=');
  await paste.click();
  await expect(page.getByText('#first=')).toBeVisible();

  await page.getByRole('button', { name: 'Edit' }).click();
  await copy(page, '#second=');
  await paste.click();
  await expect(page.getByText('#second=')).toBeVisible();
  // The second code has taken the place of the first on the same work.
  expect(campaign?.works[0]?.code).toBe('#second=');
});

test('says why TikTok gives no videos, and asks again', async ({ page, server }) => {
  // The faults strike one after the other: the first authorization fails at the token, the second
  // gets past it and fails at the list of videos. The former needs a new authorization, for the
  // latter "Try again" is enough.
  server.rules.push(
    { path: '/tiktok_user_token_v2', nth: 1, code: 641 },
    { path: '/v2/video/list/', nth: 1, status: 500 },
  );
  await authorize(page, server.creator);
  await expect(page.getByText('Please log in to TikTok first')).toBeVisible();
  await authorize(page, server.creator);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('checkbox').first()).toBeVisible();
});

test('what is ticked stays ticked until it has arrived, and is never sent twice', async ({ page, server }) => {
  await authorize(page, server.creator);
  await choose(page, 0, 1);
  await page.getByText('Vantaro Campaign Agreement').click();
  // Proves that the list has really been left, so that going back has to restore the ticks.
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await page.goBack();

  server.rules.push({ path: '/oss/upload', status: 500 });
  await confirm(page);
  await expect(page.getByText('System is experiencing issues')).toBeVisible();
  // The upload works from here on; the next fault is the lost answer to the saving.
  server.rules.length = 0;

  await loseAnswer(page, '/task/work/save');
  // Nothing is ticked again: what was chosen at the start goes out now.
  await confirm(page);
  await expect(page.getByText('Video uploaded successfully')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  // Two ticks make two works. Had the lost answer led to sending them again, there would be more.
  expect(server.creator.campaigns[0]?.works).toHaveLength(2);
});

test('who hands in two videos, of which one gets no further, is not told of success', async ({ page, server }) => {
  // Hits one of the two uploads; the other must arrive regardless.
  server.rules.push({ path: '/oss/upload', nth: 1, status: 500 });
  await authorize(page, server.creator);
  await choose(page, 0, 1);
  await confirm(page);
  await expect(page.getByText('System is experiencing issues')).toBeVisible();
  await expect(page.getByText('Upload successful')).toHaveCount(1);
  expect(server.creator.campaigns[0]?.works).toHaveLength(1);
});

test('who is too late learns it from the campaign', async ({ page, server }) => {
  await authorize(page, server.creator);
  await choose(page, 0);
  // The campaign ends while the list is open, so the page learns of it through the confirmation.
  server.creator.campaigns[0]?.moveOn('No video came');
  await confirm(page);
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await page.getByRole('button', { name: 'Failed to Join the Campaign' }).click();
  await expect(page.getByText('No video came')).toBeVisible();
});

test('whoever has to sign in again finds what they ticked', async ({ page, server }) => {
  await authorize(page, server.creator);
  await choose(page, 1);
  // Changed after the videos have been listed, so it is the confirmation that meets the ended
  // session.
  server.creator.token = 'another';
  await confirm(page);
  await signInAs(page, server.creator.profile.name);
  // Confirms without choosing again, which works only if the tick has outlasted the sign-in.
  await confirm(page);
  await expect(page.getByText('Upload successful')).toBeVisible();
});
