import { EMPTY_ANSWER, NOT_SENT, RequestFailure } from '@/app/http/RequestFailure';
import type { TikTokVideo } from '@/app/tiktok/records';
import { serverTime } from '@/app/tools/dates';
import { inTime } from '@/app/tools/inTime';
import { download } from '@/platform/download';
import { CampaignApi } from '../CampaignApi';
import { worksOf } from '../progress/hasWorks';
import type { NewTaskWork, TaskWork, TaskWorkError, WorkSaveResult } from '../records';
import { uploadPicture } from '../uploadPicture';

/** What became of videos that were handed in. */
export type HandedIn = {
  accepted: TaskWork[];
  /** Those that fail the campaign's terms. */
  refused: TaskWorkError[];
  /** Whether all were sent. The others are still to be handed in. */
  isComplete: boolean;
};

/** The server's code when some videos fail the terms. It keeps the others. */
const SOME_REFUSED = 673;

/** How long a cover may take on its way to the server's store, in milliseconds. */
const TIME_LIMIT = 30_000;

/** Hands videos in. Fails when none could be sent, or the server has taken none of them into account. */
export async function handInVideos(taskId: number, videos: TikTokVideo[]): Promise<HandedIn> {
  // What got no answer at the first try may have arrived. It isn't sent again.
  const arrived = (await worksOf(taskId)).filter(({ video }) => videos.some(({ embed_link }) => embed_link === video));
  const missing = videos.filter(({ embed_link }) => !arrived.some(({ video }) => video === embed_link));
  if (missing.length === 0) return { accepted: arrived, refused: [], isComplete: true };

  const works = await makeWorks(missing);
  if (works.length === 0) throw new RequestFailure(NOT_SENT, 'No cover could be stored');
  const result = await CampaignApi.saveWorks({ taskId, taskWorkList: works }).catch(resultOf);
  const { taskWorkList = [], taskWorkErrorList = [] } = result ?? {};
  if (taskWorkList.length + taskWorkErrorList.length === 0) throw new RequestFailure(EMPTY_ANSWER, 'Nothing was saved');
  return {
    accepted: [...arrived, ...taskWorkList],
    refused: taskWorkErrorList,
    isComplete: works.length === missing.length,
  };
}

function resultOf(failure: RequestFailure) {
  if (failure.code === SOME_REFUSED) return failure.data as WorkSaveResult | undefined;
  throw failure;
}

/** Without those whose cover can't be stored. Whichever is ready first comes first. */
async function makeWorks(videos: TikTokVideo[]) {
  const works: NewTaskWork[] = [];
  const add = async ({ title, cover_image_url, create_time, duration, embed_link, id }: TikTokVideo) => {
    const img = await inTime(storeCover(cover_image_url), TIME_LIMIT, undefined);
    if (!img) return;
    const uploadTime = serverTime(create_time * 1000);
    works.push({ description: title, img, uploadTime, length: duration, video: embed_link, videoId: id });
  };
  await Promise.allSettled(videos.map(add));
  return works;
}

/** TikTok's own address of a cover holds for hours only. */
async function storeCover(address: string) {
  const cover = await download(address, 'cover', () => {});
  try {
    return await uploadPicture(cover.uri);
  } finally {
    cover.remove();
  }
}
