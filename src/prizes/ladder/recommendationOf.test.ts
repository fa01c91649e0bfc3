/*
 * Pins the score at its ends and between them: 20 and 30 sold of 100 give 0.2 + 0.8 * 0.5 = 0.6.
 */
import type { RecommendedRoom } from '../records';
import { recommendationOf } from './recommendationOf';

// A new room gets 0.8 whatever its figures say: 900 of 100 would otherwise give 1.
test.each([
  ['a new room', { isInitRoom: true, estimatedGmv: 900, targetGmv: 100 }, 0.8],
  ['nothing sold', { estimatedGmv: 0, targetGmv: 100 }, 0.2],
  ['half of the target', { estimatedGmv: '20', actualGmv: '30', targetGmv: 100 }, 0.6],
  ['more than the target', { actualGmv: 120, targetGmv: 100 }, 1],
  ['no target', { actualGmv: 120, targetGmv: 0 }, 0.2],
])('%s', (_, room, score) => {
  expect(recommendationOf(room as RecommendedRoom)).toBeCloseTo(score);
});
