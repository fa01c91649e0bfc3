/*
 * Takes FollowCards through its round against a faked InterlockApi: profiles are opened, the
 * server is told, the follows are asked about, and the cards are replaced. What was opened is
 * remembered for a user beyond one FollowCards object, so each test gets a user of its own as well
 * as three newly loaded cards.
 */
import { RequestFailure } from '@/app/http/RequestFailure';
import { UserModel } from '@/app/session/UserModel';
import { InterlockApi } from '../InterlockApi';
import type { RecommendUser } from '../records';
import { FollowCards } from './FollowCards';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

const card = (id: number) => ({ id, userName: `Creator ${id}` }) as RecommendUser;

let cards: FollowCards;
/**
 * Counts up and is never set back, so nothing remembered for one test's user turns up in the next.
 */
let userId = 0;
let submit: jest.SpyInstance;
const sent = () => submit.mock.calls.map(([{ buyId, followingStatus }]) => [buyId, followingStatus]);

beforeEach(async () => {
  // Counts of calls start anew here. The load below is then the first call of `getRecommended`.
  jest.restoreAllMocks();
  UserModel.userInfo = { userId: ++userId };
  jest.spyOn(InterlockApi, 'getRecommended').mockResolvedValue({ recommendUserList: [card(1), card(2), card(3)] });
  // Follow ids are 100 above card ids: card 2 gets follow 102, so a test shows it if the two are
  // mixed up.
  submit = jest
    .spyOn(InterlockApi, 'submitFollow')
    .mockImplementation(async ({ buyId }) => ({ id: 100 + buyId, status: 0 }));
  cards = new FollowCards();
  await cards.load();
});

test('whose profile has opened is told to the server, once', async () => {
  cards.noteOpened(card(2));
  expect(await cards.submitOpened()).toBe(true);
  expect(await cards.submitOpened()).toBe(true);
  expect(sent()).toEqual([[2, true]]);
  expect(cards.cards?.map(({ followId }) => followId)).toEqual([undefined, 102, undefined]);
});

test.each([
  ['no answer', -1, true],
  ['an ended session', 501, true],
  ['a refusal', 500, false],
])('whether a follow is sent again after %s', async (_, code, isKept) => {
  submit.mockRejectedValueOnce(new RequestFailure(code, ''));
  cards.noteOpened(card(1));
  expect(await cards.submitOpened()).toBe(false);
  // A new object has only what was kept outside the first one.
  const later = new FollowCards(); // the page was left, and opened again
  expect(later.hasOpened()).toBe(isKept);
  UserModel.userInfo = { userId: ++userId };
  expect(later.hasOpened()).toBe(false);
});

test('a follow is asked about once at a time, and no longer when it is decided or its card has gone', async () => {
  for (const id of [1, 2]) cards.noteOpened(card(id));
  await cards.submitOpened();
  expect(cards.unchecked).toEqual([101, 102]);

  const check = jest.spyOn(InterlockApi, 'checkFollow').mockResolvedValue({ result: { status: 0 } });
  const asking = cards.check(101);
  // Follow 101 is off the list while its question is out, and comes back after status 0, which
  // decides nothing.
  expect(cards.unchecked).toEqual([102]);
  expect(await asking).toBeUndefined();
  expect(cards.unchecked).toEqual([101, 102]);

  check.mockResolvedValue({ result: { status: 2, type: 1 } });
  expect(await cards.check(101)).toEqual({ status: 2, type: 1 });
  expect(cards.unchecked).toEqual([102]);

  const loading = cards.load();
  // The answer is held back until the new cards have loaded, so status 1 arrives for a card that
  // has gone and is dropped.
  check.mockReturnValue(loading.then(() => ({ result: { status: 1 } })));
  expect(await cards.check(102)).toBeUndefined();
});

test('creators who are passed over make room for others once the server knows it, and a followed one is no such', async () => {
  cards.noteOpened(card(1));
  await cards.submitOpened();
  cards.noteOpened(card(2));
  submit.mockRejectedValueOnce(new RequestFailure(-1, ''));
  expect(await cards.replace()).toBe(false);
  expect(cards.cards).toHaveLength(3);
  // Still the load of the set-up: as long as the server hasn't heard of card 3, no others are
  // fetched.
  expect(InterlockApi.getRecommended).toHaveBeenCalledTimes(1);
  expect(await cards.replace()).toBe(true);
  expect(InterlockApi.getRecommended).toHaveBeenCalledTimes(2);
  expect(sent()).toEqual([
    [1, true],
    [3, false],
    [3, false],
  ]);
});
