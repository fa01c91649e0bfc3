import AsyncStorage from '@react-native-async-storage/async-storage';
import { LoginHelper, type LoginResult } from './LoginHelper';
import { getISInfo, updateUserInfo } from './refreshUser';
import type { UserInfo } from './UserInfo';
import { UserModel } from './UserModel';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

const rina = { userId: 1, name: 'Rina', grade: 1 } as UserInfo;
const promoted = { ...rina, grade: 2 };

const answerWith = (body: object) => {
  global.fetch = jest.fn(async () => new Response(JSON.stringify(body)));
};
const answersToArrive = () => new Promise(setImmediate);

beforeEach(async () => {
  await UserModel.saveToken('token of Rina');
  await UserModel.saveUserInfo(rina);
});

test('the session outlasts the application', async () => {
  UserModel.userInfo = {};
  await UserModel.loadUser();
  expect(UserModel.userInfo).toEqual(rina);
  expect(UserModel.isLogin).toBe(true);
});

test.each(['{"userId":', 'null', '5'])('a stored record of %s counts as none', async (damaged) => {
  await AsyncStorage.setItem('user_info', damaged);
  await UserModel.loadUser();
  expect(UserModel.userInfo).toEqual({});
  expect(UserModel.isLogin).toBe(false);
});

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

test('a page learns what a refresh has changed', async () => {
  answerWith({ code: 0, data: promoted });
  const callback = jest.fn();
  updateUserInfo(callback);
  await answersToArrive();
  expect(callback).toHaveBeenCalledWith(rina, promoted);
  expect(UserModel.userInfo).toEqual(promoted);
});

test.each([{ code: 500 }, { code: 0, data: null }, { code: 0, data: [] }, { code: 0, data: 'x' }])(
  '%j changes nothing',
  async (answer) => {
    answerWith(answer);
    const callback = jest.fn();
    updateUserInfo(callback);
    await answersToArrive();
    expect(callback).not.toHaveBeenCalled();
    expect(UserModel.userInfo).toEqual(rina);
  },
);

test('an answer that comes after signing out is dropped', async () => {
  answerWith({ code: 0, data: promoted });
  updateUserInfo();
  getISInfo();
  await UserModel.clearUserInfoAndToken();
  await answersToArrive();
  expect(UserModel).toMatchObject({ userInfo: {}, iSInfo: { success: false } });
});

test('a user may have no agent', async () => {
  answerWith({ code: 0, data: null });
  const callback = jest.fn();
  getISInfo(callback);
  await answersToArrive();
  expect(callback).toHaveBeenCalledWith({ success: true });
  expect(UserModel.iSInfo).toEqual({ success: true });
});

test('a damaged token counts as none', async () => {
  await AsyncStorage.setItem('token', 'secr\u0000t');
  await UserModel.loadUser();
  expect(UserModel.isLogin).toBe(false);
});
