import dayjs from 'dayjs';
import { I18n } from '@/app/I18n';
import { getMills } from '@/app/tools/dates';
import type { TextKey } from '@/i18n/Translations';
import type { UnbindRequest } from '../records';

/** The requests of the last seven days, and then the older ones. The first of either has their title. */
export function recentFirst(requests: UnbindRequest[]) {
  const start = dayjs().startOf('day').subtract(7, 'day').valueOf();
  const isRecent = ({ createTime }: UnbindRequest) => getMills(createTime) >= start;
  return [
    ...titled('team.beforeSevenDay', requests.filter(isRecent)),
    ...titled(
      'team.sevenDayAgo',
      requests.filter((request) => !isRecent(request)),
    ),
  ];
}

const titled = (title: TextKey, [first, ...others]: UnbindRequest[]) =>
  first ? [{ ...first, title: I18n.t(title) }, ...others] : [];
