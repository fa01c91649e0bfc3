import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createVideoPlayer } from 'expo-video';
import type { MediaFile } from './PickedMedia';
import { reducedWidth } from './reducedWidth';
import type { Size } from './Size';

type Source = Parameters<typeof ImageManipulator.manipulate>[0];

/** A smaller copy of a local picture, without all that its file tells besides: above all where it was taken. */
export const jpegOfPicture = ({ uri, ...size }: Size & { uri: string }) => draw(uri, size);

/** A still from a local video. */
export async function jpegOfVideo(uri: string, seconds: number) {
  const player = createVideoPlayer(null);
  try {
    await player.replaceAsync(uri);
    const [still] = await player.generateThumbnailsAsync(seconds);
    if (!still) throw new Error('The video has no pictures');
    return await draw(still as Source, still);
  } finally {
    player.release();
  }
}

async function draw(source: Source, size: Size): Promise<MediaFile> {
  const context = ImageManipulator.manipulate(source);
  const reduced = reducedWidth(size);
  if (reduced) context.resize({ width: reduced });
  const picture = await context.renderAsync();
  const { uri, width, height } = await picture.saveAsync({ compress: 0.8, format: SaveFormat.JPEG });
  // Large pictures fill the memory faster than it is tidied up.
  picture.release();
  context.release();
  return { uri, type: 'image/jpeg', width, height, size: new File(uri).size };
}
