/*
 * Runs submit against a server that the test plays: a change puts the handles of its promise into
 * a list, and the test settles them by index, in the order in which the requests went out. What
 * the user learns is read from the toast and from callbacks such as renew. The list, the sight of
 * the page, the user and the toast are reset before each test. The map of changes inside submit is
 * not, so a change left open would hold up later ones of the same user and name.
 */
import { NO_ANSWER, RequestFailure, SESSION_ENDED } from '@/app/http/RequestFailure';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { UserInfo } from '@/app/session/UserInfo';
import { UserModel } from '@/app/session/UserModel';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { type Change, openNew, sentContent, submit, whenSettled } from './submit';

// Jest lifts this call above the imports, so the factory loads its module by require and not by an
// imported name.
jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

const MAY_HAVE_ARRIVED = expect.stringContaining('may have gone through');

let answers: { resolve: () => void; reject: (failure: RequestFailure) => void }[];
let isInSight: boolean;
const page = { isFocused: () => isInSight };

/**
 * Fields that are given replace the defaults. Without content, every open press of one name counts
 * as the same again.
 */
const order = (change: Partial<Change<void>> = {}) =>
  submit(page, {
    name: 'order 7',
    send: () => new Promise<void>((resolve, reject) => answers.push({ resolve, reject })),
    success: 'Ordered',
    refusal: ({ code }) => `Refused: ${code}`,
    ...change,
  });
/**
 * Refuses the first request that went out, whichever press it came from.
 */
const fail = (code: number) => answers[0]?.reject(new RequestFailure(code, ''));

beforeEach(() => {
  answers = [];
  isInSight = true;
  UserModel.userInfo = { userId: 1 };
  Toast.closeToast();
});

// The code 0 stands for an answer. Proof is asked for only after NO_ANSWER, so the row with 812
// stays a refusal though its hasArrived would say yes.
test.each<[string, number, Change<void>['hasArrived'], { text: unknown; isDone: boolean }]>([
  ['an answer', 0, undefined, { text: 'Ordered', isDone: true }],
  ['a refusal', 812, async () => true, { text: 'Refused: 812', isDone: false }],
  ['no answer', NO_ANSWER, undefined, { text: MAY_HAVE_ARRIVED, isDone: false }],
  ['no answer, though the server has done it', NO_ANSWER, async () => true, { text: 'Ordered', isDone: true }],
  [
    'no answer, and nobody can tell',
    NO_ANSWER,
    () => Promise.reject(new RequestFailure(NO_ANSWER, '')),
    { text: MAY_HAVE_ARRIVED, isDone: false },
  ],
])('after %s the user knows, and all that may show it loads anew', async (_, code, hasArrived, { text, isDone }) => {
  const renew = jest.fn();
  const ordering = order({ renew, hasArrived });
  expect(LoadingToast.isShown).toBe(true);
  if (code) fail(code);
  else answers[0]?.resolve();
  expect(await ordering).toBe(isDone);
  expect(Toast.text).toEqual(text);
  expect(renew).toHaveBeenCalledTimes(1);
  // A change proved after a lost answer counts as done here too: renew gets nothing, although the
  // outcome still carries the failure.
  expect(renew).toHaveBeenCalledWith(isDone ? undefined : expect.objectContaining({ code }));
  expect(LoadingToast.isShown).toBe(false);
});

test.each([
  [true, '', 1],
  [false, 'Ordered', 0],
])('a sheet opens only over the page that asked: in sight is %s', async (stays, text, sheets) => {
  const showSuccess = jest.fn();
  const ordering = order({ showSuccess });
  // Changed after the press and before the answer, because submit asks the page only when it tells
  // the outcome.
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
  // Three presses make two requests: the second press of order 7 joins the first, while order 8
  // has a name of its own and goes out at once.
  expect(answers).toHaveLength(2);
  answers[0]?.resolve();
  answers[1]?.resolve();
  expect(await Promise.all(presses)).toEqual([true, true, true]);
  await waiting;
  // A finished change no longer holds up its name, so this press becomes the third request, at
  // index 2.
  const next = order();
  answers[2]?.resolve();
  expect(await next).toBe(true);
});

test.each([
  ['is done', 0, { steps: ['renew 2', 'room 5'], text: '' }],
  ['was refused', 812, { steps: ['renew 2'], text: 'Refused on page 2' }],
])('whoever has come back and presses again learns that it %s as who pressed last', async (_, code, expected) => {
  const steps: string[] = [];
  // Only the second page is in sight. Its press joins the request of the first and takes over as
  // the one that learns of it, so the callbacks numbered 2 run and those numbered 1 don't.
  const pages = [{ isFocused: () => false }, page];
  const presses = pages.map((page, index) =>
    submit<number>(page, {
      name: 'enter a room',
      send: () => new Promise((_, reject) => answers.push({ resolve: () => {}, reject })),
      hasArrived: async () => ({ answer: 5 }),
      renew: () => steps.push(`renew ${index + 1}`),
      showSuccess: (room) => steps.push(`room ${room}`),
      refusal: () => `Refused on page ${index + 1}`,
    }),
  );
  // With 0 the answer is lost: hasArrived then proves the change and supplies the 5 that
  // showSuccess gets as its room. With 812 it isn't asked.
  fail(code || NO_ANSWER);
  expect(await Promise.all(presses)).toEqual([!code, !code]);
  expect({ steps, text: Toast.text }).toEqual(expected);
});

