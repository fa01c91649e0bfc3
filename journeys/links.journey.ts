/*
 * Checks how links to videos are handed in for a campaign, through lost answers, corrections,
 * rejections and an ended session. Before each test the creator is given a participation in the
 * campaign that the start link opens. The tests then work on both ends: they type into the sheet
 * on the page, and move or reject works directly on the participation. What counts in the end is
 * mostly the list of works on the server, compared in full and in order, so that a doubled or
 * missing link shows.
 */
import { Participation } from '../server/world/Participation';
import { holdRequest } from './holdRequest';
import { expect, test } from './journey';
import { signInAs } from './signInAs';

const DRIVE_LINKS = 15;
const startLink = `/?pageName=DetailCampaignPage&id=${DRIVE_LINKS}`;
const [PAINTING, FRAME] = ['https://drive.google.com/file/d/painting', 'https://drive.google.com/file/d/frame'];

test.use({ startLink });

/** The creator takes part, and the account has passed. */
test.beforeEach(({ server: { creator, world } }) => {
  const task = world.campaigns.find(({ id }) => id === DRIVE_LINKS);
  // Stops here with a clear message, rather than later in a page that shows no campaign.
  if (!task) throw new Error('There is no such campaign');
  const campaign = new Participation(creator, task);
  campaign.moveOn();
  // Goes to the front, since the tests take the participation from index 0.
  creator.campaigns.unshift(campaign);
});

