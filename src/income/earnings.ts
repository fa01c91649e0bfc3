import dayjs from 'dayjs';
import { Remembered } from '@/app/requests/Remembered';
import { type History, loadHistory } from './history';
import { IncomeApi } from './IncomeApi';
import { Period } from './periods';

export const isFromThis = (unit: 'day' | 'month') => (heard: { time: number }) => dayjs().isSame(heard.time, unit);

/** Keeps figures, and when they were asked for. */
export function rememberFigures<Stats>(
  name: string,
  request: () => Promise<Stats | null>,
  isCurrent?: (heard: { time: number }) => boolean,
) {
  const load = async () => {
    const time = Date.now();
    const stats: Partial<Stats> = (await request()) ?? {};
    return { time, stats };
  };
  return new Remembered('user', `income_${name}`, load, isCurrent);
}

const rememberHistory = (name: string, period: History['period']) =>
  new Remembered('user', `income_${name}`, () => loadHistory(period), isFromThis('day'));

const inPeriod = (filterType: Period) => () => IncomeApi.getFigures({ filterType });

/**
 * What the user and the team have earned, as the server said last. Each period has a place of its own, so that no
 * figures stand under another one's name. Those of a day end with it.
 */
export const earnings = {
  thisMonth: rememberFigures('month', IncomeApi.getMonth, isFromThis('month')),
  in: {
    [Period.all]: rememberFigures('all', inPeriod(Period.all)),
    [Period.today]: rememberFigures('today', inPeriod(Period.today), isFromThis('day')),
    [Period.week]: rememberFigures('week', inPeriod(Period.week), isFromThis('day')),
    [Period.fourWeeks]: rememberFigures('fourWeeks', inPeriod(Period.fourWeeks), isFromThis('day')),
  },
  history: {
    [Period.today]: rememberHistory('hours', Period.today),
    [Period.week]: rememberHistory('days', Period.week),
    [Period.fourWeeks]: rememberHistory('fourWeeks', Period.fourWeeks),
  },
};
