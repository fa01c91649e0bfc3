/*
 * Takes the session through storage, sign-in, refreshing and sign-out on the shared `UserModel`.
 * Before each test Rina is signed in and saved, so a test starts with a valid token and record
 * both in memory and in storage. The server's side is played by a replaced `fetch`, or by
 * `UserApi.get` where the order of the answers matters.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { navigationRef } from '@/app/navigation/NavigationService';
import { LoginHelper, type LoginResult } from './LoginHelper';
import { getISInfo, updateUserInfo } from './refreshUser';
import { UserApi } from './UserApi';
import type { UserInfo } from './UserInfo';
import { UserModel } from './UserModel';

// The factory uses `require` because jest lifts this call above the imports.
jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

const rina = { userId: 1, name: 'Rina', grade: 1 } as UserInfo;
const promoted = { ...rina, grade: 2 };

const answerWith = (body: object) => {
  global.fetch = jest.fn(async () => new Response(JSON.stringify(body)));
};
/**
 * One turn of the event loop lets promise chains that are ready to go on run to their end.
 */
const answersToArrive = () => new Promise(setImmediate);

beforeEach(async () => {
  await UserModel.saveToken('token of Rina');
  await UserModel.saveUserInfo(rina);
});

test('the session outlasts the application', async () => {
  // Empties the memory alone, so the record can only come back from storage.
  UserModel.userInfo = {};
  await UserModel.loadUser();
  expect(UserModel.userInfo).toEqual(rina);
  expect(UserModel.isLogin).toBe(true);
});

// The first is cut-off JSON, the others parse but are no records. The token from the setup is
// still stored: without a record it signs nobody in.
test.each(['{"userId":', 'null', '5'])('a stored record of %s counts as none', async (damaged) => {
  await AsyncStorage.setItem('user_info', damaged);
  await UserModel.loadUser();
  expect(UserModel.userInfo).toEqual({});
  expect(UserModel.isLogin).toBe(false);
});

// The answer has to be checked before anything is saved, or a bad one would leave a mix of two
// sessions.
test.each([null, 'x', { user: rina }, { token: '', user: rina }, { token: 'new' }, { token: 'new', user: {} }])(
  'an answer of %j signs nobody in',
  async (answer) => {
    await expect(LoginHelper.afterLogin(answer as LoginResult)).rejects.toThrow();
    expect(UserModel).toMatchObject({ token: 'token of Rina', userInfo: rina });
  },
);

test('nothing of a user stays after signing out', async () => {
  UserModel.setISInfo({ sysUserId: 7, success: true });
  await UserModel.clearUserInfoAndToken();
  expect(UserModel).toMatchObject({ isLogin: false, token: '', userInfo: {}, iSInfo: { success: false } });
  expect(await AsyncStorage.getItem('user_info')).toBe('{}');
});

// The rows with code 0 succeed as requests, but their data is no record, which `updateUserInfo`
// treats as a failure. It resolves to false then and leaves the old record alone.
test.each([
  [{ code: 0, data: promoted }, promoted],
  [{ code: 500 }, rina],
  [{ code: 0, data: null }, rina],
  [{ code: 0, data: [] }, rina],
  [{ code: 0, data: 'x' }, rina],
])('whoever asks for the record learns whether it has come: %j', async (answer, known) => {
  answerWith(answer);
  expect(await updateUserInfo()).toBe(known === promoted);
  expect(UserModel.userInfo).toEqual(known);
});

test('no old balance replaces a newer one, and a lost one comes once the user has been elsewhere', async () => {
  const listen = jest.spyOn(navigationRef, 'addListener');
  // Holds the requests open in the order they were asked, so that they can be answered in another.
  // Calling an entry without an amount makes its request fail.
  const answers: ((gold?: number) => void)[] = [];
  jest
    .spyOn(UserApi, 'get')
    .mockImplementation(
      () =>
        new Promise((resolve, reject) =>
          answers.push((gold) => (gold ? resolve({ ...rina, gold }) : reject(new RequestFailure(NO_ANSWER, '')))),
        ),
    );
  const known: unknown[] = [];
  const tell = async (question: number, gold?: number) => {
    answers[question]?.(gold);
    await answersToArrive();
    known.push(UserModel.userInfo.gold);
  };
  for (let question = 0; question < 3; question++) updateUserInfo();
  // Question 1 brings 69. The 81 of question 0 is older and is dropped, and question 2 fails, so
  // 69 stays both times.
  await tell(1, 69);
  await tell(0, 81);
  await tell(2);
  // Calls the listener registered last by hand, as a change of page would. That asks question 3,
  // which brings 57.
  listen.mock.lastCall?.[1]({} as never);
  await tell(3, 57);
  expect(known).toEqual([69, 69, 69, 57]);
  jest.restoreAllMocks();
});

// The token noted when asking no longer equals the current one, which is '' after signing out, so
// neither answer is stored.
test('an answer that comes after signing out is dropped', async () => {
  answerWith({ code: 0, data: promoted });
  updateUserInfo();
  getISInfo();
  await UserModel.clearUserInfoAndToken();
  await answersToArrive();
  expect(UserModel).toMatchObject({ userInfo: {}, iSInfo: { success: false } });
});

// `success` without a `sysUserId` means that the server has answered and there is no agent.
test('a user may have no agent', async () => {
  answerWith({ code: 0, data: null });
  await getISInfo();
  expect(UserModel.iSInfo).toEqual({ success: true });
});

// Rina's stored record is still good here, so it is the control character in the token that
// counts.
test('a damaged token counts as none', async () => {
  await AsyncStorage.setItem('token', 'secr\u0000t');
  await UserModel.loadUser();
  expect(UserModel.isLogin).toBe(false);
});
