/*
 * Checks the path from variants to groups, to a first choice and to one variant, and then which
 * values remain on offer. Small made-up variants stand in for a product's real ones.
 */
import type { GoodsSku } from '../records';
import { chosenSku, firstChoice, groupsOf, isOffered } from './skuChoice';

/**
 * A value's position decides its attribute: `sku(2, 'Red', 'M')` has the colour 'Red' and the size
 * 'M'.
 */
const sku = (id: number, ...values: string[]): GoodsSku => ({
  id,
  attributeList: values.map((valueName, place) => ({ name: ['Colour', 'Size', 'Set'][place] ?? '', valueName })),
});

/**
 * Red comes in both sizes but Blue only in M, so Blue with S is a pair that no variant has.
 */
const skuList = [sku(1, 'Red', 'S'), sku(2, 'Red', 'M'), sku(3, 'Blue', 'M')];

test('groups and their values keep the order in which they appear', () => {
  const groups = groupsOf(skuList).map(({ name, values }) => [name, ...values.map(({ valueName }) => valueName)]);
  expect(groups).toEqual([
    ['Colour', 'Red', 'Blue'],
    ['Size', 'S', 'M'],
  ]);
});

// In the second case 'Red' is filled in but the size stays open, so no variant matches yet. A
// variant without attributes matches the empty choice, because `every` holds for an empty list.
test.each([
  ['nothing where there is a choice', skuList, [undefined, undefined], undefined],
  ['the only value', [sku(1, 'Red', 'S'), sku(2, 'Red', 'M')], ['Red', undefined], undefined],
  ['the only variant', [sku(1, 'Red', 'S')], ['Red', 'S'], 1],
  ['a variant without attributes', [{ id: 4 }], [], 4],
  ['nothing without variants', [], [], undefined],
])('begins with %s', (_, skus, choice, id) => {
  expect(firstChoice(groupsOf(skus))).toEqual(choice);
  expect(chosenSku(skus, choice)?.id).toBe(id);
});

test('of two variants with the same attributes the later one is chosen', () => {
  expect(chosenSku([...skuList, sku(9, 'Red', 'M')], ['Red', 'M'])?.id).toBe(9);
});

// The last row offers 'M' although 'S' is chosen: both belong to group 1, and only the choice in
// the other group can rule a value out.
test.each([
  [['Blue', undefined], 1, 'S', false],
  [['Blue', undefined], 1, 'M', true],
  [[undefined, 'S'], 0, 'Blue', false],
  [[undefined, 'S'], 1, 'M', true],
])('with %j chosen, group %i offers %s: %s', (choice, place, valueName, expected) => {
  expect(isOffered(skuList, choice, place, valueName)).toBe(expected);
});
