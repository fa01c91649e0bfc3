/*
 * Checks how `recentFirst` groups requests and which rows get a title, with the clock held still
 * so that the groups don't depend on the day of the run.
 */
import type { UnbindRequest } from '../records';
import { recentFirst } from './recentFirst';

// Months count from 0, so 11 is December. Seven days before the start of the 17th is the 10th at
// 00:00, which still counts as recent, while 23:59:59 on the 9th doesn't.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 17, 9) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['alone', ['17/12/2026 08:00:00', '10/12/2026 00:00:00'], [[0, 'Last 7 days'], [1]]],
  ['older ones alone', ['09/12/2026 23:59:59', 'never'], [[0, '7 days ago'], [1]]],
  [
    'and older ones, from two pages',
    ['16/12/2026 08:00:00', '01/12/2026 08:00:00', '15/12/2026 08:00:00', '02/12/2026 08:00:00'],
    [[0, 'Last 7 days'], [2], [1, '7 days ago'], [3]],
  ],
  ['none', [], []],
])('recent requests %s', (_, times, expected) => {
  const requests = times.map((createTime, id) => ({ id, createTime }) as UnbindRequest);
  const rows: { id: number; title?: string }[] = recentFirst(requests);
  expect(rows.map(({ id, title }) => (title ? [id, title] : [id]))).toEqual(expected);
});
