import { I18n } from '@/app/I18n';
import { getDayStr } from '@/app/tools/dates';
import type { Choice } from '@/ui/forms/ChoiceList';

/** The periods that there are figures of, as the server numbers them: `filterType`. */
export const Period = { all: 0, today: 1, week: 2, fourWeeks: 3 } as const;
export type Period = (typeof Period)[keyof typeof Period];

/** The periods to choose from, with their days as of now. The four weeks wait for a page that offers them. */
export function getDateItemList(dayFormat = 'MMM D, YYYY', withFourWeeks = false): Choice<Period>[] {
  const day = (daysAgo: number) => getDayStr(daysAgo, dayFormat);
  const last = (count: number) => `${day(count)} - ${day(1)}`;
  const fourWeeks = { key: Period.fourWeeks, name: I18n.t('team.lastTwentyEight'), detail: last(28) };
  return [
    { key: Period.today, name: I18n.t('team.today'), detail: day(0) },
    { key: Period.week, name: I18n.t('team.sevenDay'), detail: last(7) },
    ...(withFourWeeks ? [fourWeeks] : []),
    { key: Period.all, name: I18n.t('all') },
  ];
}

/** The same as the team pages write them. */
export const getTeamPeriods = (withFourWeeks?: boolean) => getDateItemList('MMM DD, YYYY', withFourWeeks);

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
