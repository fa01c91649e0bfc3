import { File } from 'expo-file-system';

/** A local picture as a form sends it. Of a phone's own files a form takes the bytes alone. */
export async function picturePart(uri: string, name: string) {
  const file = new File(uri);
  return { name, type: 'multipart/form-data', bytes: () => file.bytes() } as unknown as Blob;
}
