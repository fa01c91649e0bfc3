/*
 * Checks how conditions become figures, when a figure is too low, and which refusals count as
 * improvable on TikTok.
 */
import { type Figure, figuresOf, isTooLow, lacksOnTiktok } from './figures';

/**
 * Types 103 and 199 carry text instead of a number, so figuresOf drops them and three figures
 * remain.
 */
const conditions = [
  { type: 101, valueInt: 3 },
  { type: 102, valueInt: 1000 },
  { type: 103, valueStr: '[]' },
  { type: 106, valueInt: 90_000 },
  { type: 199, valueStr: 'Sells with love' },
];

const summary = (figures: Figure[]) => figures.map((figure) => [figure.type, figure.value, isTooLow(figure)]);

test('compares what is a number, and nothing else', () => {
  const figures = figuresOf(conditions, { followers: 800 }, { grade: 3, sales: 90_000 });
  expect(summary(figures)).toEqual([
    [101, 3, false],
    [102, 800, true],
    [106, 90_000, false],
  ]);
});

test('an account that TikTok says nothing of has none, but sales that could not be loaded are not judged', () => {
  expect(summary(figuresOf(conditions, undefined, { grade: 1 }))).toEqual([
    [101, 1, true],
    [102, 0, true],
    [106, undefined, false],
  ]);
});

// Level 0 of 3 is too low in every row, yet 654 with 1000 followers gives false, as the level
// isn't one of TikTok's figures. For 655 and 653 the code alone decides.
test.each([
  [654, 800, true],
  [666, 800, true],
  [654, 1000, false],
  [655, 1000, true],
  [653, 800, false],
])('refused with %d, %d followers can be improved on TikTok: %s', (code, followers, expected) => {
  expect(lacksOnTiktok(code, figuresOf(conditions, { followers }))).toBe(expected);
});
