import { AppModel } from '@/app/AppModel';
import { AppEventBus } from '@/app/events/AppEventBus';
import { asDecodedText } from '@/app/tools/untrusted';
import { queryString } from '@/app/tools/webAddress';
import { Modal } from '@/ui/overlays/Modal';
import { openByName } from './openByName';

/** Follows a link into the application, such as `vantaro://open?pageName=GoodDetail&id=12`. */
export function followLink(link: string) {
  if (link.includes('vantaro://oauthresponse')) return; // TikTok's answer to a sign-in
  Modal.hide(); // it would lie over the page that opens
  const params = queryString(link);
  if (params.pageName !== 'InviteHallPage') return openByName(params.pageName, params);

  // The home page decides whether the invited user has to sign in first.
  const [code, token, source] = [params.code, params.token, params.source].map(asDecodedText);
  AppModel.setActLinkInfo({ code, token, source });
  AppEventBus.activate('invited');
}
