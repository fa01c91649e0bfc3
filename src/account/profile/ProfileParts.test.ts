/*
 * Tests how ProfileParts deals with answers that come in the wrong order or hold nothing. Requests
 * are replaced by promises the test settles itself, or by a fixed response.
 */
import { UserApi } from '@/app/session/UserApi';
import type { UserInfo } from '@/app/session/UserInfo';
import { UserModel } from '@/app/session/UserModel';
import type { UpperUserInfo } from '@/team/records';
import { TeamApi } from '@/team/TeamApi';
import { ProfileParts } from './ProfileParts';

/**
 * setImmediate fires after the promise callbacks that are already waiting, so awaiting it lets
 * settled answers take effect.
 */
const answersToArrive = () => new Promise(setImmediate);

test('a late answer about the former team changes nothing', async () => {
  await UserModel.saveToken('token');
  await UserModel.saveUserInfo({ userId: 1, upperUserId: 7 });
  const answers: Record<number, (leader: UpperUserInfo) => void> = {};
  jest.spyOn(TeamApi, 'getLeader').mockImplementation(
    ({ upperUserId }) =>
      new Promise((resolve) => {
        // Keeps each request open under its leader's id, so the test chooses which is answered
        // first.
        answers[upperUserId] = resolve;
      }),
  );
  // The stored record says leader 7, the server's says 8, so load asks for the team a second time.
  jest.spyOn(UserApi, 'get').mockResolvedValue({ userId: 1, upperUserId: 8 } as UserInfo);
  global.fetch = jest.fn().mockRejectedValue(new Error('offline'));

  const parts = new ProfileParts();
  // Not awaited, since the leader's answers are given by hand below.
  parts.load({ isFocused: () => false });
  await answersToArrive();
  answers[8]?.({ userId: 8 } as UpperUserInfo);
  // The first request is answered last; leader 7 must not replace leader 8.
  answers[7]?.({ userId: 7 } as UpperUserInfo);
  await answersToArrive();
  expect(parts.leader?.userId).toBe(8);
});

test('answers without anything in them end the loading, and change nothing', async () => {
  await UserModel.saveToken('token');
  await UserModel.saveUserInfo({ userId: 1, lowerCount: 2 });
  jest.restoreAllMocks();
  global.fetch = jest.fn(async () => new Response('{"code":0,"data":null}'));

  const parts = new ProfileParts();
  // Starts from 3, so that a reset to 0 or to undefined would be noticed.
  parts.unreadCount = 3;
  await parts.load({ isFocused: () => true });
  expect(parts.unreadCount).toBe(3);
});
