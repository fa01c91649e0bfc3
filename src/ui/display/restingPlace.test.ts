/*
 * Checks where a button 60 wide comes to rest in a frame of 360 by 800.
 */
import { restingPlace } from './restingPlace';

// As x counts from the right, 180 still goes to 0, but 181 to 360 - 60 = 300.
test.each([
  ['right of the middle', { x: 180, y: 300 }, { x: 0, y: 300 }],
  ['left of the middle', { x: 181, y: 300 }, { x: 300, y: 300 }],
  ['below the frame', { x: 0, y: -1 }, { x: 0, y: 20 }],
  ['above it', { x: 0, y: 800 }, { x: 0, y: 720 }],
])('%s', (_, dropped, place) => expect(restingPlace(dropped, { width: 360, height: 800 }, 60)).toEqual(place));
