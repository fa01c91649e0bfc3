/*
 * Follows a creator through `Creators`: noted when the profile opens, told to the server, then
 * asked about until the follow is decided. Each test starts with a new user and creators 1 to 3
 * loaded, while spies answer for `FollowApi`.
 */
import { RequestFailure } from '@/app/http/RequestFailure';
import { UserModel } from '@/app/session/UserModel';
import { FollowApi } from '../FollowApi';
import type { RecommendUser } from '../records';
import { Creators } from './Creators';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

const creator = (id: number) => ({ id, userName: `Creator ${id}` }) as RecommendUser;

let creators: Creators;
/**
 * Grows before each test, because noted creators outlive a `Creators` object and would otherwise
 * reach the next test.
 */
let userId = 0;
let submit: jest.SpyInstance;
/**
 * Failed tries are in here too, since a spy records a call whatever its promise does.
 */
const sent = () => submit.mock.calls.map(([{ buyId, followingStatus }]) => [buyId, followingStatus]);

beforeEach(async () => {
  jest.restoreAllMocks();
  UserModel.userInfo = { userId: ++userId };
  jest
    .spyOn(FollowApi, 'listRecommended')
    .mockResolvedValue({ recommendUserList: [creator(1), creator(2), creator(3)] });
  // The follow of creator 2 gets the number 102, so the two kinds of number can't be mixed up
  // unseen.
  submit = jest
    .spyOn(FollowApi, 'submitFollow')
    .mockImplementation(async ({ buyId }) => ({ id: 100 + buyId, status: 0 }));
  creators = new Creators();
  await creators.load();
});

test('whose profile has opened is told to the server, once', async () => {
  creators.noteOpened(creator(2));
  expect(await creators.submitOpened()).toBe(true);
  expect(await creators.submitOpened()).toBe(true);
  expect(sent()).toEqual([[2, true]]);
  expect(creators.list?.map(({ followId }) => followId)).toEqual([undefined, 102, undefined]);
});

test.each([
  ['no answer', -1, true],
  ['an ended session', 501, true],
  ['a refusal', 500, false],
])('whether a follow is sent again after %s', async (_, code, isKept) => {
  submit.mockRejectedValueOnce(new RequestFailure(code, ''));
  creators.noteOpened(creator(1));
  expect(await creators.submitOpened()).toBe(false);
  const later = new Creators(); // the page was left, and opened again
  expect(later.hasOpened()).toBe(isKept);
  // What was noted belongs to one user: the same object finds nothing for the next.
  UserModel.userInfo = { userId: ++userId };
  expect(later.hasOpened()).toBe(false);
});

test('a follow is asked about once at a time, and no longer when it is decided or its creator has gone', async () => {
  for (const id of [1, 2]) creators.noteOpened(creator(id));
  await creators.submitOpened();
  expect(creators.unchecked).toEqual([101, 102]);

  const check = jest.spyOn(FollowApi, 'checkFollow').mockResolvedValue({ result: { status: 0 } });
  // Not awaited yet, so that 101 can be seen missing while its check is under way. Status 0
  // decides nothing, which brings it back afterwards.
  const asking = creators.check(101);
  expect(creators.unchecked).toEqual([102]);
  expect(await asking).toBeUndefined();
  expect(creators.unchecked).toEqual([101, 102]);

  check.mockResolvedValue({ result: { status: 2, type: 1 } });
  expect(await creators.check(101)).toEqual({ status: 2, type: 1 });
  expect(creators.unchecked).toEqual([102]);

  const loading = creators.load();
  // The answer comes only after the list has been replaced, so even a status of 1 is dropped.
  check.mockReturnValue(loading.then(() => ({ result: { status: 1 } })));
  expect(await creators.check(102)).toBeUndefined();
});

test('nobody is passed over of whom the server is being told', async () => {
  creators.noteOpened(creator(2));
  // Left unawaited, so that `replace` begins while creator 2 is still being told.
  const telling = creators.submitOpened();
  await creators.replace();
  await telling;
  expect(sent()).toEqual([
    [2, true],
    [1, false],
    [3, false],
  ]);
});

test('creators who are passed over make room for others once the server knows it, and a followed one is no such', async () => {
  creators.noteOpened(creator(1));
  await creators.submitOpened();
  creators.noteOpened(creator(2));
  submit.mockRejectedValueOnce(new RequestFailure(-1, ''));
  expect(await creators.replace()).toBe(false);
  expect(creators.list).toHaveLength(3);
  // The one call is that of `beforeEach`: after a failure nothing is loaded.
  expect(FollowApi.listRecommended).toHaveBeenCalledTimes(1);
  expect(await creators.replace()).toBe(true);
  expect(FollowApi.listRecommended).toHaveBeenCalledTimes(2);
  // Creator 1 is followed and 2 is opened, so only 3 is passed over, twice because the first try
  // failed.
  expect(sent()).toEqual([
    [1, true],
    [3, false],
    [3, false],
  ]);
});
