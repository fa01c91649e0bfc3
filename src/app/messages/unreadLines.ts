import type { TickerLine } from '@/ui/display/TickerView';
import { NavigationService } from '../navigation/NavigationService';
import { openLink } from '../navigation/openLink';
import { MessageApi, type MessageItem } from './MessageApi';
import { markRead } from './markRead';

/** The places of a ticker, as the server knows them. */
const sites = { profile: 302, teamHome: 301 };

/** What the ticker of a page says. When this fails, keep the former lines. */
export async function unreadLines(place: keyof typeof sites): Promise<TickerLine[]> {
  const { list } = await MessageApi.list({ page: 1, limit: 50, type: 3, site: sites[place], readStatus: 0 });
  return (list ?? []).map(line);
}

const line = ({ id, content, redirectUrl }: MessageItem): TickerLine => ({
  title: content,
  action() {
    markRead(id);
    if (redirectUrl) openLink(redirectUrl);
    else NavigationService.navigate('MessagePage'); // where all of it can be read
  },
});
