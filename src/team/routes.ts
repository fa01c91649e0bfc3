/*
 * Ties the names of the team pages to their parameters and their components. `TeamRoutes` holds
 * the types of the parameters, and `teamRoutes` is typed by the same keys, so a new page goes into
 * both. Some components are wrapped in `forUser`, and the others are returned as they are.
 */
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
  InviteBonusPage: undefined;
  InvitePage: { showNav?: boolean } | undefined;
  InviterCodePage: undefined;
  TeamIncomePage: undefined;
  RoleIntroductionPage: undefined;
  RankingPage: undefined;
  /**
   * A `tabIndex` of 1 opens the requests to join, and any other the requests to leave.
   */
  RequestsPage: { tabIndex?: number } | undefined;
  TollanHomePage: undefined;
  /**
   * `bonusData` is asked for if it is missing. `showQuitTeam`: the user can remove the member, and then returns to
   * `parentPage`.
   */
  MemberPage:
    | {
        item: LowerUserInfo;
        bonusData?: ContributionBonus;
        showQuitTeam?: boolean;
        showWhatsApp?: boolean;
        parentPage?: 'TollanHomePage' | 'DervanHomePage';
      }
    | undefined;
  TollanTeamPage: { tollanData: LowerUserInfo } | undefined;
  /**
   * `pageType` is an index in the page's own `notices`, and `userName` goes into the text of that
   * notice. `title` counts only if `pageType` isn't 0.
   */
  LeadersPage: { pageType?: number; userName?: string; title?: string } | undefined;
  /**
   * The numbers differ from those of `LeadersPage`: 1 is a good notice here and a bad one there. A
   * missing `pageType` counts as 0.
   */
  NoticePage: { pageType?: number; userName?: string } | undefined;
  DervanHomePage: undefined;
  MemberLimitPage: { pageType?: number } | undefined;
  /**
   * Without parameters the page has no rules to list and shows its empty state.
   */
  LinkedRulesPage: LinkedRules | undefined;
};

export const teamRoutes: RouteMap<keyof TeamRoutes> = {
  InviteBonusPage: forUser(() => InviteBonusPage),
  InvitePage: () => InvitePage,
  InviterCodePage: forUser(() => InviterCodePage),
  TeamIncomePage: () => TeamIncomePage,
  RoleIntroductionPage: () => RoleIntroductionPage,
  RankingPage: () => RankingPage,
  RequestsPage: forUser(() => RequestsPage),
  TollanHomePage: forUser(() => TollanHomePage),
  MemberPage: forUser(() => MemberPage),
  TollanTeamPage: forUser(() => TollanTeamPage),
  LeadersPage: forUser(() => LeadersPage),
  // Needs no `forUser` for its content, which comes from the parameters and not from the server.
  NoticePage: () => NoticePage,
  DervanHomePage: forUser(() => DervanHomePage),
  MemberLimitPage: forUser(() => MemberLimitPage),
  // Draws its parameters alone, as `NoticePage` does.
  LinkedRulesPage: () => LinkedRulesPage,
};
