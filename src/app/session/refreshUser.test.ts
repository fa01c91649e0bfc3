/*
 * Starts three requests under changing tokens and answers them by hand, to see whose record is
 * kept.
 */
import { updateUserInfo } from './refreshUser';
import { UserApi } from './UserApi';
import type { UserInfo } from './UserInfo';
import { UserModel } from './UserModel';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

test('a record that comes late reaches only the user who was answered, though others have come and gone', async () => {
  // Collects the `resolve` of each request, so that the test decides when an answer comes.
  const answers: ((user: UserInfo) => void)[] = [];
  jest.spyOn(UserApi, 'get').mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  // The token ends as 'first' again, so the answer for 'second' must be dropped. The first request
  // stays unanswered.
  const updates = ['first', 'second', 'first'].map((token) => {
    UserModel.token = token;
    return updateUserInfo();
  });
  answers[1]?.({ userId: 2 } as UserInfo);
  await updates[1];
  expect(UserModel.userInfo.userId).not.toBe(2);
  answers[2]?.({ userId: 1 } as UserInfo);
  await updates[2];
  expect(UserModel.userInfo.userId).toBe(1);
});
