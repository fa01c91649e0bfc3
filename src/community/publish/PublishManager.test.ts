/*
 * Follows one failed post through the store: first while it is sent, then after its end, for its
 * owner and for another user. Time is faked, so the wait before the job disappears takes none.
 */
import { beingSent } from '@/app/requests/beingSent';
import type { UserInfo } from '@/app/session/UserInfo';
import { UserModel } from '@/app/session/UserModel';
import { PostKind } from '../records';
import { PublishManager } from './PublishManager';
import { uploadMedia } from './uploadMedia';

jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));
jest.mock('./uploadMedia', () => ({ ...jest.requireActual('./uploadMedia'), uploadMedia: jest.fn() }));
jest.useFakeTimers();

const signIn = (userId: number) => UserModel.saveUserInfo({ userId } as UserInfo);
const picture = { uri: '1', type: '', width: 1, height: 1, size: 1 };

test('what failed stays for a while, and its text until it is forgotten: for nobody but its owner', async () => {
  signIn(1);
  // An ordinary error is tried twice, then the only picture is given up and the job fails.
  jest.mocked(uploadMedia).mockRejectedValue(new Error('offline'));
  const publishing = PublishManager.publish({ kind: PostKind.pictures, text: 'Halo', media: [picture] });
  // Read before the wait: the job is there as soon as `publish` is called.
  expect([PublishManager.job?.state, PublishManager.lostText]).toEqual(['community.uploading', '']);
  await publishing;
  expect([PublishManager.job?.state, PublishManager.lostText]).toEqual(['community.uploadFailed', 'Halo']);
  expect(beingSent.isAnything()).toBe(true); // a restart would take the text

  signIn(2);
  // Hidden and not dropped: both are there again for user 1.
  expect([PublishManager.job, PublishManager.lostText]).toEqual([undefined, '']);
  signIn(1);
  // Takes away the job alone, as the text is kept apart from it.
  jest.advanceTimersByTime(1800);
  expect([PublishManager.job, PublishManager.lostText]).toEqual([undefined, 'Halo']);
  PublishManager.forgetText();
  expect(PublishManager.lostText).toBe('');
});
