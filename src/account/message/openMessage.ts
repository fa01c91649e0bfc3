import type { MessageItem } from '@/account/records';
import { ActivityApi } from '@/activities/ActivityApi';
import { AppModel } from '@/app/AppModel';
import { NavigationService } from '@/app/navigation/NavigationService';
import { openLink } from '@/app/navigation/openLink';
import { asText } from '@/app/navigation/params';
import { getVersionNumber } from '@/app/tools/versions';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { markRead } from './markRead';

/** Follows a message's link, and marks it read. One that needs a newer application stays unread until then. */
export async function openMessage({ id, readStatus, redirectUrl }: MessageItem, page: { isFocused(): boolean }) {
  const minVersion = minVersionOf(redirectUrl);
  if (minVersion && getVersionNumber(AppModel.versionName) < getVersionNumber(minVersion))
    return NavigationService.navigate('UpgradePage', { version: minVersion });

  if (!readStatus) markRead(id);
  if (redirectUrl?.includes('ActivityDetailPage')) await openNewestRoom(page);
  else openLink(redirectUrl);
}

function minVersionOf(link: string) {
  try {
    return asText(JSON.parse(link).params?.minVersion);
  } catch {
    return undefined; // a web address, or nothing
  }
}

/** The room that a message speaks of may be over. */
async function openNewestRoom(page: { isFocused(): boolean }) {
  const rooms = await LoadingToast.during(ActivityApi.api_room_list({ sort: 1 }).catch(() => undefined));
  if (!page.isFocused()) return;
  const roomId = rooms?.list[0]?.id;
  if (roomId) NavigationService.navigate('ActivityDetailPage', { roomId });
  else NavigationService.navigate('MissionHallPage');
}
