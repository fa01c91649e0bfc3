import dayjs from 'dayjs';
import { Remembered } from '@/app/requests/Remembered';
import { loadHistory } from './history';
import { IncomeApi } from './IncomeApi';
import { Period } from './periods';
import type { IncomeStats } from './records';

/** Figures, and when they were asked for. */
type Heard = { time: number; stats: IncomeStats };

const isFromThis = (unit: 'day' | 'month') => (heard: { time: number }) => dayjs().isSame(heard.time, unit);

function remember(name: string, request: () => Promise<IncomeStats | null>, isCurrent?: (heard: Heard) => boolean) {
  const load = async (): Promise<Heard> => {
    const time = Date.now();
    return { time, stats: (await request()) ?? {} };
  };
  return new Remembered('user', `income_${name}`, load, isCurrent);
}

const inPeriod = (filterType: Period) => () => IncomeApi.getFigures({ filterType });

/**
 * What the user and the team have earned, as the server said last. Each period has a place of its own, so that no
 * figures stand under another one's name. Those of a day end with it.
 */
export const earnings = {
  thisMonth: remember('month', IncomeApi.getMonth, isFromThis('month')),
  in: {
    [Period.all]: remember('all', inPeriod(Period.all)),
    [Period.today]: remember('today', inPeriod(Period.today), isFromThis('day')),
    [Period.week]: remember('week', inPeriod(Period.week), isFromThis('day')),
  },
  history: {
    [Period.today]: new Remembered('user', 'income_hours', () => loadHistory(Period.today), isFromThis('day')),
    [Period.week]: new Remembered('user', 'income_days', () => loadHistory(Period.week), isFromThis('day')),
  },
};
