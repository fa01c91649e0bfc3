import { CommonApi } from '@/app/CommonApi';

/** The short form of an address, or the address itself when there is none to have. */
export const createShortUrl = async (longUrl: string) =>
  (await CommonApi.shorten(longUrl).catch(() => undefined)) || longUrl;
