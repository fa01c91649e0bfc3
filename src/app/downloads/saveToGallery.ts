import { secureAddress } from '@/app/tools/webAddress';
import { download } from '@/platform/download';
import { gallery } from '@/platform/gallery';
import { fileName } from './fileName';

/**
 * For pages to come. Saves one picture or video, by its address or as a file of the phone. Unlike the
 * `DownloadManager`, which pages show, it says nothing, and fails with the reason.
 */
export async function saveToGallery(source: string) {
  await gallery.isOpen(); // the first time this asks the user, whose refusal `add` tells
  const name = fileName(source);
  const isOnPhone = source.startsWith('file://');
  const file = isOnPhone
    ? { uri: source, name, remove: () => {} }
    : await download(secureAddress(source), name, () => {});
  await gallery.add(file).finally(file.remove);
}
