import { I18n } from '@/app/I18n';
import { unreadLines } from '@/app/messages/unreadLines';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { CountedPage } from '@/app/requests/Pager';
import { fillIn } from '@/app/tools/texts';
import type { TextKey } from '@/i18n/Translations';
import type { TickerLine } from '@/ui/display/TickerView';
import type { BindRequest } from '../records';
import { TeamApi } from '../TeamApi';

/** What the ticker of a team home says: who wants to leave, who to join, then the messages. */
export async function teamNews(): Promise<TickerLine[]> {
  const query = { page: 1, limit: 1, status: 0 };
  const [leaving, joining, messages] = await Promise.all([
    TeamApi.listLeaveRequests(query),
    TeamApi.listJoinRequests(query),
    unreadLines('teamHome'),
  ]);
  const leave = requestLine(leaving, 'team.applyQuitTeam', 'team.moreApplyQuitTeam', 0);
  const join = requestLine(joining, 'team.applyEnterTeam', 'team.moreApplyEnterTeam', 1);
  return [...leave, ...join, ...messages];
}

/** "Ani requests to leave your team", or "Ani and 2 others ...". Of who has no name it only says that there is a request. */
function requestLine(
  { list, totalCount }: CountedPage<BindRequest>,
  one: TextKey,
  several: TextKey,
  tabIndex: number,
): TickerLine[] {
  const [first] = list ?? [];
  if (!first) return [];
  const { userName } = first;
  const request =
    totalCount > 1 ? fillIn(I18n.t(several), userName, totalCount - 1) : `${userName} ${I18n.t(one).trim()}`;
  const title = userName ? request : I18n.t('team.application');
  return [{ title, action: () => NavigationService.navigate('RequestsPage', { tabIndex }) }];
}