test('the form for another new thing opens only once the first has its outcome', async () => {
  const open = jest.fn();
  const adding = order({ name: 'address new' });
  openNew('address new', open);
  expect(open).not.toHaveBeenCalled();
  answers[0]?.resolve();
  await adding;
  openNew('address new', open);
  expect(open).toHaveBeenCalledTimes(1);
});

test('what was pressed last is what the server has after "Success"', async () => {
  const sent: number[] = [];
  const said: string[] = [];
  // Collects every word in its order, since the test must also see what was said before the last
  // one.
  jest.spyOn(Toast, 'info').mockImplementation((text) => said.push(text));
  const save = (share: number) =>
    order({
      name: 'share of 7',
      content: share,
      send: () => {
        sent.push(share);
        return new Promise<void>((resolve, reject) => answers.push({ resolve, reject }));
      },
      success: `${share} %`,
    });
  // The second 60 joins the first, which is the newest at that moment. The last 60 comes after 30
  // and is therefore sent again, so five presses make four requests.
  const presses = [save(90), save(60), save(60), save(30), save(60)];
  expect(sentContent('share of 7')).toBe(60);
  for (const next of [0, 1, 2]) {
    // One more request has gone out in each round: the next waits for the outcome of the one
    // before, and goes out after a refusal as well.
    expect(sent).toEqual([90, 60, 30].slice(0, next + 1));
    if (next === 1) answers[next]?.reject(new RequestFailure(812, ''));
    else answers[next]?.resolve();
    await new Promise(setImmediate);
  }
  answers[3]?.resolve();
  // The others give false even where the server did them, because something newer was on its way.
  // Their success is not told either, but the refusal of the first 60 is.
  expect(await Promise.all(presses)).toEqual([false, false, false, false, true]);
  expect(sent).toEqual([90, 60, 30, 60]);
  expect(said).toEqual(['Refused: 812', '60 %']);
  expect(sentContent('share of 7')).toBe(60); // a list may still show what was there before
  // Thirty seconds are more than the LAG of 5000 milliseconds, after which the content is no
  // longer given.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
  expect(sentContent('share of 7')).toBeUndefined();
  jest.restoreAllMocks();
});

test('what waits for its turn is not sent for another user', async () => {
  const presses = [order({ content: 1 }), order({ content: 2 })];
  // The user changes while the second press waits. Its key no longer fits, so it ends as not done
  // without being sent. The first was done, but gives false as it is not the newest.
  UserModel.userInfo = { userId: 2 };
  answers[0]?.resolve();
  expect(await Promise.all(presses)).toEqual([false, false]);
  expect(answers).toHaveLength(1);
});

test('a form closes before its success is told, also below others, and only when all is done', async () => {
  const steps: string[] = [];
  // A form is closed only if it is open, so the mock says yes to let each closing show up in the
  // steps.
  jest.spyOn(NavigationService, 'isOpen').mockReturnValue(true);
  jest.spyOn(NavigationService, 'closePage').mockImplementation(({ key }) => void steps.push(`closes ${key}`));
  const save = (content: string, key: string) =>
    order({ content, closes: { key, name: 'AddAddress' }, showSuccess: () => steps.push('told') });
  // The second press closes the first form at once, and the third keeps the form it shares with
  // the second. The fourth has the same content as the third: it sends nothing, but closes the
  // second form and puts its own in that place.
  const presses = [save('a', 'first'), save('b', 'second'), save('c', 'second'), save('c', 'third')];
  expect(steps).toEqual(['closes first', 'closes second']); // a newer form has taken their place
  for (const next of [0, 1]) {
    answers[next]?.resolve();
    await presses[next];
  }
  // Both are done, but newer content is on its way, so they neither close a form nor tell
  // anything.
  expect(steps).toHaveLength(2);
  isInSight = false;
  answers[2]?.resolve();
  await presses[2];
  // Out of sight the form still closes, but the word is said instead of showSuccess.
  expect([steps[2], Toast.text]).toEqual(['closes third', 'Ordered']);
  jest.restoreAllMocks();
});

test('a mistake of ours goes to the console, and nobody is told that it was refused', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const mistake = new TypeError('x is undefined');
  await order({ send: () => Promise.reject(mistake) });
  expect(log).toHaveBeenCalledWith(mistake);
  // The mistake is treated like a lost answer, so the text leaves open whether the change was
  // done.
  expect(Toast.text).toEqual(MAY_HAVE_ARRIVED);
  log.mockRestore();
});

test.each<[string, Partial<UserInfo>]>([
  ['the session has ended', {}],
  ['somebody else is signed in', { userId: 2 }],
])('nothing is said once %s', async (_, userInfo) => {
  const renew = jest.fn();
  const ordering = order({ renew });
  // The key was "1 order 7" at the press. Now it would begin with "undefined" or "2", so submit
  // neither renews nor tells.
  UserModel.userInfo = userInfo;
  fail(SESSION_ENDED);
  await ordering;
  expect(Toast.text).toBe('');
  expect(renew).not.toHaveBeenCalled();
});
