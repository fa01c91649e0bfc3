import { CommonApi } from '@/app/CommonApi';
import { LoadingToast } from '@/ui/overlays/LoadingToast';

/** The short form of an address, or the address itself when there is none to have. */
export async function createShortUrl(longUrl: string) {
  const shortUrl = await LoadingToast.during(CommonApi.shorten(longUrl).catch(() => undefined));
  return shortUrl || longUrl;
}
