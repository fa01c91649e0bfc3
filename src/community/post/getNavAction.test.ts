/*
 * Compares the menu of a post and the right to delete comments below it for four kinds of users.
 */
import { UserApi } from '@/app/session/UserApi';
import { UserModel } from '@/app/session/UserModel';
import type { SocialComment } from '../records';
import { hasDeletePrivacy, rights } from '../rights';
import { getNavAction } from './getNavAction';
import type { OpenPost } from './OpenPost';

/**
 * The author's row signs in with the number 7, so ownership has to hold between '7' and 7.
 */
const post = { id: 1, userId: '7', resourceType: 1 }; // numbers can come as texts

test.each([
  ['a guest', undefined, true, [], false],
  ['its author', 7, true, ['Delete'], true],
  ['a moderator', 8, true, ['Reject', 'Report'], true],
  ['anybody else', 8, false, ['Report'], false],
])('%s can do this with a post, and delete its comments or not', async (_, userId, moderates, actions, mayDelete) => {
  Object.assign(UserModel, { token: userId ? `${userId} ${moderates}` : '', userInfo: { userId } });
  UserApi.getRights = async () => (moderates ? [{}] : []);
  // Loaded first, because getNavAction asks for the right without waiting.
  await rights().load('moderate');
  expect(getNavAction({ post } as OpenPost).map(({ text }) => text)).toEqual(actions);
  // User 9 is in no row, so nobody may delete the comment for having written it.
  expect(hasDeletePrivacy(post, { userId: 9 } as SocialComment)).toBe(mayDelete);
});
