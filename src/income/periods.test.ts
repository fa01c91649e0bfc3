/*
 * Pins down the names, days and query times that the periods give on one fixed date.
 */
import { getDateItemList, getStartAndEndTime, getTeamPeriods } from './periods';

// Month 7 is August, as `Date` counts months from 0. The clock stands still there until `afterAll`
// restores the real one.
beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 7, 5, 12) }));
afterAll(() => jest.useRealTimers());

test('the periods name their days', () => {
  expect(getDateItemList()).toEqual([
    { key: 1, name: 'Today', detail: 'Agt 5, 2025' },
    { key: 2, name: 'Last 7 days', detail: 'Jul 29, 2025 - Agt 4, 2025' },
    { key: 0, name: 'All' },
  ]);
  // The team's format pads the day: 05 where the other list has 5.
  expect(getTeamPeriods()[0]?.detail).toBe('Agt 05, 2025');
  expect(getTeamPeriods(true)[2]).toEqual({ key: 3, name: 'Last 28 days', detail: 'Jul 08, 2025 - Agt 04, 2025' });
});

// The picked January days count only at place 3. Place 4 is past the list and gives an empty
// query.
test.each([
  [0, { startTime: '2025-08-04 00:00:00', endTime: '2025-08-04 23:59:59' }],
  [1, { startTime: '2025-07-29 00:00:00', endTime: '2025-08-05 23:59:59' }],
  [2, { startTime: '2025-07-06 00:00:00', endTime: '2025-08-05 23:59:59' }],
  [3, { startTime: '2025-01-01 00:00:00', endTime: '2025-01-31 23:59:59' }],
  [4, {}],
])('choice %s asks for %j', (place, query) => {
  expect(getStartAndEndTime(place, '2025-01-01', '2025-01-31')).toEqual(query);
});
