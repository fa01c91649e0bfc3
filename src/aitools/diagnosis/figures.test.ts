/*
 * Pins down the edges where counts, rates and weight bands change their text.
 */
import { bandName, countText, percentText } from './figures';

// Exactly 1000 and 1,000,000 still belong to the lower step.
test.each([
  [undefined, '-'],
  [0, '0'],
  [1000, '1000'],
  [1001, '1.0K'],
  [1250, '1.3K'],
  [999_999, '1000.0K'],
  [1_000_000, '1000.0K'],
  [1_000_001, '1.0M'],
])('a count of %p is shown as %p', (count, text) => expect(countText(count)).toBe(text));

test.each([
  [undefined, '-'],
  [0, '0%'],
  [7, '0.07%'],
  [2500, '25%'],
  [2550, '25.5%'],
  [2534, '25.34%'],
])('%p hundredths of a percent are shown as %p', (rate, text) => expect(percentText(rate)).toBe(text));

// A weight between two printed ranges, such as 75.5, falls into the higher band.
test.each([
  [undefined, 'kindWeight'],
  [0, 'low'],
  [25, 'low'],
  [26, 'medium'],
  [50, 'medium'],
  [51, 'good'],
  [75.5, 'best'],
  [100, 'best'],
])('an account weight of %p is %s', (weight, name) => expect(bandName(weight)).toBe(`diagnosis.${name}`));
