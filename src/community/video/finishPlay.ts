import { I18n } from '@/app/I18n';
import { succeeds } from '@/app/requests/succeeds';
import { LoginHelper } from '@/app/session/LoginHelper';
import { updateUserInfo } from '@/app/session/refreshUser';
import { showCenterAlert } from '@/ui/overlays/CenterAlert';
import { CommunityApi } from '../CommunityApi';
import { renewTips } from '../readTips';

/** Whoever sees the last, begun second of a video has seen it all. */
export const isWatched = (seconds: number, duration: number) =>
  duration > 0 && Math.floor(seconds) >= Math.floor(duration);

/** Tells the server that the user has watched a video to its end, which can be worth coins. */
export async function finishPlay(play: { sourceId: number; taskId: number }) {
  if (!(await succeeds(CommunityApi.finishPlay(play)))) return;
  updateUserInfo();
  renewTips();
}

/** Guests learn that they could have earned something. */
export const offerCoins = () =>
  showCenterAlert({
    title: I18n.t('community.loginGetCoin'),
    okText: I18n.t('community.loginNow'),
    confirm: LoginHelper.signInHere,
  });
