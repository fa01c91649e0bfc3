/*
 * Checks how typed shares are read, judged and brought within limits; the expected messages are
 * the English texts, so the middle table depends on that language.
 */
import { nearestShare, readShare, shareMistake } from './shareLimits';

test.each([
  ['45', '45'],
  ['+45', '45'],
  ['100', '100'],
  ['0', ''],
  ['05', ''],
  ['4.5', ''],
  ['', ''],
])('of "%s" the sheet keeps "%s"', (typed, kept) => expect(readShare(typed)).toBe(kept));

// Without a base, 0 is used, so only the general limits of 30 and 99 apply.
test.each([
  [0, undefined, 'Designated Commission Rate ≥ 30%'],
  [29, undefined, 'Designated Commission Rate ≥ 30%'],
  [30, undefined, undefined],
  [99, undefined, undefined],
  [100, undefined, 'Designated Commission Rate < 100%'],
  [40, 40, 'The specified commi rate must be higher than the default revenue sharing rate'],
  [41, 40, undefined],
])('a share of %d over a base of %s', (share, base, mistake) => expect(shareMistake(share, base)).toBe(mistake));

// 100 is possible on the card, unlike in the sheet.
test.each([
  [0, 30],
  [25, 30],
  [50, 50],
  [150, 100],
])('the card makes %d to %d', (typed, share) => expect(nearestShare(typed)).toBe(share));
