import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { DervanHomePage } from './home/DervanHomePage';
import { TollanHomePage } from './home/TollanHomePage';
import { TollanTeamPage } from './home/TollanTeamPage';
import { InviteBonusPage } from './invite/InviteBonusPage';
import { InvitePage } from './invite/InvitePage';
import { InviterCodePage } from './invite/InviterCodePage';
import { RoleIntroductionPage } from './invite/RoleIntroductionPage';
import { TeamIncomePage } from './invite/TeamIncomePage';
import type { ContributionBonus } from './member/contributionBonus';
import { MemberPage } from './member/MemberPage';
import type { LowerUserInfo } from './records';
import { LeadersPage } from './requests/LeadersPage';
import { NoticePage } from './requests/NoticePage';
import { RequestsPage } from './requests/RequestsPage';
import { type LinkedRules, LinkedRulesPage } from './rules/LinkedRulesPage';
import { MemberLimitPage } from './standing/MemberLimitPage';
import { RankingPage } from './standing/RankingPage';

export type TeamRoutes = {
  MyInviteRewardPage: undefined;
  InvitePage: { showNav?: boolean } | undefined;
  InvirteCodePage: undefined;
  NewRulePage: undefined;
  IntroducTollanPage: undefined;
  TeamRankPage: undefined;
  MemberApplyPage: { tabIndex?: number } | undefined;
  TollanPage: undefined;
  /**
   * `bonusData` is asked for if it is missing. `showQuitTeam`: the user can remove the member, and then returns to
   * `parentPage`.
   */
  MemberDetailPage:
    | {
        item: LowerUserInfo;
        bonusData?: ContributionBonus;
        showQuitTeam?: boolean;
        showWhatsApp?: boolean;
        parentPage?: 'TollanPage' | 'PartnerInfoPage';
      }
    | undefined;
  PartnerOfTollanPage: { tollanData: LowerUserInfo } | undefined;
  RecommandTeamPage: { pageType?: number; userName?: string; title?: string } | undefined;
  MsgTeamPage: { pageType?: number; userName?: string } | undefined;
  PartnerInfoPage: undefined;
  TeamLimitPage: { pageType?: number } | undefined;
  RuleListWithLinkPage: LinkedRules | undefined;
};

export const teamRoutes: RouteMap<keyof TeamRoutes> = {
  MyInviteRewardPage: forUser(() => InviteBonusPage),
  InvitePage: () => InvitePage,
  InvirteCodePage: forUser(() => InviterCodePage),
  NewRulePage: () => TeamIncomePage,
  IntroducTollanPage: () => RoleIntroductionPage,
  TeamRankPage: () => RankingPage,
  MemberApplyPage: forUser(() => RequestsPage),
  TollanPage: forUser(() => TollanHomePage),
  MemberDetailPage: forUser(() => MemberPage),
  PartnerOfTollanPage: forUser(() => TollanTeamPage),
  RecommandTeamPage: forUser(() => LeadersPage),
  MsgTeamPage: () => NoticePage,
  PartnerInfoPage: forUser(() => DervanHomePage),
  TeamLimitPage: forUser(() => MemberLimitPage),
  RuleListWithLinkPage: () => LinkedRulesPage,
};
