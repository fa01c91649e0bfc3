import { navigationRef } from '@/app/navigation/NavigationService';
import { askFirst } from '@/app/requests/askFirst';
import { shareText } from '@/platform/shareText';
import { createShortUrl } from './createShortUrl';

const currentPage = () => navigationRef.getCurrentRoute()?.key;

/** Opens the share sheet with a title and an address, which is shortened first. */
export function openShare(title: string, longUrl: string) {
  const page = currentPage();
  const isFocused = () => currentPage() === page;
  return askFirst({ isFocused }, createShortUrl(longUrl), (url = longUrl) => shareLink(title, url));
}

/** The same with an address as it is. With a message of its own, the title only heads a mail or a preview. */
export const shareLink = (title: string, url: string, message = title) =>
  shareText(`${message} ${url}`, title).catch(() => {});
