import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { openLink } from '@/app/navigation/openLink';
import { asRecord, asText } from '@/app/navigation/params';
import { getVersionNumber } from '@/app/tools/versions';
import { Toast } from '@/ui/overlays/Toast';
import type { AppDialogItem } from '../records';
import { askForDialogs, type DialogKind } from './dialogs';

/** Follows a dialog or an icon that was pressed, if the server still offers it. It may lead elsewhere by now. */
export async function openDialog(kind: DialogKind, { id }: AppDialogItem, page: { isFocused(): boolean }) {
  try {
    const items = await askForDialogs(kind);
    if (!page.isFocused()) return;
    const item = items.find((other) => other.id === id);
    if (item) followDialog(item);
    else NavigationService.navigate('EmptyPage');
  } catch {
    if (page.isFocused()) Toast.info(I18n.t('component.loadFailed'));
  }
}

/** Where the installed version is too old for the page, the user learns which one it takes. */
function followDialog({ redirectUrl }: AppDialogItem) {
  const minVersion = minVersionOf(redirectUrl);
  if (getVersionNumber(AppModel.versionName) < getVersionNumber(minVersion))
    NavigationService.navigate('UpgradePage', { version: minVersion });
  else openLink(redirectUrl);
}

function minVersionOf(link: string) {
  try {
    const { params } = asRecord<{ params?: { minVersion?: unknown } }>(JSON.parse(link)) ?? {};
    return asText(asRecord(params)?.minVersion) ?? '';
  } catch {
    return '';
  }
}
