import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';

export type TeamRoutes = {
  MyInviteRewardPage: AnyParams;
  InvitePage: { showNav?: boolean } | undefined;
  InvirteCodePage: undefined;
  NewRulePage: undefined;
  IntroducTollanPage: undefined;
  TeamRankPage: undefined;
  MemberApplyPage: { tabIndex?: number } | undefined;
  TollanPage: undefined;
  MemberDetailPage: AnyParams;
  PartnerOfTollanPage: AnyParams;
  RecommandTeamPage: { pageType?: number; userName?: string; title?: string } | undefined;
  MsgTeamPage: { pageType?: number; userName?: string } | undefined;
  PartnerInfoPage: undefined;
  TeamLimitPage: AnyParams;
  RuleListWithLinkPage: AnyParams;
};

export const teamRoutes: RouteMap<keyof TeamRoutes> = {
  MyInviteRewardPage: () => PlainPage,
  InvitePage: () => PlainPage,
  InvirteCodePage: () => PlainPage,
  NewRulePage: () => PlainPage,
  IntroducTollanPage: () => PlainPage,
  TeamRankPage: () => PlainPage,
  MemberApplyPage: () => PlainPage,
  TollanPage: () => PlainPage,
  MemberDetailPage: () => PlainPage,
  PartnerOfTollanPage: () => PlainPage,
  RecommandTeamPage: () => PlainPage,
  MsgTeamPage: () => PlainPage,
  PartnerInfoPage: () => PlainPage,
  TeamLimitPage: () => PlainPage,
  RuleListWithLinkPage: () => PlainPage,
};
