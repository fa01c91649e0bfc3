/*
 * Runs single jobs against a replaced upload and a replaced publication, and checks what `run`
 * gives, what is published and what the user reads. Each test starts with user 1 signed in and
 * both requests working. A test that needs another ending changes one of them before it runs the
 * job. A job notes its owner when it is made, so the sign-in has to come first.
 */
import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import type { UserInfo } from '@/app/session/UserInfo';
import { UserModel } from '@/app/session/UserModel';
import type { MediaFile, PickedMedia } from '@/platform/PickedMedia';
import { Toast } from '@/ui/overlays/Toast';
import { CommunityApi } from '../CommunityApi';
import { PostKind } from '../records';
import { PublishJob } from './PublishJob';
import { Silence, uploadMedia } from './uploadMedia';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));
// The real `Silence` is kept, because the job recognizes a dead line by that class.
jest.mock('./uploadMedia', () => ({ ...jest.requireActual('./uploadMedia'), uploadMedia: jest.fn() }));
jest.useFakeTimers(); // the toasts'

/**
 * The widths differ between files, to show which one gave the cover its size.
 */
const file = (uri: string, width = 10): PickedMedia => ({ uri, type: '', width, height: 20, size: 100 });
const publish = jest.spyOn(CommunityApi, 'publish');
const signIn = (userId: number) => {
  UserModel.saveToken(`of ${userId}`);
  UserModel.saveUserInfo({ userId } as UserInfo);
};

/** Uploads fail for files whose name says so. */
beforeEach(() => {
  signIn(1);
  publish.mockReset().mockResolvedValue(null);
  jest
    .mocked(uploadMedia)
    .mockReset()
    .mockImplementation(async ({ uri, size }, onProgress) => {
      // Progress comes before the failure, so a lost file counts as sent too.
      onProgress(size);
      if (uri.includes('lost')) throw new Error('offline');
      return `https://files/${uri}`;
    });
});

const jobFor = (kind: number, media: PickedMedia[], cover?: MediaFile) =>
  new PublishJob({ kind, text: 'Halo', media, cover });

// The columns are the pictures, the names that arrive, the width of the cover and the toast. The
// cover's size is that of the first picture to arrive: 30 when the one before it is lost.
test.each<[string, PickedMedia[], string[], number | undefined, string]>([
  ['all', [file('1'), file('2', 30)], ['1', '2'], 10, 'Published successfully, please wait for the review.'],
  ['but the first', [file('lost'), file('2', 30)], ['2'], 30, 'Some images were published successfully'],
  ['none', [file('lost'), file('lost too')], [], undefined, 'Failed to upload the files'],
])('of the pictures %s arrive', async (_, pictures, arrived, coverWidth, toast) => {
  // The toast outlives a test, so an old one could pass for the new.
  Toast.closeToast();
  const job = jobFor(PostKind.pictures, pictures);
  expect(await job.run()).toBe(arrived.length > 0);
  if (arrived.length === 0) expect(publish).not.toHaveBeenCalled();
  else {
    const resourceUrlList = arrived.map((name) => `https://files/${name}`);
    expect(publish).toHaveBeenCalledWith(expect.objectContaining({ resourceUrlList, coverWidth, content: 'Halo' }));
  }
  expect(Toast.text).toContain(toast);
  // A second attempt replaces the bytes of the first and adds none, so lost files end at 100 as
  // well.
  expect(job.percent).toBe(100);
});

/**
 * Only the size varies here. The rest has to match to the letter, as the job builds the address by
 * hand.
 */
const still = (size: string) => `https://files/a.mp4?x-oss-process=video/snapshot,t_700,${size},m_fast`;

// The size goes with the cover that is used: 50 for the uploaded one, 10 from the video when that
// is lost. A video that gives 0 for both sides gets a still of 600 by 600.
test.each<[string, PickedMedia, MediaFile | undefined, object]>([
  ['its cover', file('a.mp4'), file('cover', 50), { coverUrl: 'https://files/cover', coverWidth: 50 }],
  [
    'a still in place of a lost cover',
    file('a.mp4'),
    file('lost', 50),
    { coverUrl: still('w_10,h_20'), coverWidth: 10 },
  ],
  ['a still of a usual size', { ...file('a.mp4', 0), height: 0 }, undefined, { coverUrl: still('w_600,h_600') }],
])('a video gets %s', async (_, video, cover, expected) => {
  expect(await jobFor(PostKind.video, [video], cover).run()).toBe(true);
  expect(publish).toHaveBeenCalledWith(
    expect.objectContaining({ resourceUrlList: ['https://files/a.mp4'], ...expected }),
  );
});

test('a lost video publishes nothing', async () => {
  // The cover could be uploaded, but the video goes first and its loss ends the job.
  const job = jobFor(PostKind.video, [file('lost.mp4')], file('cover'));
  expect(await job.run()).toBe(false);
  expect(job.state).toBe('community.videoUploadFailed');
  expect(uploadMedia).toHaveBeenCalledTimes(2); // the second is the repetition
});

test('a dead line ends it before the second file', async () => {
  // Two silences in a row leave the loop over the pictures, so there are two calls and not four.
  jest.mocked(uploadMedia).mockRejectedValue(new Silence());
  const job = jobFor(PostKind.pictures, [file('1'), file('2')]);
  expect(await job.run()).toBe(false);
  expect(job.state).toBe('community.uploadFailed');
  expect(uploadMedia).toHaveBeenCalledTimes(2);
});

// The upload works in both rows. Only a missing answer leaves open whether the post has arrived,
// and the user has to know that before trying again.
test.each([
  [1001, 'Failed to publish.'],
  [NO_ANSWER, 'Your request may have gone through all the same.'],
])('a publication that ends with the code %i', async (code, toast) => {
  publish.mockRejectedValue(new RequestFailure(code, ''));
  expect(await jobFor(PostKind.pictures, [file('1')]).run()).toBe(false);
  expect(Toast.text).toContain(toast);
});

// An error of the program itself has to be logged, once, while the user reads of an ordinary
// failure.
test('a mistake of ours is no dead line', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const mistake = new TypeError('x is undefined');
  publish.mockRejectedValue(mistake);
  expect(await jobFor(PostKind.pictures, [file('1')]).run()).toBe(false);
  expect(log.mock.calls).toEqual([[mistake]]);
  log.mockRestore();
});

test.each([
  ['another user never hears of it', () => signIn(2), ''],
  ['whoever has to sign in again does', () => UserModel.clearUserInfoAndToken(), 'Failed to publish.'],
])('it ends with the session of its owner: %s', async (_, endSession, toast) => {
  Toast.closeToast();
  const job = jobFor(PostKind.pictures, [file('1'), file('2')]);
  // Runs up to the first upload before it returns, so the session ends with one file under way.
  // The owner is checked again before the second, hence one call and no publication.
  const run = job.run();
  endSession();
  expect(await run).toBe(false);
  expect(job.isOwn).toBe(false);
  expect(uploadMedia).toHaveBeenCalledTimes(1);
  expect(publish).not.toHaveBeenCalled();
  expect(Toast.text).toBe(toast);
});
