import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import type { MediaFile } from './PickedMedia';

export type MediaChoice = {
  kind: 'images' | 'videos';
  fromCamera: boolean;
  /** How many the gallery lets the user choose. */
  most: number;
  /** How long an iPhone's camera records, in seconds. Others are told of no limit. */
  longest?: number;
};

/** A file as it comes from the gallery or the camera. Videos have a length. */
export type ChosenFile = MediaFile & { seconds: number };

/** Opens the phone's gallery or camera. Whoever leaves it without a choice has chosen nothing. */
export async function chooseMedia({ kind, fromCamera, most, longest }: MediaChoice): Promise<ChosenFile[]> {
  const launch = fromCamera ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: kind,
    allowsMultipleSelection: most > 1,
    selectionLimit: most,
    orderedSelection: true,
    videoMaxDuration: longest,
    shouldDownloadFromNetwork: true, // an iPhone keeps many videos in the cloud
  });
  return (assets ?? []).map(({ uri, mimeType, width, height, fileSize, duration }) => ({
    uri,
    type: mimeType ?? (kind === 'videos' ? 'video/mp4' : 'image/jpeg'),
    width,
    height,
    size: fileSize ?? 0,
    seconds: (duration ?? 0) / (Platform.OS === 'web' ? 1 : 1000), // only phones say it in milliseconds
  }));
}
