import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';

export type CommunityRoutes = {
  CommunityDetailPage: { id: number; taskId?: number };
  ComplainPage: AnyParams;
  PublishPage: AnyParams;
  QuestionPage: AnyParams;
};

export const communityRoutes: RouteMap<keyof CommunityRoutes> = {
  CommunityDetailPage: () => PlainPage,
  ComplainPage: () => PlainPage,
  PublishPage: () => PlainPage,
  QuestionPage: () => PlainPage,
};
