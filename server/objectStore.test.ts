import { signedAddress } from '@/community/publish/signedAddress';
import { objectStore } from './objectStore';

const store = objectStore();
const put = (address: string, type = 'image/jpeg') =>
  store.request(address, { method: 'PUT', headers: { 'content-type': type }, body: 'a picture' });

const minutesAgo = (minutes: number) => new Date(Date.now() - 60_000 * minutes);

test('keeps a file that came to its signed address', async () => {
  expect((await put(signedAddress('app/images/1.jpg', 'image/jpeg'))).status).toBe(200);
  const answer = await store.request('/app/images/1.jpg');
  expect([await answer.text(), answer.headers.get('content-type')]).toEqual(['a picture', 'image/jpeg']);
});

test.each([
  ['another file', signedAddress('app/1.jpg', 'image/jpeg').replace('/1.jpg', '/2.jpg'), 'Wrong signature'],
  ['another type', signedAddress('app/1.jpg', 'text/html'), 'Wrong signature'],
  ['an unsigned one', 'http://localhost/app/1.jpg', 'Wrong signature'],
  ['another folder', signedAddress('web/1.jpg', 'image/jpeg'), 'The key may only add files below "app/"'],
  ['a late one', signedAddress('app/1.jpg', 'image/jpeg', minutesAgo(6)), 'Too late'],
])('refuses %s', async (_, address, reason) => {
  const answer = await put(address);
  expect([answer.status, await answer.text()]).toEqual([403, reason]);
});
