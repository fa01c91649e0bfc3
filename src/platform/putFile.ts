import { File } from 'expo-file-system';
import type { MediaFile } from './PickedMedia';

/** Sends a local file to an address of its own. `onProgress` hears how many bytes have gone. */
export async function putFile(
  { uri, type }: MediaFile,
  address: string,
  onProgress: (sent: number) => void,
  signal: AbortSignal,
) {
  const { status } = await new File(uri).upload(address, {
    httpMethod: 'PUT',
    headers: { 'content-type': type },
    onProgress: ({ bytesSent }) => onProgress(bytesSent),
    signal,
  });
  if (status !== 200) throw new Error(`Status ${status}`); // a phone counts every answer as a success
}
