import { fetchJson } from '@/app/http/fetchJson';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { OpenPage } from '@/app/navigation/Routes';
import { openAddress } from '@/platform/openAddress';
import { samplePhone } from '@/platform/samplePhone';
import { Toast } from '@/ui/overlays/Toast';
import { authorize, TikTokAnswer } from './authorization';
import type { TikTokAuthCode, TikTokVideoPage } from './records';

/** The open platform, which tells what creators have allowed. */
export const TIKTOK_API = samplePhone?.hosts.tiktok ?? process.env.EXPO_PUBLIC_TIKTOK_API_HOST;
const VIDEO_FIELDS = 'id,title,duration,cover_image_url,share_url,create_time,embed_link,embed_html';

/** TikTok's own links, by scheme or by host. */
const TIKTOK_LINK = /^((tiktok|snssdk1233|snssdk1180):|https:\/\/([\w-]+\.)*tiktok\.com([/?#]|$))/i;

/** The way to the TikTok app and to TikTok's open platform. */
export const TikTokHelper = {
  /** Asks the creator for a code, which the server exchanges for whatever it needs. Never rejects. */
  getNewAuthCode: authorize,

  /**
   * The same, and on TikTok's web page when the phone's browser gives no code. The callback gets the code, or whether it
   * was the creator who refused. It isn't called when they leave that web page, or `page` meanwhile.
   */
  async getTiktokAuthCode(
    page: OpenPage,
    callback: (code?: TikTokAuthCode, isRefused?: boolean) => void | Promise<void>,
  ) {
    const { errorCode, ...code } = await authorize();
    if (!NavigationService.isOpen(page)) return;
    if (errorCode === TikTokAnswer.CANCELLED) return callback(undefined, true);
    if (code.authCode) return callback(code);
    NavigationService.navigate('TiktokWebView', {
      loginWithWeb: (authCode, redirectUri) => callback(authCode ? { authCode, redirectUri } : undefined),
    });
  },

  /** Some of the creator's own videos, from the cursor on; nothing when they can't be had. */
  async getTiktokVideoList(
    token?: { accessToken: string },
    cursor = 0,
    count = 10,
  ): Promise<TikTokVideoPage | undefined> {
    if (!token) return undefined;
    const request = {
      method: 'POST',
      headers: { Authorization: `Bearer ${token.accessToken}`, 'content-type': 'application/json' },
      body: JSON.stringify({ cursor, max_count: count }),
    };
    const answer = await fetchJson(`${TIKTOK_API}/v2/video/list/?fields=${VIDEO_FIELDS}`, request).catch(
      () => undefined,
    );
    return answer?.data;
  },

  openTiktokApp: () => TikTokHelper.openTiktokAppSchema('tiktok://'),

  goToTiktokProfile: (userId: string) =>
    TikTokHelper.openTiktokAppSchema(`snssdk1233://user/profile/${encodeURIComponent(userId)}`),

  /** Opens a link of TikTok's in its app, and says whether that went well. The user learns when it didn't. */
  async openTiktokAppSchema(link: string) {
    try {
      if (!TIKTOK_LINK.test(link)) throw new Error('A link of somebody else');
      await openAddress(link);
      return true;
    } catch {
      Toast.info(I18n.t('component.noTiktokApp'));
      return false;
    }
  },
};
