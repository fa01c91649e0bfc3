import { AccountApi } from '@/account/AccountApi';
import type { MessageItem } from '@/account/records';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { openLink } from '@/app/navigation/openLink';
import { fillIn } from '@/app/tools/texts';
import type { TextKey } from '@/i18n/Translations';
import type { BindRequest, TeamPage } from '@/team/records';
import { TeamApi } from '@/team/TeamApi';
import type { TickerLine } from '@/ui/display/TickerView';
import { markRead } from './markRead';

/** The places of a ticker, as the server knows them. */
const MY_PAGE = 302;
const TEAM_HOME = 301;

/** What the ticker of the profile says. When this fails, keep the former lines. */
export const getMsgInMyPage = () => unreadLines(MY_PAGE);

/** What the ticker of a team home says: who wants to leave, who to join, then the messages. It fails like the other. */
export async function getMsgInApplyPage(): Promise<TickerLine[]> {
  const query = { page: 1, limit: 1, status: 0 };
  const [leaving, joining, messages] = await Promise.all([
    TeamApi.api_team_unbind_list(query),
    TeamApi.api_team_bind_list(query),
    unreadLines(TEAM_HOME),
  ]);
  const leave = requestLine(leaving, 'team.applyQuitTeam', 'team.moreApplyQuitTeam', 0);
  const join = requestLine(joining, 'team.applyEnterTeam', 'team.moreApplyEnterTeam', 1);
  return [...leave, ...join, ...messages];
}

async function unreadLines(site: number): Promise<TickerLine[]> {
  const { list } = await AccountApi.api_message_list({ page: 1, limit: 50, type: 3, site, readStatus: 0 });
  return (list ?? []).map(messageLine);
}

const messageLine = ({ id, content, redirectUrl }: MessageItem): TickerLine => ({
  title: content,
  action() {
    markRead(id);
    openLink(redirectUrl);
  },
});

/** "Ani requests to leave your team", or "Ani and 2 others ...". Nobody who asks makes no line. */
function requestLine(
  { list, totalCount }: TeamPage<BindRequest>,
  one: TextKey,
  several: TextKey,
  tabIndex: number,
): TickerLine[] {
  const [first] = list ?? [];
  if (!first) return [];
  const title =
    totalCount > 1 ? fillIn(I18n.t(several), first.userName, totalCount - 1) : `${first.userName} ${I18n.t(one)}`;
  return [{ title, action: () => NavigationService.navigate('MemberApplyPage', { tabIndex }) }];
}
