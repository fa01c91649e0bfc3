import { EMPTY_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type { TikTokVideo } from '@/app/tiktok/records';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { getMills } from '@/app/tools/dates';
import type { TaskWork } from '../records';

/** How many of TikTok's pages are looked through for a new video. */
const PATIENCE = 10;

/** What a creator can hand in: their TikTok videos that are newer than the sign-up, each of them once. */
export class NewVideos {
  /** Where each page begins in TikTok's own list. */
  private cursors = [0];

  constructor(
    private readonly token: { accessToken: string },
    private readonly works: TaskWork[],
    private readonly signedUpAt?: string,
  ) {}

  /** Looks on until there is something new. TikTok has the newest first: all that follows an old page is old, too. */
  load = async ({ page }: PageQuery): Promise<PageResult<TikTokVideo>> => {
    let cursor = this.cursors[page - 1];
    for (let asked = 0; asked < PATIENCE; asked++) {
      const answer = await TikTokHelper.getTiktokVideoList(this.token, cursor);
      if (!answer) throw new RequestFailure(EMPTY_ANSWER, 'TikTok gives no videos');
      cursor = answer.cursor;
      const { videos = [], has_more } = answer;
      const recent = videos.filter(this.isRecent);
      const list = recent.filter(this.isMissing);
      const isLast = !has_more || (videos.length > 0 && recent.length === 0);
      if (list.length > 0 || isLast) {
        this.cursors[page] = cursor;
        return { list, totalPage: isLast ? page : page + 1 };
      }
    }
    return { list: [], totalPage: page };
  };

  /** Where the time of the sign-up isn't known, every video is. */
  private isRecent = ({ create_time }: TikTokVideo) => !(create_time <= Math.floor(getMills(this.signedUpAt) / 1000));

  /** A rejected one counts as handed in, too. */
  private isMissing = ({ embed_link }: TikTokVideo) => !this.works.some(({ video }) => video === embed_link);
}
