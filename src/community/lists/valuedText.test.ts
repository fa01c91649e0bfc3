/*
 * Checks how texts are cut at "^" and paired with values. Results are written as piece[value], so
 * empty brackets mean a piece without a value.
 */
import { valuedText, valuedTip } from './valuedText';

const written = (text: ReturnType<typeof valuedText>) => text.map(({ piece, value }) => `${piece}[${value}]`).join('');

test.each<[string | undefined, string[] | undefined, string]>([
  ['Answer ^ questions for ^ coins', ['3', '20'], 'Answer [3] questions for [20] coins[]'],
  ['One^, two^, three', ['1'], 'One[1], two[], three[]'],
  ['Nothing to fill in', undefined, 'Nothing to fill in[]'],
  [undefined, ['5'], '[5]'],
])('"%s" with %j', (text, values, shown) => {
  expect(written(valuedText(text, values))).toBe(shown);
});

// Each text gets the value 5. Before it stands one blank, whether the text had one or not.
test.each([
  ['Each video pays^coins', 'Each video pays [5]coins []'],
  ['Each video pays ^ coins', 'Each video pays [5] coins []'],
  ['Just read', 'Just read []'],
])('the tip "%s"', (text, shown) => {
  expect(written(valuedTip(text, ['5']))).toBe(shown);
});
