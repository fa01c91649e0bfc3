/*
 * Feeds teamNews with mocked requests and one message, then checks the wording and order of the
 * lines.
 */
import { MessageApi } from '@/app/messages/MessageApi';
import { TeamApi } from '../TeamApi';
import { teamNews } from './teamNews';

/** So many creators ask, the first by this name. */
const requests = (totalCount: number, userName?: string) => ({
  list: totalCount ? [{ userName }] : [],
  totalPage: totalCount,
  totalCount,
});

// The leaver's name defaults to Ani only when left out, so an empty string does test the nameless
// case. The name "$& {2}" looks like a replacement pattern and a placeholder, and must come out
// unchanged.
test.each<[string, number, number, string[], string?]>([
  ['nobody asks', 0, 0, ['A message']],
  ['one wants to leave', 1, 0, ['Ani requests to leave your team', 'A message']],
  ['one without a name wants to leave', 1, 0, ['Request', 'A message'], ''],
  [
    'several ask',
    2,
    3,
    [
      'Ani and 1 other creators have requested to leave your team',
      '$& {2} and 2 other creators have requested to join your team',
      'A message',
    ],
  ],
])('%s', async (_, leaving, joining, lines, leaver = 'Ani') => {
  jest.spyOn(TeamApi, 'listLeaveRequests').mockResolvedValue(requests(leaving, leaver) as never);
  jest.spyOn(TeamApi, 'listJoinRequests').mockResolvedValue(requests(joining, '$& {2}') as never);
  jest.spyOn(MessageApi, 'list').mockResolvedValue({ list: [{ content: 'A message' }] } as never);
  // Compares whole arrays, so an extra line fails too.
  expect((await teamNews()).map(({ title }) => title)).toEqual(lines);
});
