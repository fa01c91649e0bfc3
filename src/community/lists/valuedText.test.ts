import { valuedText } from './valuedText';

test.each<[string | undefined, string[] | undefined, string]>([
  ['Answer ^ questions for ^ coins', ['3', '20'], 'Answer [3] questions for [20] coins[]'],
  ['One^, two^, three', ['1'], 'One[1], two[], three[]'],
  ['Nothing to fill in', undefined, 'Nothing to fill in[]'],
  [undefined, ['5'], '[5]'],
])('"%s" with %j', (text, values, shown) => {
  expect(
    valuedText(text, values)
      .map(({ piece, value }) => `${piece}[${value}]`)
      .join(''),
  ).toBe(shown);
});
