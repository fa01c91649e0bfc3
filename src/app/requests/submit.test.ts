import { NO_ANSWER, RequestFailure, SESSION_ENDED } from '@/app/http/RequestFailure';
import type { UserInfo } from '@/app/session/UserInfo';
import { UserModel } from '@/app/session/UserModel';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { type Change, submit, whenSettled } from './submit';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

const MAY_HAVE_ARRIVED = expect.stringContaining('may have gone through');

let answers: { resolve: () => void; reject: (failure: RequestFailure) => void }[];
let isInSight: boolean;
const page = { isFocused: () => isInSight };

const order = (change: Partial<Change<void>> = {}) =>
  submit(page, {
    name: 'order 7',
    send: () => new Promise<void>((resolve, reject) => answers.push({ resolve, reject })),
    success: 'Ordered',
    refusal: ({ code }) => `Refused: ${code}`,
    ...change,
  });
const fail = (code: number) => answers[0]?.reject(new RequestFailure(code, ''));

beforeEach(() => {
  answers = [];
  isInSight = true;
  UserModel.userInfo = { userId: 1 };
  Toast.closeToast();
});

test.each<[string, number, Change<void>['hasArrived'], { text: unknown; isDone: boolean }]>([
  ['an answer', 0, undefined, { text: 'Ordered', isDone: true }],
  ['a refusal', 812, async () => true, { text: 'Refused: 812', isDone: false }],
  ['no answer', NO_ANSWER, undefined, { text: MAY_HAVE_ARRIVED, isDone: false }],
  ['no answer, though the server has done it', NO_ANSWER, async () => true, { text: 'Ordered', isDone: true }],
  ['no answer, and nobody can tell', NO_ANSWER, () => Promise.reject(), { text: MAY_HAVE_ARRIVED, isDone: false }],
])('after %s the user knows, and all that may show it loads anew', async (_, code, hasArrived, { text, isDone }) => {
  const renew = jest.fn();
  const ordering = order({ renew, hasArrived });
  expect(LoadingToast.isShown).toBe(true);
  if (code) fail(code);
  else answers[0]?.resolve();
  expect(await ordering).toBe(isDone);
  expect(Toast.text).toEqual(text);
  expect(renew).toHaveBeenCalledTimes(1);
  expect(renew).toHaveBeenCalledWith(isDone ? undefined : expect.objectContaining({ code }));
  expect(LoadingToast.isShown).toBe(false);
});

test.each([
  [true, '', 1],
  [false, 'Ordered', 0],
])('a sheet opens only over the page that asked: in sight is %s', async (stays, text, sheets) => {
  const showSuccess = jest.fn();
  const ordering = order({ showSuccess });
  isInSight = stays;
  answers[0]?.resolve();
  await ordering;
  expect(Toast.text).toBe(text);
  expect(showSuccess).toHaveBeenCalledTimes(sheets);
});

test('the answer can decide what is said', async () => {
  await submit(page, { name: 'send 3', send: async () => ({ sent: 2 }), success: (answer) => `${answer?.sent} of 3` });
  expect(Toast.text).toBe('2 of 3');
});

test('a second press, also from another page, waits for the first', async () => {
  const presses = [order(), order(), order({ name: 'order 8' })];
  const waiting = whenSettled('order 7');
  expect(answers).toHaveLength(2);
  answers[0]?.resolve();
  answers[1]?.resolve();
  expect(await Promise.all(presses)).toEqual([true, false, true]);
  await waiting;
  const next = order();
  answers[2]?.resolve();
  expect(await next).toBe(true);
});

test.each<[string, Partial<UserInfo>]>([
  ['the session has ended', {}],
  ['somebody else is signed in', { userId: 2 }],
])('nothing is said once %s', async (_, userInfo) => {
  const renew = jest.fn();
  const ordering = order({ renew });
  UserModel.userInfo = userInfo;
  fail(SESSION_ENDED);
  await ordering;
  expect(Toast.text).toBe('');
  expect(renew).not.toHaveBeenCalled();
});
