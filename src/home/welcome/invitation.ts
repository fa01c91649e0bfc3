import { AppModel } from '@/app/AppModel';
import { AppEventBus } from '@/app/events/AppEventBus';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { getNotNullStr } from '@/app/tools/texts';
import { asJsonRecord, asText } from '@/app/tools/untrusted';
import { clipboard } from '@/platform/clipboard';

/** Whether a link or the clipboard has brought an invitation to a prize's room. */
export async function isInvited() {
  if (!AppModel.actLinkInfo.token) await readClipboard();
  return Boolean(AppModel.actLinkInfo.token);
}

let isListening = false;

/** Takes invitations that come by a link, from now on and on any page. Before that the greeting takes them. */
export function listenForInvitations() {
  if (!isListening) AppEventBus.register('invited', takeInvitation);
  isListening = true;
}

async function takeInvitation() {
  if (await isInvited()) acceptInvitation();
}

/** Guests sign in first. The invitation waits on the clipboard until they have. */
export function acceptInvitation() {
  const { token } = AppModel.actLinkInfo;
  if (!token) return; // accepted meanwhile
  if (!UserModel.isLogin) return NavigationService.navigate('TiktokLoginPage');
  clipboard.write('').catch(() => {});
  NavigationService.navigate('RoomInvitationPage', { token });
}

/** Whatever else was copied is none of our business. The inviter's code counts at the sign-in. */
async function readClipboard() {
  const copied = asJsonRecord<{ code?: unknown; token?: unknown; source?: unknown }>(await clipboard.read());
  const [code, token, source] = [copied?.code, copied?.token, copied?.source].map(
    (value) => getNotNullStr(asText(value)) || null,
  );
  if (code || token) AppModel.setActLinkInfo({ code, token, source });
}
