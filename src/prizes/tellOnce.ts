/*
 * Shows a room's notice in an alert unless `shownNotices` already has it. The stored answer is
 * looked up first, so the text isn't fetched for a notice that was answered before.
 */
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { isUncovered } from '@/ui/overlays/isUncovered';
import type { ActivityRoom } from './records';
import { type Notice, shownNotices } from './shownNotices';

type News = {
  notice: Notice;
  /** Nothing is told when this fails. */
  findText: () => Promise<string>;
  button: string;
};

/** Tells something of a room until the user has answered it. */
export async function tellOnce({ id }: ActivityRoom, page: Page, { notice, findText, button }: News) {
  const shown = await shownNotices.of(id);
  if (shown[notice]) return;
  const text = await findText().catch(() => undefined);
  // The page is checked after the waiting, since the user may have moved on meanwhile. Nothing is
  // stored then, so a later call can still tell it.
  if (!text || !isUncovered(page)) return;
  // Serves the button and the closing alike. Running twice does no harm, as it sets the same flag
  // to true again.
  const onSeen = () => shownNotices.add(id, notice);
  showAlert(
    { title: I18n.t('active.team.note'), text, buttons: [{ title: button, onPress: onSeen }], onClose: onSeen },
    { enableBackgroundTouchClose: false },
  );
}
