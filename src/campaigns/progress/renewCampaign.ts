import { NO_ANSWER } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { Change } from '@/app/requests/submit';
import { Toast } from '@/ui/overlays/Toast';
import type { TaskInfo } from '../records';
import { getTaskStatusText, takesWorks } from './taskStatus';

/**
 * For whatever hands in, changes or deletes works: the campaign loads anew, and says by its state why that was refused. It
 * may take nothing more.
 */
export const renewCampaign = (
  onRefresh: () => Promise<TaskInfo | undefined>,
): Pick<Change<unknown>, 'renew' | 'refusal'> => ({
  renew: async (failure) => {
    const taskUser = (await onRefresh())?.taskUser;
    if (!failure || failure.code === NO_ANSWER) return;
    const isTooLate = taskUser && !takesWorks(taskUser);
    Toast.info(I18n.t(isTooLate ? getTaskStatusText(taskUser).title : 'error.systemErr'));
  },
  refusal: () => undefined,
});
