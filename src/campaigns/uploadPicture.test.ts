/*
 * Runs the upload against a replaced fetch and looks at both ends: the request that goes out, and
 * how the server's answer becomes an address or a failure. A token is saved before each test,
 * since the request carries it.
 */
import { UserModel } from '@/app/session/UserModel';
import { uploadPicture } from './uploadPicture';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));
// The file's content is the URI itself, so the test can read back which picture was sent.
jest.mock('@/platform/picturePart', () => ({
  picturePart: async (uri: string, name: string) => new File([uri], name),
}));

const answerWith = (body: unknown) => {
  global.fetch = jest.fn(async () => Response.json(body));
};

beforeEach(() => UserModel.saveToken('mine'));

test('sends the picture as a file, and gives its address in the store', async () => {
  answerWith({ code: 0, data: { url: 'https://store/1.jpg' } });
  expect(await uploadPicture('file:///cover')).toBe('https://store/1.jpg');

  const [address, request] = jest.mocked(fetch).mock.lastCall as [string, RequestInit];
  expect(address).toMatch(/\/api\/oss\/upload$/);
  expect(request.headers).toEqual({ token: 'mine' });
  const file = (request.body as FormData).get('file') as File;
  expect(file.name).toMatch(/^\d{13}\.jpg$/);
  expect(await file.text()).toBe('file:///cover');
});

test('a refusal fails, and leaves the session alone', async () => {
  answerWith({ code: 501, msg: 'No' });
  await expect(uploadPicture('file:///cover')).rejects.toMatchObject({ code: 501 });
  expect(UserModel.token).toBe('mine');
});

// Code 0 alone isn't enough: without a url the failure still carries the 0.
test('an answer that names no address is a failure', async () => {
  answerWith({ code: 0, data: {} });
  await expect(uploadPicture('file:///cover')).rejects.toMatchObject({ code: 0 });
});
