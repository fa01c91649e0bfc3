/*
 * Checks how addresses are changed before they are asked for: smaller pictures, encryption in a
 * release, and queries that are read or extended.
 */
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { getSmallImgUrl, queryString, secureAddress, withQuery } from './webAddress';

const files = ApiEnvironment.getFileHost();
const smaller = 'x-oss-process=image/resize,w_300/quality,q_90';

// The scheme doesn't matter when the host is compared. Pictures from elsewhere, and those that
// already carry a process instruction, keep their address.
test.each([
  [`${files}/a.jpg`, `${files}/a.jpg?${smaller}`],
  [`${files}/a.jpg?v=2`, `${files}/a.jpg?v=2&${smaller}`],
  [`${files}/a.jpg?x-oss-process=image/resize,w_50`, `${files}/a.jpg?x-oss-process=image/resize,w_50`],
  [files.replace('http:', 'https:').concat('/a.jpg'), files.replace('http:', 'https:').concat(`/a.jpg?${smaller}`)],
  ['https://elsewhere.example/a.jpg', 'https://elsewhere.example/a.jpg'],
  ['', ''],
  [null, ''],
])('%s made smaller is %s', (url, small) => {
  expect(getSmallImgUrl(url, 300)).toBe(small);
});

// Only a scheme at the very start is replaced, so the later "http:" stays. The profile set here
// remains for the tests below.
test.each([
  ['release', 'http://elsewhere.example/http:', 'https://elsewhere.example/http:'],
  ['release', 'file:///a.jpg', 'file:///a.jpg'],
  ['test', 'http://localhost/a.jpg', 'http://localhost/a.jpg'],
] as const)('a %s asks for %s at %s', (profile, url, asked) => {
  process.env.EXPO_PUBLIC_PROFILE = profile;
  expect(secureAddress(url)).toBe(asked);
  expect(getSmallImgUrl(url)).toBe(asked);
});

// In the second row the text after the second "?" is dropped, the later `a` wins, and "=3" is
// lost: `a` is "2".
test.each([
  ['https://a.example/?a=1&b', { a: '1', b: undefined }],
  ['https://a.example/?a=1&a=2=3?c=4', { a: '2' }],
  ['https://a.example/', {}],
])('the query of %s', (url, query) => {
  expect(queryString(url)).toEqual(query);
});

test('a query grows', () => {
  expect(withQuery('/a', 'b=1')).toBe('/a?b=1');
  expect(withQuery('/a?b=1', 'c=2')).toBe('/a?b=1&c=2');
});
