/*
 * Checks the axis and the values that `chartOf` makes of today's hours, of 7 and of 28 days, and
 * the time that `loadHistory` notes. The chart tests pass a fixed time on 5 August 2025, so they
 * do not depend on the clock.
 */
import { chartOf, type History, loadHistory } from './history';
import { IncomeApi } from './IncomeApi';

/**
 * Months count from 0 here, so 7 is August; the rows below write it day first, as 05/08/2025.
 */
const at = (hour: number, minute = 0) => new Date(2025, 7, 5, hour, minute).getTime();
const chart = (history: Partial<History>) => chartOf({ period: 1, time: at(12), rows: [], ...history }, 'ownOrders');
const row = (createTime: string, orderQuantity: number) => ({ createTime, orderQuantity });

// At 5:30 the step is 5 / 4 rounded up, 2, and the axis runs to the next multiple of it, 6:00.
// That makes 7 points, but only 6 values, for 0:00 to 5:00.
test.each([
  [0, 1, 0, '00:00'],
  [4, 5, 0, '04:00'],
  [5, 7, 1, '06:00'],
  [6, 7, 1, '06:00'],
  [8, 9, 1, '08:00'],
  [9, 10, 2, '09:00'],
  [10, 13, 2, '12:00'],
  [13, 17, 3, '16:00'],
  [17, 21, 4, '20:00'],
  [21, 25, 5, '23:59'],
  [23, 25, 5, '23:59'],
])('at %s:30 today has %s points, and %s between two labels', (hour, count, splitNumber, last) => {
  const { XData, YData, ...rest } = chart({ time: at(hour, 30) });
  expect([XData.length, YData.length, rest.splitNumber, XData.at(-1)]).toEqual([count, hour + 1, splitNumber, last]);
});

test('what an hour has brought stands at its end, if it was one of today', () => {
  // The hour from 1:00 stands at 2:00, the one from 0:20 at 1:00. Yesterday's row matches no
  // point, and the order of the rows does not matter.
  const rows = [row('05/08/2025 01:00:00', 7), row('04/08/2025 02:00:00', 9), row('05/08/2025 00:20:00', 5)];
  expect(chart({ time: at(3), rows }).YData).toEqual([0, 5, 7, 0]);
});

test('the last 7 days end yesterday', () => {
  // The last row is of today, and therefore left out.
  const rows = [row('04/08/2025 00:00:00', 3), row('29/07/2025 10:00:00', 2), row('05/08/2025 00:00:00', 9)];
  expect(chart({ period: 2, rows })).toEqual({
    XData: ['Jul 29', 'Jul 30', 'Jul 31', 'Agt 1', 'Agt 2', 'Agt 3', 'Agt 4'],
    YData: [2, 0, 0, 0, 0, 0, 3],
    splitNumber: 0,
  });
});

test('the last 28 days end yesterday, too, and every fifth has a label', () => {
  const { XData, YData, splitNumber } = chart({ period: 3, rows: [row('08/07/2025 00:00:00', 3)] });
  expect([XData.length, XData[0], XData.at(-1), splitNumber]).toEqual([28, 'Jul 8', 'Agt 4', 4]);
  expect(YData).toEqual([3, ...Array(27).fill(0)]);
});

test('an answer that comes after the full hour belongs to the hour that it was asked in', async () => {
  jest.useFakeTimers({ now: at(9, 59) });
  // The clock passes 10:00 while the answer is on its way. The chart must still end at 9:00, which
  // makes 10 values.
  const request = jest.spyOn(IncomeApi, 'listHistory').mockImplementation(async () => {
    jest.setSystemTime(at(10));
    return null;
  });
  const history = await loadHistory(1);
  // Put back before the checks, so that a failing one leaves no fake clock behind.
  jest.useRealTimers();
  expect(request).toHaveBeenCalledWith({ page: 1, limit: 9, filterType: 1 });
  expect(chartOf(history, 'estimated').YData).toHaveLength(10);
});
