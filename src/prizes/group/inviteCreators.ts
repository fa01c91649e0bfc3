/*
 * Fetches a token for the room and opens the share sheet with a link made of that token and the
 * user's account. If the level's tokens are valid once, an alert comes first, and its button
 * starts the same steps.
 */
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { UserModel } from '@/app/session/UserModel';
import { openShare } from '@/app/share/openShare';
import { moneyText } from '@/app/tools/money';
import { getWebCountryLang } from '@/app/tools/webAddress';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import { PrizeApi } from '../PrizeApi';
import type { ActivityRoom } from '../records';

/** Shares a link that leads into the room's group. Whoever gets one that works only once learns it first. */
export function inviteCreators(room: ActivityRoom, page: Page) {
  // Just an exact 1 brings the alert. A count of 2, or a level that is unknown, leads straight to
  // sharing.
  if (room.level?.tokenValidCount !== 1) return shareInvitation(room, page);
  showAlert({
    title: I18n.t('active.team.inviteLink'),
    text: I18n.t('active.team.inviteLinkDesc'),
    buttons: [{ title: I18n.t('active.team.inviteLinkBtn'), onPress: () => shareInvitation(room, page) }],
  });
}

/**
 * Asks for a token on every call; none is kept here for the next time.
 */
const shareInvitation = ({ id, level }: ActivityRoom, page: Page) =>
  askFirst(page, PrizeApi.getToken({ roomId: id }), (invitation) => {
    // Without a token there is no link to share, so it ends with a message.
    if (!invitation?.token) return Toast.info(I18n.t('error.systemErr'));
    const title = I18n.t('active.team.shareText', { name: moneyText(level?.award) });
    return openShare(title, invitationLink(invitation.token));
  });

/**
 * A user without an account gets an empty code in the link, not the word "undefined". What
 * getWebCountryLang returns is joined on as it is, with no separator added here.
 */
function invitationLink(token: string) {
  const invitation = new URLSearchParams({ code: UserModel.userInfo.account ?? '', token });
  return `${ApiEnvironment.getAdminHost()}/app/affiliate?${invitation}${getWebCountryLang()}`;
}
