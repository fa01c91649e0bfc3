/*
 * Drives `uploadMedia` with fake timers and a fake `putFile`, through a stalled upload and a
 * successful one.
 */
import { putFile } from '@/platform/putFile';
import { Silence, uploadMedia } from './uploadMedia';

jest.mock('@/platform/putFile', () => ({ putFile: jest.fn() }));
jest.useFakeTimers();

const picture = { uri: 'file:///1.jpg', type: 'image/jpeg', width: 1, height: 1, size: 100 };

test('an upload is lost when nothing goes for 30 seconds', async () => {
  // Replaced as soon as `uploadMedia` calls `putFile`, which happens before its first `await`, so
  // the test can report progress at will.
  let goOn = (_: number) => {};
  jest.mocked(putFile).mockImplementation((_, _address, onProgress, signal) => {
    goOn = onProgress;
    return new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('aborted'))));
  });
  const end = jest.fn();
  uploadMedia(picture, () => {}).catch(end);
  jest.advanceTimersByTime(29_000);
  goOn(50);
  // The progress set the count back to 0, so 58 seconds in all are only 29 of silence. The next
  // second makes it 30.
  await jest.advanceTimersByTimeAsync(29_000);
  expect(end).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(end).toHaveBeenCalledWith(expect.any(Silence));
});

test('the file then has a public address', async () => {
  jest.mocked(putFile).mockResolvedValue();
  const address = await uploadMedia(picture, () => {});
  const [, signed] = jest.mocked(putFile).mock.lastCall ?? [];
  expect(new URL(signed ?? '').pathname).toBe(new URL(address).pathname);
  // The interval must be cleared after a success, too, or it would go on ticking.
  expect(jest.getTimerCount()).toBe(0);
});
