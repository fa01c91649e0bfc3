/*
 * Checks that the readers of unknown values give the wanted type or a harmless substitute, mostly
 * undefined, instead of throwing.
 */
import {
  asDecodedText,
  asFlag,
  asFunction,
  asJson,
  asJsonRecord,
  asList,
  asNumber,
  asRecord,
  asText,
} from './untrusted';

// The parameter is `never` so that readers with different parameter types fit one table. "100%" is
// no valid escape and comes back unchanged.
test.each<[(value: never) => unknown, unknown, unknown]>([
  [asText, 'a', 'a'],
  [asText, 12, '12'],
  [asText, { a: 1 }, undefined],
  [asNumber, 12, 12],
  [asNumber, '12', 12],
  [asNumber, '', undefined],
  [asNumber, '12abc', undefined],
  [asNumber, null, undefined],
  [asFlag, 'true', true],
  [asFlag, 'false', false],
  [asList, 'abc', []],
  [asRecord, '[object Object]', undefined],
  [asRecord, null, undefined],
  [asFunction, 'function', undefined],
  [asJson, '[1]', [1]],
  [asJson, '', undefined],
  [asJsonRecord, '{"a":1}', { a: 1 }],
  [asJsonRecord, '[1]', undefined],
  [asDecodedText, 'a%20b', 'a b'],
  [asDecodedText, '100%', '100%'],
])('%p reads %p as %p', (read, value, expected) => {
  expect(read(value as never)).toEqual(expected);
});
