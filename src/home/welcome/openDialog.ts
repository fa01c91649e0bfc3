import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { needsUpgrade } from '@/app/navigation/needsUpgrade';
import { openLink } from '@/app/navigation/openLink';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { Toast } from '@/ui/overlays/Toast';
import type { AppDialogItem } from '../records';
import { askForDialogs, type DialogKind } from './dialogs';

/** Follows a dialog or an icon that was pressed, if the server still offers it. It may lead elsewhere by now. */
export const openDialog = (kind: DialogKind, { id }: AppDialogItem, page: Page) =>
  askFirst(page, askForDialogs(kind), (items) => {
    if (!items) return Toast.info(I18n.t('component.loadFailed'));
    const item = items.find((other) => other.id === id);
    if (!item) NavigationService.navigate('EmptyPage');
    else if (!needsUpgrade(item.redirectUrl)) openLink(item.redirectUrl);
  });
