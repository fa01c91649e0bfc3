/*
 * Pins the grades at their borders: 0 is good, -9 medium, -10 and unknown less.
 */
import { creditText } from './creditText';

test.each([
  [3, 'Credit: Good'],
  [0, 'Credit: Good'],
  [-1, 'Credit: Currently'],
  [-9, 'Credit: Currently'],
  [-10, 'Credit: Less'],
  [undefined, 'Credit: Less'],
])('a credit of %s reads "%s"', (credit, text) => expect(creditText(credit)).toBe(text));
