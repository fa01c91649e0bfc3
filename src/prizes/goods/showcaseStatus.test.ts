/*
 * Checks how the server's two fields and the user's own report become one status: being in the
 * showcase outweighs everything else.
 */
import type { RoomGoods } from '../records';
import { ShowcaseStatus, showcaseStatus } from './showcaseStatus';

const { added, inCheck } = ShowcaseStatus;

// The columns are name, `isMount`, `mountCrawlerStatus`, `isReported` and the expected status.
test.each([
  ['not yet added', false, 0, false, undefined],
  ['just added', false, 0, true, inCheck],
  ['looked for by the server', false, 1, false, inCheck],
  ['in the showcase', true, 0, false, added],
  ['in the showcase, and added again', true, 1, true, added],
])('%s', (_name, isMount, mountCrawlerStatus, isReported, status) =>
  expect(showcaseStatus({ isMount, mountCrawlerStatus } as RoomGoods, isReported)).toBe(status),
);
