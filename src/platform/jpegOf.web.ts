/*
 * Draws a picture or a video frame onto a canvas and encodes that as a JPEG blob. Only pixels pass
 * through the canvas, so what else the file holds stays behind.
 */
import type { MediaFile } from './PickedMedia';
import { reducedWidth } from './reducedWidth';

/** A smaller copy of a local picture, without all that its file tells besides: above all where it was taken. */
export async function jpegOfPicture({ uri }: { uri: string }) {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  return draw(picture, picture.naturalWidth, picture.naturalHeight);
}

/** A still from a local video. */
export async function jpegOfVideo(uri: string, seconds: number) {
  const video = document.createElement('video');
  await new Promise((resolve, reject) => {
    // Once the seek is done, the frame at `seconds` can be drawn and the video's width and height
    // are known.
    video.onseeked = resolve;
    video.onerror = reject;
    video.muted = true;
    video.src = uri;
    video.currentTime = seconds;
  });
  return draw(video, video.videoWidth, video.videoHeight);
}

async function draw(source: CanvasImageSource, width: number, height: number): Promise<MediaFile> {
  const canvas = document.createElement('canvas');
  canvas.width = reducedWidth({ width, height });
  // Follows from the rounded width to keep the proportions: 4000 by 3000 becomes 2048 by 1536.
  canvas.height = Math.round((canvas.width * height) / width);
  canvas.getContext('2d')?.drawImage(source, 0, 0, canvas.width, canvas.height);
  const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.8));
  // `toBlob` gives null when the canvas has no pixels, as with a width of 0.
  if (!jpeg) throw new Error('The picture cannot be drawn');
  const { type, size } = jpeg;
  return { uri: URL.createObjectURL(jpeg), type, width: canvas.width, height: canvas.height, size };
}
