import { I18n } from '@/app/I18n';
import { formatDate, getCurrentTimeStr, getDiffMills } from '@/app/tools/dates';

/** How the community's server writes times. */
export const COMMUNITY_TIME = 'yyyy-MM-DD HH:mm:ss';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** How long ago it was, or the date when that is more than a day. The text called "dayAgo" speaks of minutes. */
export function formatCommentTime(time?: string) {
  const elapsed = getDiffMills(time ?? '', getCurrentTimeStr(COMMUNITY_TIME), COMMUNITY_TIME);
  if (elapsed < HOUR) return `${Math.max(1, Math.round(elapsed / MINUTE))} ${I18n.t('community.dayAgo')}`;
  if (elapsed < 24 * HOUR) return `${Math.round(elapsed / HOUR)} ${I18n.t('community.hourAgo')}`;
  return formatDate(time, 'MM-DD', COMMUNITY_TIME);
}
