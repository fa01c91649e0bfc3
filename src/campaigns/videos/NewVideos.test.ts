/*
 * Plays TikTok's paged list from plain objects, and checks what a loaded page holds, whether
 * another is said to follow and how many requests it took. The cursor is simply the index in the
 * list of pages, so an undefined entry makes that request fail.
 */
import type { TikTokVideo } from '@/app/tiktok/records';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { getMills } from '@/app/tools/dates';
import type { TaskWork } from '../records';
import { NewVideos } from './NewVideos';

const SIGNED_UP = '05/03/2027 10:00:00';

/** TikTok's pages: the names of videos, each with how many seconds after the sign-up it was made. */
type Page = Record<string, number>;

/** A page that is missing has failed. */
const answerWith = (pages: (Page | undefined)[]) =>
  jest.spyOn(TikTokHelper, 'getTiktokVideoList').mockImplementation(async (_, cursor = 0) => {
    const page = pages[cursor];
    if (!page) return undefined;
    const videos = Object.entries(page).map(([embed_link, seconds]) => ({
      embed_link,
      create_time: getMills(SIGNED_UP) / 1000 + seconds,
    }));
    return { videos: videos as TikTokVideo[], cursor: cursor + 1, has_more: cursor + 1 < pages.length };
  });

const handedIn = [{ video: 'rejected', status: 2 }, { video: 'accepted' }] as TaskWork[];
const load = async (videos: NewVideos, page: number) => {
  const { list, totalPage } = await videos.load({ page, limit: 20 });
  return { found: list.map(({ embed_link }) => embed_link), hasMore: totalPage > page };
};

/**
 * Twelve pages that hold nothing but a video already handed in: more than one load looks through,
 * so the limit ends the search.
 */
const old = Array(12).fill({ accepted: 50 });

// In the second row the first page has nothing new, the next is empty and the third has a new
// video: 3 requests, and the fourth page is left for later.
test.each<[string, Page[], string[], boolean, number]>([
  ['only new ones', [{ new: 1, rejected: 1, same: 0, old: -1 }], ['new'], false, 1],
  ['the next page that has any', [{ accepted: 9 }, {}, { new: 5 }, { newer: 2 }], ['new'], true, 3],
  ['none behind a page of old ones', [{ accepted: 9 }, { old: -1 }, { older: -2 }], [], false, 2],
  ['none after ten pages without any', old, [], false, 10],
])('a page holds %s', async (_, pages, found, hasMore, requests) => {
  const tiktok = answerWith(pages);
  expect(await load(new NewVideos({ accessToken: '' }, handedIn, SIGNED_UP), 1)).toEqual({ found, hasMore });
  expect(tiktok).toHaveBeenCalledTimes(requests);
  tiktok.mockRestore();
});

// Page 1 leaves cursor 1. The failed try for page 2 breaks at index 2 and stores nothing, so the
// retry starts at 1 again and finds b, and page 3 goes on at 3.
test('a page that failed is asked for again, and the next one goes on behind it', async () => {
  const pages: Page[] = [{ a: 9 }, { accepted: 8 }, { b: 7 }, { c: 6 }];
  const videos = new NewVideos({ accessToken: '' }, handedIn, SIGNED_UP);
  answerWith([...pages.slice(0, 2), undefined, {}]);
  expect(await load(videos, 1)).toEqual({ found: ['a'], hasMore: true });
  await expect(load(videos, 2)).rejects.toThrow();
  answerWith(pages);
  expect(await load(videos, 2)).toEqual({ found: ['b'], hasMore: true });
  expect(await load(videos, 3)).toEqual({ found: ['c'], hasMore: false });
});
