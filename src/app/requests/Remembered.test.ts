/*
 * Checks what `Remembered` shows and keeps while requests succeed, fail or arrive late. Requests
 * stay open until a test settles them through `answers`, so each test sets the order of the
 * server, the storage and the user. `AppModel`, `UserModel` and `AsyncStorage` are shared by all
 * tests; only the storage and `answers` are emptied before each.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { autorun } from 'mobx';
import { AppModel } from '@/app/AppModel';
import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { navigationRef } from '@/app/navigation/NavigationService';
import { LoginHelper } from '@/app/session/LoginHelper';
import type { UserInfo } from '@/app/session/UserInfo';
import { UserModel } from '@/app/session/UserModel';
import { Remembered } from './Remembered';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

type Answer = { resolve: (names: string[]) => void; reject: (failure: Error) => void };

let answers: Answer[];
const open = (owner: 'user' | 'everybody') =>
  new Remembered<string[]>(owner, 'names', () => {
    // Requests are listed in the order of asking, so `answers[1]` is the second one, whoever
    // caused it.
    return new Promise((resolve, reject) => answers.push({ resolve, reject }));
  });
/**
 * Lets the promise callbacks that are already due run first.
 */
const settled = () => new Promise(setImmediate);

beforeEach(async () => {
  await AsyncStorage.clear();
  answers = [];
});

test('shows the last answer of an earlier run until the next one comes', async () => {
  open('everybody').load();
  answers[0]?.resolve(['Sinta']);
  await settled();

  // A second instance stands for the next run of the application: it has only the storage in
  // common with the first.
  const names = open('everybody');
  const loading = names.load();
  await settled();
  expect(names.data).toEqual(['Sinta']);

  answers[1]?.resolve(['Budi']);
  await loading;
  expect(names.data).toEqual(['Budi']);
});

test.each([
  ['keeps what it shows, though the phone is slower', '["Budi"]', { data: ['Budi'], missing: false }],
  ['says when there is nothing to wait for', '', { data: undefined, missing: true }],
])('after a failure it %s', async (_, kept, expected) => {
  await AsyncStorage.setItem('kept_all_names_ID', kept);
  const names = open('everybody');
  const loading = names.load();
  // Fails before the storage has been read. `Answer` waits for that reading before it counts as
  // ended, or `missing` would be true for a moment although data were coming.
  answers[0]?.reject(new Error('offline'));
  await expect(loading).rejects.toThrow('offline');
  expect(names).toMatchObject(expected);
});

test('what a page lacks comes by itself once the user has been elsewhere, and only while it is open', async () => {
  const listeners = new Set<() => void>();
  jest.spyOn(navigationRef, 'addListener').mockImplementation((_, listener) => {
    listeners.add(listener as () => void);
    return () => listeners.delete(listener as () => void);
  });
  const names = open('everybody');
  const shown: unknown[] = [];
  const close = autorun(() => shown.push(names.data ?? names.missing));
  names.load().catch(() => {});
  const lose = (answer?: Answer) => answer?.reject(new RequestFailure(NO_ANSWER, ''));
  for (const end of [lose, lose, (answer?: Answer) => answer?.resolve(['Sinta'])]) {
    end(answers.at(-1));
    await settled();
    for (const goElsewhere of listeners) goElsewhere();
  }
  // The load and a retry after each of the two losses. The third request succeeds, so the last
  // change of page asks for nothing. A retry leaves `ended` as it was, so `missing` doesn't fall
  // back to false in between.
  expect(answers).toHaveLength(3);
  expect(shown).toEqual([false, true, ['Sinta']]);
  close();
  // Once nothing observes `data`, the listener goes too, and a closed page causes no requests.
  expect(listeners.size).toBe(0);
});

test.each(['user', 'everybody'] as const)('figures for %s are asked for again in another country', async (owner) => {
  const names = open(owner);
  names.load();
  answers[0]?.resolve(['Rp']);
  await settled();
  expect(names.data).toEqual(['Rp']);
  AppModel.setCountry('TH');
  expect(names.data).toBeUndefined();
  // Nobody called `load` for this request: after the first `load`, a new country's answer is asked
  // for by itself.
  answers[1]?.reject(new Error('offline'));
  await settled();
  expect(names).toMatchObject({ data: undefined, missing: true });
  // The country outlives the test, so it is put back for the next ones.
  AppModel.setCountry('ID');
});

test('a text in the place of a list is a failure, and not kept', async () => {
  const names = open('everybody');
  const loading = names.load();
  answers[0]?.resolve('x' as never);
  await expect(loading).rejects.toThrow();
  expect(names).toMatchObject({ data: undefined, missing: true });
  // The check comes before anything is stored, so a wrong shape can't return in a later run.
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('data that no longer count are none', async () => {
  let day = 'today';
  const names = new Remembered<string[]>(
    'everybody',
    'names',
    async () => [day],
    ([asked]) => asked === day,
  );
  await names.load();
  expect(names).toMatchObject({ data: ['today'], missing: false });
  // Nothing is asked or deleted here: `isCurrent` is applied at each reading, and as the request
  // has ended, `missing` becomes true at once.
  day = 'tomorrow';
  expect(names).toMatchObject({ data: undefined, missing: true });
});

describe('what belongs to a user', () => {
  const signIn = (userId: number) => LoginHelper.afterLogin({ token: `of ${userId}`, user: { userId } as UserInfo });

  beforeEach(() => signIn(1));

  test('is asked for again when another one looks at the same page', async () => {
    const names = open('user');
    names.load();
    answers[0]?.resolve(['of 1']);
    await settled();
    expect(names.data).toEqual(['of 1']);

    await signIn(2);
    expect(names.data).toBeUndefined();
    // The second request began with the change of user, without another `load`.
    answers[1]?.resolve(['of 2']);
    await settled();
    expect(names.data).toEqual(['of 2']);
  });

  test.each([
    ['before', ['1st answer', 'end']],
    ['after', ['end', '1st answer']],
  ])('is gone with the session, though the answer comes %s its end', async (_, order) => {
    open('user').load();
    for (const event of order) {
      if (event === 'end') await UserModel.clearUserInfoAndToken();
      else answers[0]?.resolve(['mine']);
      await settled();
    }
    // An answer that comes first is stored and has to go with the session. One that comes later
    // finds that its name is no longer the current user's, and isn't written at all.
    expect((await AsyncStorage.getAllKeys()).filter((key) => key.startsWith('kept'))).toEqual([]);
  });
});
