/*
 * Pins down that the code is the last non-empty part of the path, without query or fragment, and
 * `undefined` when no part is left.
 */
import { groupCode } from './groupCode';

test.each([
  ['https://chat.whatsapp.com/AbCdEf', 'AbCdEf'],
  ['https://chat.whatsapp.com/invite/AbCdEf/?from=/x#top', 'AbCdEf'],
  ['AbCdEf', 'AbCdEf'],
  ['https://chat.whatsapp.com/?mode=invite', undefined],
  ['https://chat.whatsapp.com', undefined],
  ['', undefined],
  [undefined, undefined],
])('the code in %j', (link, code) => expect(groupCode(link)).toBe(code));
