import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import type { TextKey } from '@/i18n/Translations';
import { type ChosenFile, chooseMedia, type MediaChoice } from '@/platform/chooseMedia';
import { jpegOfPicture, jpegOfVideo } from '@/platform/jpegOf';
import { lostShot } from '@/platform/lostShot';
import { mayChooseMedia } from '@/platform/mayChooseMedia';
import { openSettings } from '@/platform/openSettings';
import type { PickedMedia } from '@/platform/PickedMedia';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { RootTop } from '@/ui/overlays/RootTop';
import { Toast } from '@/ui/overlays/Toast';
import { SourceSheet } from './SourceSheet';

/** How many pictures a post has. */
export const MOST_PICTURES = 18;

/** How long a video is, in seconds. */
const LONGEST = 60;

type Receive = (picked: PickedMedia[]) => void;

const everPicked = new WeakSet<PickedMedia>();

/** Whether the user has picked it since the application was started. A link can name any file. */
export const wasPicked = (media: PickedMedia) => everPicked.has(media);

/** Lets the user pick pictures. Nothing is received when they pick none, or have left the page. */
export const pickPictures = (page: Page, receive: Receive, most = MOST_PICTURES) =>
  askForSource(page, 'community.photo', 'community.camera', (fromCamera) =>
    pick(page, { kind: 'images', fromCamera, most }, jpegOfPicture, receive),
  );

/** The same for a single video. */
export const pickVideo = (page: Page, receive: Receive) =>
  askForSource(page, 'community.video', 'community.cameraAndMic', (fromCamera) =>
    pick(page, { kind: 'videos', fromCamera, most: 1, longest: LONGEST }, withCover, receive),
  );

/** What was taken with the camera while the phone had ended the application behind it. */
export async function findLostShot(): Promise<PickedMedia[]> {
  const shot = await lostShot.find();
  if (!shot) return [];
  const read = shot.type.startsWith('video/') ? withCover : jpegOfPicture;
  return LoadingToast.during(readAll([{ ...shot, seconds: 0 }], read));
}

/** Whoever has refused the permission learns where to give it. */
async function askForSource(page: Page, title: TextKey, permission: TextKey, onChoose: (fromCamera: boolean) => void) {
  const isAllowed = await mayChooseMedia().catch(() => false);
  if (!page.isFocused()) return;
  if (isAllowed) return RootTop.show(<SourceSheet title={I18n.t(title)} onChoose={onChoose} />);
  const button = { title: I18n.t('permission.enable'), onPress: openSettings };
  showAlert({ title: I18n.t(permission), buttons: [button] });
}

async function pick(
  page: Page,
  choice: MediaChoice,
  read: (file: ChosenFile) => Promise<PickedMedia>,
  receive: Receive,
) {
  const all = await LoadingToast.during(chooseMedia(choice)).catch(() => undefined); // videos are copied first
  if (!all) return Toast.info(I18n.t('fail'));
  if (all.some(({ seconds }) => Math.floor(seconds) > LONGEST)) return Toast.info(I18n.t('mission.noEligible'));
  if (all.length === 0) return;

  const chosen = all.slice(0, choice.most); // not every gallery knows a limit
  const picked = await LoadingToast.during(readAll(chosen, read));
  if (picked.length < chosen.length) Toast.info(I18n.t('fail'));
  else if (chosen.length < all.length) Toast.info(I18n.t('community.photoLimitNum'));
  if (picked.length > 0 && page.isFocused()) receive(picked);
}

/** One after the other, since large pictures fill a phone's memory. What can't be read is left out. */
async function readAll(files: ChosenFile[], read: (file: ChosenFile) => Promise<PickedMedia>) {
  const picked: PickedMedia[] = [];
  for (const file of files) {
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
