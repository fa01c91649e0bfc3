import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';
import { CommunityPage } from './lists/CommunityPage';
import type { SocialNews } from './records';

export type CommunityRoutes = {
  /** A main page. */
  community: undefined;
  /** `item` is the post as a list knows it. `taskId` names the tips that it was opened from, or is -1. */
  CommunityDetailPage: { id: number; item?: SocialNews; taskId?: number };
  ComplainPage: AnyParams;
  PublishPage: AnyParams;
  QuestionPage: AnyParams;
};

export const communityRoutes: RouteMap<keyof CommunityRoutes> = {
  community: () => CommunityPage,
  CommunityDetailPage: () => PlainPage,
  ComplainPage: () => PlainPage,
  PublishPage: () => PlainPage,
  QuestionPage: () => PlainPage,
};
