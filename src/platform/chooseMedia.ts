import { launchCameraAsync, launchImageLibraryAsync, VideoExportPreset } from 'expo-image-picker';
import { Platform } from 'react-native';
import { lostShot } from './lostShot';
import type { MediaFile } from './PickedMedia';

export type MediaChoice = {
  kind: 'images' | 'videos';
  fromCamera: boolean;
  /** How many the gallery lets the user choose. */
  most: number;
  /** How long the camera records, in seconds. The gallery has longer ones, too. */
  longest?: number;
  /** What the user is writing meanwhile. It comes back with a `lostShot`. */
  draft: unknown;
};

/** A file as it comes from the gallery or the camera. Videos have a length. */
export type ChosenFile = MediaFile & { seconds: number };

/** Opens the phone's gallery or camera. Whoever leaves it without a choice has chosen nothing. */
export async function chooseMedia({ kind, fromCamera, most, longest, draft }: MediaChoice): Promise<ChosenFile[]> {
  const usualType = kind === 'videos' ? 'video/mp4' : 'image/jpeg';
  await lostShot.expect(draft, fromCamera ? usualType : undefined);
  const launch = fromCamera ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: kind,
    allowsMultipleSelection: most > 1,
    selectionLimit: most,
    orderedSelection: true,
    videoMaxDuration: longest,
    shouldDownloadFromNetwork: true, // an iPhone keeps many videos in the cloud
    videoExportPreset: VideoExportPreset.H264_1280x720, // and films what other phones can't play
  }).finally(lostShot.forget);
  return (assets ?? []).map(({ uri, mimeType, width, height, fileSize, duration }) => ({
    uri,
    type: mimeType ?? usualType,
    width,
    height,
    size: fileSize ?? 0,
    seconds: (duration ?? 0) / (Platform.OS === 'web' ? 1 : 1000), // only phones say it in milliseconds
  }));
}
