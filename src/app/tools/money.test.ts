/*
 * Checks how amounts become texts and typed texts become amounts, country by country. Each case
 * picks a country through `within`, because the functions read the unit, the base and the
 * separator from its settings. `formatMoneyNum` and `sumOf` read no country and are called without
 * it.
 */
import { AppModel, type Country } from '@/app/AppModel';
import { amountText, formatMoneyNum, getPrice, sumOf, targetText, toServerAmount, wholeNumber } from './money';

/**
 * Sets the country before it calls `show`, which is why callers pass a function and not a result.
 * The country stays set afterwards.
 */
const within = <Result>(country: Country, show: () => Result) => {
  AppModel.setCountry(country);
  return show();
};

// The base divides first: 12345 / 100 gives 123.45 in Thailand. Indonesia's base is 1 and its
// decimals are cut off. Null and "abc" count as 0.
test.each([
  ['ID', 1500000, '1.500.000'],
  ['ID', '12345', '12.345'],
  ['ID', 33333.333, '33.333'],
  ['ID', -2500, '-2.500'],
  ['TH', 12345, '123.45'],
  ['TH', '12345', '123.45'],
  ['TH', 5, '0.05'],
  ['TH', 250, '2.5'],
  ['TH', 12345000, '123,450'],
  ['MY', -123456789, '-1,234,567.89'],
  ['ID', 0, '0'],
  ['TH', null, '0'],
  ['ID', 'abc', '0'],
] as const)('in %s an amount of %s reads %s', (country, amount, text) => {
  expect(within(country, () => amountText(amount))).toBe(text);
});

test('counts are never divided', () => {
  expect(within('TH', () => amountText(12345, true))).toBe('12,345');
  expect(within('ID', () => amountText(12345, true))).toBe('12.345');
});

// Prices of 0 or none are dropped first, so an unknown minimum lets the maximum take its place.
// The unit stands only once.
test.each([
  ['ID', 1000, 2000, 'Rp1.000-2.000'],
  ['ID', 1000, 1000, 'Rp1.000'],
  ['ID', undefined, 2000, 'Rp2.000'],
  ['ID', 0, 0, ''],
  ['TH', '9000', '10000', '฿90-100'],
] as const)('in %s a price from %s to %s reads %s', (country, min, max, text) => {
  expect(within(country, () => getPrice(min, max))).toBe(text);
});

// 1500000 is 1.5 million, not a whole number, so it is written out in full.
test.each([
  ['ID', 0, 'Rp0'],
  ['ID', 5000000, 'Rp5 million'],
  ['ID', '1000000000', 'Rp1.000 million'],
  ['ID', 1500000, 'Rp1.500.000'],
  ['ID', undefined, 'Rp0'],
  ['TH', 5000000, '฿50,000'],
] as const)('in %s a target of %s reads %s', (country, amount, text) => {
  expect(within(country, () => targetText(amount))).toBe(text);
});

// Rounds down, so 999999999 gives 999,999.9K and never 1,000,000K.
test.each([
  [0, '0'],
  [999, '999'],
  [5000000, '5,000K'],
  [23456700, '23,456.7K'],
  [999999999, '999,999.9K'],
  [1000000000, '1M'],
  [2345000000, '2.3M'],
])('%s in short is %s', (value, text) => {
  expect(formatMoneyNum(value)).toBe(text);
});

// "100.500" is 100500 where points group thousands, but 100 where they begin decimals.
test.each([
  ['150000', 150000, 150000],
  ['007', 7, 7],
  ['1.500.000', 1500000, undefined],
  ['100.500', 100500, 100],
  ['100.50', undefined, 100],
  ['100.', undefined, 100],
  ['1500.000', undefined, 1500],
  ['1,500', undefined, undefined],
  ['-5', undefined, undefined],
  ['1e5', undefined, undefined],
  ['', undefined, undefined],
])('typed "%s" is %s in Indonesia, and %s in Thailand', (typed, inIndonesia, inThailand) => {
  expect(within('ID', () => wholeNumber(typed))).toBe(inIndonesia);
  expect(within('TH', () => wholeNumber(typed))).toBe(inThailand);
});

// 1.15 * 100 is slightly below 115 in floating point, so the result has to be rounded, not cut
// off.
test('what a user types is sent exactly', () => {
  expect(within('TH', () => toServerAmount('1.15'))).toBe(115);
  expect(within('ID', () => toServerAmount('50000'))).toBe(50000);
});

test('texts are added up as amounts', () => {
  expect(sumOf('100', 20, null, undefined, 'abc')).toBe(120);
});
