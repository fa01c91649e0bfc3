import { getDateItemList, getStartAndEndTime } from './periods';

beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 7, 5, 12) }));
afterAll(() => jest.useRealTimers());

test('the periods of a team name their days', () => {
  expect(getDateItemList()).toEqual([
    { title: 'Today', detail: 'Agt 05, 2025', filterType: 1 },
    { title: 'Last 7 days', detail: 'Jul 29, 2025 - Agt 04, 2025', filterType: 2 },
    { title: 'All', detail: '', filterType: 0 },
  ]);
});

test.each([
  [0, { startTime: '2025-08-04 00:00:00', endTime: '2025-08-04 23:59:59' }],
  [1, { startTime: '2025-07-29 00:00:00', endTime: '2025-08-05 23:59:59' }],
  [2, { startTime: '2025-07-06 00:00:00', endTime: '2025-08-05 23:59:59' }],
  [3, { startTime: '2025-01-01 00:00:00', endTime: '2025-01-31 23:59:59' }],
  [4, {}],
])('choice %s asks for %j', (place, query) => {
  expect(getStartAndEndTime(place, '2025-01-01', '2025-01-31')).toEqual(query);
});
