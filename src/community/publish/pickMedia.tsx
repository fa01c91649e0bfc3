import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { type ChosenFile, chooseMedia, type MediaChoice } from '@/platform/chooseMedia';
import { jpegOfPicture, jpegOfVideo } from '@/platform/jpegOf';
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
export async function pickPictures(page: Page, receive: Receive, most = MOST_PICTURES) {
  if (!(await isAllowed(I18n.t('community.camera')))) return;
  const choose = (fromCamera: boolean) => pick(page, { kind: 'images', fromCamera, most }, jpegOfPicture, receive);
  if (page.isFocused()) RootTop.show(<SourceSheet title={I18n.t('community.photo')} onChoose={choose} />);
}

/** The same for a single video. */
export async function pickVideo(page: Page, receive: Receive) {
  if (!(await isAllowed(I18n.t('community.cameraAndMic')))) return;
  const choose = (fromCamera: boolean) =>
    pick(page, { kind: 'videos', fromCamera, most: 1, longest: LONGEST }, withCover, receive);
  if (page.isFocused()) RootTop.show(<SourceSheet title={I18n.t('community.video')} onChoose={choose} />);
}

/** Whoever has refused it learns where to allow it. */
async function isAllowed(request: string) {
  const isOpen = await mayChooseMedia().catch(() => false);
  if (!isOpen) showAlert({ title: request, buttons: [{ title: I18n.t('permission.enable'), onPress: openSettings }] });
  return isOpen;
}

async function pick(
  page: Page,
  choice: MediaChoice,
  read: (file: ChosenFile) => Promise<PickedMedia>,
  receive: Receive,
) {
  const chosen = await chooseMedia(choice).catch(() => undefined);
  if (!chosen) return Toast.info(I18n.t('fail'));
  if (chosen.some(({ seconds }) => Math.floor(seconds) > LONGEST)) return Toast.info(I18n.t('mission.noEligible'));

  const picked = chosen.length > 0 ? await LoadingToast.during(readAll(chosen, read)) : [];
  if (picked.length < chosen.length) Toast.info(I18n.t('fail'));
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
  return { ...video, cover };
}
