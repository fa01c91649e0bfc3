/*
 * Runs `resumePost` together with the real `findLostPost`, from a stored draft to the parameters
 * of `PublishPage`. Only the edges are replaced: the store, the conversion to JPEG, the navigation
 * and the user.
 */
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Showable } from '@/app/navigation/whenShown';
import { UserModel } from '@/app/session/UserModel';
import { lostShot } from '@/platform/lostShot';
import { PostKind } from '../records';
import { resumePost } from './resumePost';

jest.mock('@/platform/jpegOf', () => ({ jpegOfPicture: async () => ({ uri: '2.jpg' }) }));

const page = { isFocused: () => true } as Showable;
const shot = { uri: '2', type: 'image/jpeg', width: 0, height: 0, size: 1 };
const [picture, video] = [
  { ...shot, uri: '1' },
  { ...shot, uri: '1.mp4', type: 'video/mp4' },
];
const reduced = { uri: '2.jpg' };
const text = 'Halo';

// A new shot joins the pictures of a post, but becomes the cover of a video. Without a shot, the
// post's own `cover` moves onto the video in `dataList`.
test.each([
  [
    'a picture more',
    { kind: PostKind.pictures, text, media: [picture] },
    shot,
    { type: 0, text, dataList: [picture, reduced] },
  ],
  [
    'another cover',
    { kind: PostKind.video, text, media: [video] },
    shot,
    { type: 1, text, dataList: [{ ...video, cover: reduced }] },
  ],
  [
    'nothing',
    { kind: PostKind.video, text, media: [video], cover: picture },
    undefined,
    { type: 1, text, dataList: [{ ...video, cover: picture }] },
  ],
])('%s was taken for a post when the phone ended the application', async (_, post, shot, params) => {
  // The spy outlives a case, so earlier calls must be cleared before checking that there are none.
  const open = jest.spyOn(NavigationService, 'navigate').mockReset();
  jest.spyOn(lostShot, 'find').mockResolvedValue({ draft: { post, author: 1 }, shot });
  Object.assign(UserModel, { userInfo: { userId: 2 } });
  await resumePost(page);
  expect(open).not.toHaveBeenCalled();

  // The draft belongs to author 1. User 2 got nothing above, and now its author gets it.
  Object.assign(UserModel, { userInfo: { userId: 1 } });
  await resumePost(page);
  expect(open).toHaveBeenCalledWith('PublishPage', params);
});
