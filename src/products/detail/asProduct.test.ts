/*
 * Checks that null fields are dropped, and that null, text or a record without an id gives
 * undefined.
 */
import { asProduct } from './asProduct';

test.each([
  ['a record', { id: 7, productName: 'Bag', imgList: null }, { id: 7, productName: 'Bag' }],
  ['no record', null, undefined],
  ['a record without an id', { productName: 'Bag' }, undefined],
  ["a link's text", 'Bag', undefined],
])('%s', (_, value, product) => {
  expect(asProduct(value as never)).toEqual(product);
});
