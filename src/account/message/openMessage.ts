import type { MessageItem } from '@/app/messages/MessageApi';
import { markRead } from '@/app/messages/markRead';
import { NavigationService } from '@/app/navigation/NavigationService';
import { needsUpgrade } from '@/app/navigation/needsUpgrade';
import { openLink } from '@/app/navigation/openLink';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { asText } from '@/app/tools/untrusted';
import { findRoom } from '@/prizes/findRoom';

/**
 * Follows a message's link, if it has one, and marks it read: `onRead` follows. One that needs a newer application stays
 * unread until then.
 */
export function openMessage({ id, readStatus, redirectUrl }: MessageItem, page: Page, onRead: () => void) {
  if (needsUpgrade(redirectUrl)) return;
  if (!readStatus) markRead(id).then(onRead);
  if (asText(redirectUrl)?.includes('ActivityDetailPage')) openNewestRoom(page);
  else openLink(redirectUrl);
}

/** The room that a message speaks of may be over. */
const openNewestRoom = (page: Page) =>
  askFirst(page, findRoom({ sort: 1 }), (room) => {
    if (room) NavigationService.navigate('RoomPage', { roomId: room.id });
    else NavigationService.navigate('LadderPage');
  });
