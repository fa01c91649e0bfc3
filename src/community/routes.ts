import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import type { PickedMedia } from '@/platform/PickedMedia';
import { ComplaintPage } from './forms/ComplaintPage';
import { QuestionnairePage } from './forms/QuestionnairePage';
import { CommunityPage } from './lists/CommunityPage';
import { PicturesPage } from './post/PicturesPage';
import { PostPage } from './post/PostPage';
import { PublishPage } from './publish/PublishPage';
import type { ResourceNiche, SocialNews } from './records';

export type CommunityRoutes = {
  /** A main page. */
  community: undefined;
  PostPage: {
    id: number;
    /** The post as the list knows it that leads here. It shows until the server has answered. */
    item?: SocialNews;
    /** The tip that the post belongs to, or -1. */
    taskId?: number;
  };
  /** A post's pictures on the whole screen. */
  PicturesPage: { imageUrls: string[]; index?: number };
  ComplaintPage: { postData: SocialNews };
  /** `type` is 1 for a video, else these are pictures. `text` is what the user has written already. */
  PublishPage: { dataList: PickedMedia[]; type: 0 | 1; text?: string };
  QuestionnairePage: { data: ResourceNiche };
};

export const communityRoutes: RouteMap<keyof CommunityRoutes> = {
  community: () => CommunityPage,
  PostPage: () => PostPage,
  PicturesPage: () => PicturesPage,
  ComplaintPage: forUser(() => ComplaintPage),
  PublishPage: forUser(() => PublishPage),
  QuestionnairePage: forUser(() => QuestionnairePage),
};
