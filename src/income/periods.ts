import { I18n } from '@/app/I18n';
import { getDayStr } from '@/app/tools/dates';

/** A row of the period chooser, and the period as the server knows it. */
type PeriodRow = { title: string; detail: string; filterType: number };

/** The periods of a team's figures. */
export const getDateItemList = (): PeriodRow[] => [
  { title: I18n.t('team.today'), detail: shown(0), filterType: 1 },
  { title: I18n.t('team.sevenDay'), detail: `${shown(7)} - ${shown(1)}`, filterType: 2 },
  { title: I18n.t('all'), detail: '', filterType: 0 },
];

const shown = (daysAgo: number) => getDayStr(daysAgo, 'MMM DD, YYYY');

/**
 * From when to when a member's sales count, by the place of the period among the choices:
 * yesterday, 7 days, 30 days, the days that the user picked, or all time.
 */
export function getStartAndEndTime(place: number, pickedStart?: string, pickedEnd?: string) {
  const day = (daysAgo: number) => getDayStr(daysAgo, 'YYYY-MM-DD');
  const periods = [
    [day(1), day(1)],
    [day(7), day(0)],
    [day(30), day(0)],
    [pickedStart, pickedEnd],
  ];
  const [start, end] = periods[place] ?? [];
  return start && end ? { startTime: `${start} 00:00:00`, endTime: `${end} 23:59:59` } : {};
}
