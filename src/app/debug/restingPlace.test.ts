/*
 * Pairs each drop point with the place expected for it; x grows from right to left, so a larger
 * one lies further left.
 */
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { restingPlace } from './restingPlace';

test.each([
  ['right of the middle', { x: SCREEN_WIDTH / 2, y: 300 }, { x: 0, y: 300 }],
  ['left of the middle', { x: SCREEN_WIDTH / 2 + 1, y: 300 }, { x: SCREEN_WIDTH - 60, y: 300 }],
  ['below the screen', { x: 0, y: -1 }, { x: 0, y: 20 }],
  ['above it', { x: 0, y: SCREEN_HEIGHT }, { x: 0, y: SCREEN_HEIGHT - 80 }],
])('%s', (_, dropped, place) => expect(restingPlace(dropped)).toEqual(place));
