import { I18n } from '@/app/I18n';
import { getMills } from '@/app/tools/dates';
import type { TextKey } from '@/i18n/Translations';

const DAY = 24 * 60 * 60 * 1000;

/** What is said up to how many days after the last sign-in. */
const sayings: [number, TextKey][] = [
  [0, 'team.signInToday'],
  [1, 'team.cameInYesterday'],
  [3, 'team.threeDayAgo'],
  [7, 'team.sevenDayAgo'],
  [14, 'team.twoWeekAgo'],
  [31, 'team.oneMonthAgo'],
];

/** How long ago a creator last signed in. An unknown time counts as long ago. */
export function getLoginStatusStr(lastLoginTime?: string) {
  const days = Math.trunc((Date.now() - getMills(lastLoginTime)) / DAY);
  const [, key] = sayings.find(([upTo]) => days <= upTo) ?? [];
  return I18n.t(key ?? 'team.overOneMonthAgo');
}