test('typed links outlast the agreement and a failure, and none is sent twice', async ({ page, server }) => {
  const [campaign] = server.creator.campaigns;
  const sheet = page.getByRole('dialog');
  await page.getByText('Upload Video Link').click();
  const upload = sheet.getByRole('button', { name: 'Upload' });
  await expect(upload).toBeDisabled();
  await sheet.getByLabel('Link 1').fill(PAINTING);
  await sheet.getByLabel('Link 2').fill(FRAME);
  // Opens the agreement, which closes the sheet; going back must bring it up again with both links
  // still typed in.
  await sheet.getByRole('link').click();
  await expect(sheet).toBeHidden();
  await page.goBack();

  campaign?.handIn([{ video: PAINTING }]); // it arrives, but the answer doesn't
  for (const path of ['/task/work/save', '/task/work/list', '/task/work/list'])
    server.rules.push({ path, nth: 1, status: 500 }); // nor can anybody look whether it has arrived
  await upload.click();
  await expect(page.getByText('may have gone through')).toBeVisible();
  await expect(upload).toBeHidden();
  await sheet.getByRole('button', { name: 'Try again' }).click();
  await expect(sheet.getByText('Video under review')).toBeVisible();
  // The first link turned out to have arrived, while the second never did and must still be in its
  // field.
  await expect(sheet.getByLabel('Link 2')).toHaveValue(FRAME);
  await upload.dblclick();
  await expect(page.getByText('uploaded successfully')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Link2' })).toBeVisible();
  // A repeated first link, or a second one doubled by the double press, would make this list
  // longer than two.
  expect(campaign?.works.map(({ video }) => video)).toEqual([PAINTING, FRAME]);
});

test('a link that is corrected while it is on its way counts once', async ({ page, server }) => {
  const sheet = page.getByRole('dialog');
  const upload = async (link: string) => {
    await sheet.getByLabel('Link 1').fill(link);
    await sheet.getByRole('button', { name: 'Upload' }).click();
  };
  // Has to be in place before the first upload, which then stays on its way while the sheet is
  // closed and opened again.
  const release = await holdRequest(page, '/task/work/save');
  await page.getByText('Upload Video Link').click();
  await upload(PAINTING);
  await page.goBack(); // closes the sheet
  await expect(sheet).toBeHidden();
  await page.getByText('Upload Video Link').click();
  // Let go only now, so that the reopened sheet has to take in the answer to a request sent before
  // it was closed.
  release();
  await expect(sheet.getByText('Video under review')).toBeVisible();
  await upload(FRAME);
  await expect(sheet).toBeHidden();
  // The correction replaces the first link instead of joining it, so one work remains.
  expect(server.creator.campaigns[0]?.works.map(({ video }) => video)).toEqual([FRAME]);
});

test('a rejected link is handed in again once its film is another one', async ({ page, server }) => {
  const [campaign] = server.creator.campaigns;
  const sheet = page.getByRole('dialog');
  const upload = async (place: number, link: string) => {
    await page.getByText('Upload Video Link').click();
    await sheet.getByLabel(`Link ${place}`).fill(link);
    await sheet.getByRole('button', { name: 'Upload' }).click();
  };
  await upload(1, PAINTING);
  await expect(sheet).toBeHidden();
  // Once rejected, the first work no longer stands in the way of the same link in the second
  // place.
  campaign?.rejectWork('Too dark');

  server.rules.push({ path: '/task/work/save', nth: 1, status: 500 }); // the line is cut
  await upload(2, PAINTING);
  await expect(page.getByText('may have gone through')).toBeVisible();
  await expect(sheet.getByLabel('Link 2')).toHaveValue(PAINTING);
  await sheet.getByRole('button', { name: 'Upload' }).click();
  await expect(sheet).toBeHidden();
  // Two equal links are right here: the rejected work and the new one. The failed attempt in
  // between has added nothing.
  expect(campaign?.works.map(({ video }) => video)).toEqual([PAINTING, PAINTING]);
});

test('whoever has to sign in again finds what they typed', async ({ page, server }) => {
  // Waiting starts before the click, as the answer could otherwise be over before anybody listens.
  // It is awaited further down.
  const loaded = page.waitForResponse(/task\/work\/list/); // or the list would find out that the session has ended
  await page.getByText('Upload Video Link').click();
  await page.getByLabel('Link 1').fill(PAINTING);
  await loaded;
  // The page still holds the old token, so the upload is the request that runs into the ended
  // session.
  server.creator.token = 'another';
  await page.getByRole('button', { name: 'Upload', exact: true }).click();
  await signInAs(page, server.creator.profile.name);
  await expect(page.getByLabel('Link 1')).toHaveValue(PAINTING);
  await page.getByRole('button', { name: 'Upload', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Link1' })).toBeVisible();
});

test.describe('in Thailand', () => {
  test.use({ country: 'TH', language: 'th' });

  test('a rejected link is replaced, and leads to the bonus', async ({ page, server }) => {
    const [campaign] = server.creator.campaigns;
    campaign?.handIn([{ video: PAINTING }, { video: FRAME }]);
    campaign?.rejectWork('มืดเกินไป', 'ถ่ายใกล้หน้าต่าง');
    await page.getByText('เคล็ดลับปรับปรุงวิดีโอ').click();
    await expect(page.getByText('ถ่ายใกล้หน้าต่าง')).toBeVisible();
    // The added 2 makes it a different link from the rejected one.
    await page.getByLabel('ลิงก์ 1').fill(`${PAINTING}2`);
    await page.getByRole('button', { name: 'อัปโหลด', exact: true }).click();
    await expect(page.getByText('เคล็ดลับปรับปรุงวิดีโอ')).toBeHidden();
    expect(campaign?.works.map(({ video }) => video)).toEqual([`${PAINTING}2`, FRAME]);
    // Replacing a rejected link has to work without the call that hands in new ones.
    expect(server.requests.filter(({ path }) => path.endsWith('/task/work/save'))).toEqual([]);

    campaign?.moveOn();
    campaign?.moveOn();
    // Loads the page anew, since the participation was moved on behind its back.
    await page.goto(server.hosts.app + startLink);
    await expect(page.getByText('1,040เข้าสู่บัญชีแล้ว')).toBeVisible();
    await page.getByText('ดูลิงก์วิดีโอ').click();
    await expect(page.getByLabel('ลิงก์ 1')).not.toBeEditable();
  });
});
