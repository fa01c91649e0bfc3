import { Toast } from './Toast';

jest.useFakeTimers();

test('the newest text stands for two seconds', () => {
  Toast.info('Saved');
  jest.advanceTimersByTime(1500);
  Toast.info('Copied');
  jest.advanceTimersByTime(1900);
  expect(Toast.text).toBe('Copied');
  jest.advanceTimersByTime(100);
  expect(Toast.text).toBe('');
});

test.each([null, undefined, 'null', ''])('a server that gives %p as its reason is not quoted', (reason) => {
  Toast.info(reason as string);
  expect(Toast.text).toBe('');
});
