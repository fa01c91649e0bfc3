import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { UserModel } from '@/app/session/UserModel';
import type { TextKey } from '@/i18n/Translations';
import { type ChosenFile, chooseMedia, type MediaChoice } from '@/platform/chooseMedia';
import { jpegOfPicture, jpegOfVideo } from '@/platform/jpegOf';
import { lostShot } from '@/platform/lostShot';
import { mayChooseMedia } from '@/platform/mayChooseMedia';
import { openSettings } from '@/platform/openSettings';
import type { PickedMedia } from '@/platform/PickedMedia';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { PostKind } from '../records';
import type { NewPost } from './NewPost';
import { SourceSheet } from './SourceSheet';

/** How many pictures a post has. */
export const MOST_PICTURES = 18;

/** How long a video is, in seconds. */
const LONGEST = 60;

type Receive = (picked: PickedMedia[]) => void;

/** What the phone keeps while the user picks something for a post. */
type Draft = { post: NewPost; author?: number };

const everPicked = new WeakSet<PickedMedia>();

/** Whether the user has picked it since the application was started. A link can name any file. */
export const wasPicked = (media: PickedMedia) => everPicked.has(media);

/**
 * Lets the user pick pictures for a post: more of them, or a cover for its video. Nothing is received when they pick none,
 * or have left the page.
 */
export const pickPictures = (page: Page, receive: Receive, post = emptyPost(PostKind.pictures)) => {
  const most = post.kind === PostKind.video ? 1 : MOST_PICTURES - post.media.length;
  return askForSource(page, 'community.photo', 'community.camera', (fromCamera) =>
    pick(page, post, { kind: 'images', fromCamera, most }, receive),
  );
};

/** The same for the single video of a new post. */
export const pickVideo = (page: Page, receive: Receive) =>
  askForSource(page, 'community.video', 'community.cameraAndMic', (fromCamera) =>
    pick(page, emptyPost(PostKind.video), { kind: 'videos', fromCamera, most: 1, longest: LONGEST }, receive),
  );

const emptyPost = (kind: number): NewPost => ({ kind, text: '', media: [] });

/** What the user was writing while the phone ended the application, with what was taken for it. */
export async function findLostPost(): Promise<NewPost | undefined> {
  const { draft, shot } = (await lostShot.find<Draft>()) ?? {};
  if (!draft || draft.author !== UserModel.userInfo.userId) return;
  const { post } = draft;
  const added = shot ? await LoadingToast.during(readAll([{ ...shot, seconds: 0 }])) : [];
  const [video] = post.kind === PostKind.video ? post.media : [];
  const media = video ? [{ ...video, cover: added[0] ?? post.cover }] : [...post.media, ...added];
  for (const one of media) everPicked.add(one);
  return { ...post, media };
}

/** Whoever has refused the permission learns where to give it. */
async function askForSource(page: Page, title: TextKey, permission: TextKey, onChoose: (fromCamera: boolean) => void) {
  const isAllowed = await mayChooseMedia().catch(() => false);
  if (!page.isFocused()) return;
  if (isAllowed) return PageOverlay.show(<SourceSheet title={I18n.t(title)} onChoose={onChoose} />);
  const button = { title: I18n.t('permission.enable'), onPress: openSettings };
  showAlert({ title: I18n.t(permission), buttons: [button] });
}

function pick(page: Page, post: NewPost, choice: Omit<MediaChoice, 'draft'>, receive: Receive) {
  const draft: Draft = { post, author: UserModel.userInfo.userId };
  const choosing = chooseMedia({ ...choice, draft }).catch(() => undefined); // takes a while: videos are copied first
  return askFirst(page, choosing, (all) => {
    if (!all) return Toast.info(I18n.t('fail'));
    if (all.some(({ seconds }) => Math.floor(seconds) > LONGEST)) return Toast.info(I18n.t('mission.noEligible'));
    if (all.length === 0) return;

    const chosen = all.slice(0, choice.most); // not every gallery knows a limit
    return askFirst(page, readAll(chosen), (picked = []) => {
      if (picked.length < chosen.length) Toast.info(I18n.t('fail'));
      else if (chosen.length < all.length) Toast.info(I18n.t('community.photoLimitNum'));
      if (picked.length > 0) receive(picked);
    });
  });
}

/** One after the other, since large pictures fill a phone's memory. What can't be read is left out. */
async function readAll(files: ChosenFile[]) {
  const picked: PickedMedia[] = [];
  for (const file of files) {
    const read = file.type.startsWith('video/') ? withCover : jpegOfPicture;
    const media = await read(file).catch(() => undefined);
    if (media) picked.push(media);
  }
  for (const media of picked) everPicked.add(media);
  return picked;
}

/** Without a still of its own, the object store makes one for the video. */
async function withCover({ seconds, ...video }: ChosenFile): Promise<PickedMedia> {
  const cover = await jpegOfVideo(video.uri, Math.min(0.7, seconds / 2)).catch(() => undefined);
  const { width, height } = video.width ? video : (cover ?? video);
  return { ...video, width, height, cover };
}
