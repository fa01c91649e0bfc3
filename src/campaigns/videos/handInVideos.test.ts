/*
 * Checks how videos become works: which are sent, which are left out, and how the server's answers
 * are told apart. Download and upload are replaced by mocks and the two API calls by spies, so
 * nothing touches the network. Each test changes only the step it is about and leaves the rest to
 * the defaults of `beforeEach`.
 */
import { RequestFailure } from '@/app/http/RequestFailure';
import type { TikTokVideo } from '@/app/tiktok/records';
import { getMills } from '@/app/tools/dates';
import { download } from '@/platform/download';
import { CampaignApi } from '../CampaignApi';
import type { TaskWork } from '../records';
import { uploadPicture } from '../uploadPicture';
import { handInVideos } from './handInVideos';

// Jest lifts these mocks above the imports, so `handInVideos` already gets the replaced functions
// when it is loaded.
jest.mock('@/platform/download', () => ({ download: jest.fn() }));
jest.mock('../uploadPicture', () => ({ uploadPicture: jest.fn() }));

/**
 * Shared by all downloads, so its count of calls tells how many local covers were removed.
 */
const remove = jest.fn();
/**
 * The name serves as id, cover address and link, which lets a result be traced back: video "a" has
 * cover "a", stored as "store/a". `create_time` is in seconds, hence the division by 1000.
 */
const videos = ['a', 'b', 'c'].map((name) => ({
  id: name,
  title: `About ${name}`,
  duration: 30,
  cover_image_url: name,
  create_time: getMills('05/03/2027 10:00:00') / 1000,
  embed_link: `tiktok/${name}`,
})) as TikTokVideo[];

/**
 * The work expected for the video of the same name, with the time back in the server's form.
 */
const work = (name: string) => ({
  description: `About ${name}`,
  img: `store/${name}`,
  uploadTime: '05/03/2027 10:00:00',
  length: 30,
  video: `tiktok/${name}`,
  videoId: name,
});

const listWorks = jest.spyOn(CampaignApi, 'listWorks');
const saveWorks = jest.spyOn(CampaignApi, 'saveWorks');

// Defaults are set anew because a lasting one, such as the upload that always fails, would reach
// into the next test. `mockClear` only forgets the calls.
beforeEach(() => {
  // Lets the 30 seconds for a cover pass without waiting for them.
  jest.useFakeTimers();
  jest.mocked(download).mockImplementation(async (uri) => ({ uri, name: '', remove }));
  jest.mocked(uploadPicture).mockImplementation(async (uri) => `store/${uri}`);
  listWorks.mockResolvedValue({ list: [] });
  saveWorks.mockImplementation(async ({ taskWorkList }) => ({ taskWorkList: taskWorkList as TaskWork[] }));
  remove.mockClear();
  saveWorks.mockClear();
});

test('sends all videos with covers of their own, and removes the local ones', async () => {
  const accepted = ['a', 'b', 'c'].map(work);
  expect(await handInVideos(4, videos)).toEqual({ accepted, refused: [], isComplete: true });
  expect(saveWorks).toHaveBeenCalledWith({ taskId: 4, taskWorkList: accepted });
  expect(remove).toHaveBeenCalledTimes(3);
});

test('a cover that fails, or never comes, leaves only its own video out', async () => {
  jest.mocked(uploadPicture).mockRejectedValueOnce(new Error());
  // Repeats the default for "a", so that the download without an end falls to "b". The rejected
  // upload is that of "a", as "b" never gets so far.
  jest.mocked(download).mockImplementationOnce(async (uri) => ({ uri, name: '', remove }));
  jest.mocked(download).mockImplementationOnce(() => new Promise(() => {}));
  const result = handInVideos(4, videos);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await result).toEqual({ accepted: [work('c')], refused: [], isComplete: false });
});

test('without any cover nothing is sent', async () => {
  jest.mocked(uploadPicture).mockRejectedValue(new Error());
  await expect(handInVideos(4, videos)).rejects.toThrow();
  expect(saveWorks).not.toHaveBeenCalled();
});

test('some may fail the terms of the campaign', async () => {
  const result = { taskWorkList: [work('a')], taskWorkErrorList: [{ work: work('b'), conditionList: [] }] };
  // Code 673 comes as a failure, yet its data holds both lists and is read like an ordinary
  // answer.
  saveWorks.mockRejectedValueOnce(new RequestFailure(673, '', result));
  expect(await handInVideos(4, videos.slice(0, 2))).toEqual({
    accepted: result.taskWorkList,
    refused: result.taskWorkErrorList,
    isComplete: true,
  });
  // Any other code is passed on to the caller, even though covers were stored.
  saveWorks.mockRejectedValueOnce(new RequestFailure(500, ''));
  await expect(handInVideos(4, videos)).rejects.toMatchObject({ code: 500 });
});

test('what has arrived already is not sent again', async () => {
  listWorks.mockResolvedValue({ list: [work('a')] as TaskWork[] });
  expect(await handInVideos(4, videos.slice(0, 2))).toMatchObject({ accepted: [work('a'), work('b')] });
  expect(saveWorks).toHaveBeenCalledWith({ taskId: 4, taskWorkList: [work('b')] });
  // The only video is listed already, so nothing is missing and the count of saves stays at 1.
  expect(await handInVideos(4, videos.slice(0, 1))).toMatchObject({ accepted: [work('a')] });
  expect(saveWorks).toHaveBeenCalledTimes(1);
});

test('an answer that names no video at all is a failure', async () => {
  saveWorks.mockResolvedValueOnce({});
  await expect(handInVideos(4, videos)).rejects.toThrow();
});
