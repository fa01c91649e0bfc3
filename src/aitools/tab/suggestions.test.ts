/*
 * Checks which cards come out for the server's suggestions, in which order and with whose words.
 */
import { cardsFor } from './suggestions';

const typesOf = (...types: (number | string)[]) =>
  cardsFor(types.map((type) => ({ type, content: 'Go on!' }))).map(({ type }) => type);

test('the cards have an order of their own, and unknown types have none', () => {
  // '1' arrives as a text and still finds its card, because types are compared as numbers; 7 has
  // no card and drops out.
  expect(typesOf(4, 100, '1', 7)).toEqual([1, 4, 100]);
  expect(typesOf(2, 2)).toEqual([2, 2]);
});

test('only a free text takes the words of the server', () => {
  expect(cardsFor([5, 100].map((type) => ({ type, content: 'Go on!' })))).toEqual([
    { type: 5, text: 'aitools.config5' },
    { type: 100, text: 'aitools.config6', content: 'Go on!' },
  ]);
});
