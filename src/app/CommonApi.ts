import { HttpHelper } from './http/HttpHelper';

export type Banner = { imgUrl: string; linkUrl: string };

/** The newest versions, and the oldest ones that still work. `id` holds the news, a line each. */
export type AppVersions = {
  androidVersion?: string;
  androidMinVersion?: string;
  androidUpdateContent?: { id?: string };
  iosVersion?: string;
  iosMinVersion?: string;
  iosUpdateContent?: { id?: string };
};

/** General questions, of no feature in particular. */
export const CommonApi = {
  /** Site 1 is the home page. */
  listBanners: (query: { siteId: number }) => HttpHelper.get<{ list: Banner[] }>('/api/banner/list', query),

  getVersions: () => HttpHelper.get<AppVersions | null>('/api/app_version'),

  shorten: (longUrl: string) => HttpHelper.post<string>('/api/url/create_short_url', { longUrl }),

  /** The answer is a JSON text: {"whatsapp": numbers, "line": ids}. */
  getCustomerService: () => HttpHelper.get<string>('/api/customer_service'),

  /** For pages to come. Tells the server what users do. */
  saveEvent: (event: object) => HttpHelper.report('/api/event/save', event),
};
