/*
 * Checks that versions compare by number, part by part, with incomplete ones lowest.
 */
import { getVersionNumber } from './versions';

test.each([
  ['0.9.11', '1.0.0'],
  ['1.4.12', '1.5.0'],
  ['1.9.9', '1.10.0'],
  ['99.9', '0.0.1'],
  ['', '0.0.1'],
])('%p is older than %p', (older, newer) => {
  expect(getVersionNumber(older)).toBeLessThan(getVersionNumber(newer));
});
