import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';

export type CommunityRoutes = {
  /** A main page. */
  community: undefined;
  CommunityDetailPage: { id: number; taskId?: number };
  ComplainPage: AnyParams;
  PublishPage: AnyParams;
  QuestionPage: AnyParams;
};

export const communityRoutes: RouteMap<keyof CommunityRoutes> = {
  community: () => PlainPage,
  CommunityDetailPage: () => PlainPage,
  ComplainPage: () => PlainPage,
  PublishPage: () => PlainPage,
  QuestionPage: () => PlainPage,
};
