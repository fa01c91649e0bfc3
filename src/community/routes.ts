import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';
import { CommunityPage } from './lists/CommunityPage';
import { PicturesPage } from './post/PicturesPage';
import { PostPage } from './post/PostPage';
import type { SocialNews } from './records';

export type CommunityRoutes = {
  /** A main page. */
  community: undefined;
  CommunityDetailPage: {
    id: number;
    /** The post as the list knows it that leads here. It shows until the server has answered. */
    item?: SocialNews;
    /** The tip that the post belongs to, or -1. */
    taskId?: number;
    /** A comment that the user had begun before the sign-in. */
    draft?: string;
  };
  /** A post's pictures on the whole screen. */
  ImageViewerPage: { imageUrls: string[]; index?: number };
  ComplainPage: AnyParams;
  PublishPage: AnyParams;
  QuestionPage: AnyParams;
};

export const communityRoutes: RouteMap<keyof CommunityRoutes> = {
  community: () => CommunityPage,
  CommunityDetailPage: () => PostPage,
  ImageViewerPage: () => PicturesPage,
  ComplainPage: () => PlainPage,
  PublishPage: () => PlainPage,
  QuestionPage: () => PlainPage,
};
