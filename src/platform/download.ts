import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import type { LocalFile } from './LocalFile';
import { mediaExtension, SIGN_LENGTH } from './mediaExtension';

/**
 * Downloads into a folder of its own, which goes again when the download fails, an HTTP error included.
 * The name comes without extension. `onProgress` hears a fraction, if the server says how much there is.
 */
export async function download(
  address: string,
  name: string,
  onProgress: (fraction: number) => void,
): Promise<LocalFile> {
  const folder = new Directory(Paths.cache, randomUUID());
  folder.create();
  try {
    const file = await File.downloadFileAsync(new URL(address).href, new File(folder, name), {
      onProgress: ({ bytesWritten, totalBytes }) => totalBytes > 0 && onProgress(bytesWritten / totalBytes),
    });
    const content = file.open();
    const extension = mediaExtension(content.readBytes(SIGN_LENGTH));
    content.close();
    file.rename(name + extension);
    return { uri: file.uri, name: file.name, remove: () => folder.delete() };
  } catch (failure) {
    folder.delete();
    throw failure;
  }
}
