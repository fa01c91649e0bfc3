/*
 * Checks with tables of links which address webPage makes of them, and which addresses isAdminPage
 * accepts, against a mocked admin host.
 */
import { encodedPage, isAdminPage, webPage } from './adminPages';

jest.mock('@/app/environment/ApiEnvironment', () => ({
  ApiEnvironment: { getAdminHost: () => 'https://admin.vantaro.example' },
}));

const host = 'https://admin.vantaro.example';

// A link whose colon is encoded doesn't begin with "https:", so it is decoded first; one that does
// begin so keeps its "%26" as it is.
test.each([
  ['/notice/12', `${host}/notice/12`],
  ['%2Fnotice%2F12%3Fa%3D1', `${host}/notice/12?a=1`],
  ['https%3A%2F%2Fother.example%2F', 'https://other.example/'],
  ['https://other.example/?q=a%26b', 'https://other.example/?q=a%26b'],
  ['/100%', `${host}/100%`],
  ['javascript:alert(1)', ''],
  ['JavaScript%3Aalert(1)', ''],
  ['data:text/html,hello', ''],
  ['file:///etc/hosts', ''],
  ['', ''],
  [undefined, ''],
  [{ url: '/' }, ''],
])('%p leads to "%s"', (link, address) => expect(webPage(link)).toBe(address));

test('an address in full is decoded only where links are always encoded', () => {
  const link = `${host}/notice/12%3Fa%3D1`;
  expect([webPage(link), encodedPage(link)]).toEqual([link, `${host}/notice/12?a=1`]);
});

// Origins are compared whole: scheme, host and port. What stands before an "@" is a user name, not
// the host, and "null" doesn't parse without a base.
test.each([
  [`${host}/notice/12`, true],
  [host, true],
  ['https://admin.vantaro.example.evil.example/', false],
  ['https://admin.vantaro.example@evil.example/', false],
  ['http://admin.vantaro.example/', false],
  ['https://admin.vantaro.example:444/', false],
  ['null', false],
  ['', false],
])('%s is ours: %p', (address, isOurs) => expect(isAdminPage(address)).toBe(isOurs));
