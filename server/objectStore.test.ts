/*
 * Checks that the store accepts what the application's own `signedAddress` signs, so the two sides
 * must change together. Requests go straight to the routes, without a server. The tests share one
 * store.
 */
import { signedAddress } from '@/community/publish/signedAddress';
import { objectStore } from './objectStore';

const store = objectStore();
const put = (address: string, type = 'image/jpeg') =>
  store.request(address, { method: 'PUT', headers: { 'content-type': type }, body: 'a picture' });

/**
 * Negative hours lie ahead: `hoursAgo(-13)` is 13 hours from now.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - 3_600_000 * hours);

// An address has to work with a clock that is up to 11 hours off, either way; the cases below
// expect a refusal at 13.
test.each([0, 11, -11])('keeps a file that comes to its signed address, from a clock %i hours slow', async (hours) => {
  expect((await put(signedAddress('app/images/1.jpg', 'image/jpeg', hoursAgo(hours)))).status).toBe(200);
  const answer = await store.request('/app/images/1.jpg');
  expect([await answer.text(), answer.headers.get('content-type')]).toEqual(['a picture', 'image/jpeg']);
});

// The first case signs one name and then swaps it in the finished address, so the signature
// belongs to the other file.
test.each([
  ['another file', signedAddress('app/1.jpg', 'image/jpeg').replace('/1.jpg', '/2.jpg'), 'Wrong signature'],
  ['another type', signedAddress('app/1.jpg', 'text/html'), 'Wrong signature'],
  ['an unsigned one', 'http://localhost/app/1.jpg', 'Wrong signature'],
  ['another folder', signedAddress('web/1.jpg', 'image/jpeg'), 'The key may only add files below "app/"'],
  ['a late one', signedAddress('app/1.jpg', 'image/jpeg', hoursAgo(13)), 'Too late'],
  ['an early one', signedAddress('app/1.jpg', 'image/jpeg', hoursAgo(-13)), 'Too early'],
])('refuses %s', async (_, address, reason) => {
  const answer = await put(address);
  expect([answer.status, await answer.text()]).toEqual([403, reason]);
});
