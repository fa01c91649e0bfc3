import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { openNew } from '@/app/requests/submit';
import { Toast } from '@/ui/overlays/Toast';
import { changeOf } from './monitorForm';

/** How many monitors a user can have. */
export const MOST_MONITORS = 10;

/** Opens the form for a new monitor, unless the user has as many as they can. */
export function addMonitor(count: unknown, come?: 'tab') {
  if (Number(count) >= MOST_MONITORS) Toast.info(I18n.t('monitor.maxMonitorList'));
  else openNew(changeOf(), () => NavigationService.navigate('EditMonitorPage', { isAdd: true, come }));
}
