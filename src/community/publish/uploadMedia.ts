import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import type { MediaFile } from '@/platform/PickedMedia';
import { putFile } from '@/platform/putFile';
import { objectName } from './objectName';
import { signedAddress } from './signedAddress';

/** For how long nothing may arrive before an upload counts as lost, in milliseconds. */
const PATIENCE = 30_000;

/** Puts a local file into the object store, and gives its public address. `onProgress` hears how many bytes have gone. */
export async function uploadMedia(file: MediaFile, onProgress: (sent: number) => void) {
  const abort = new AbortController();
  const giveUp = () => abort.abort();
  let timer = setTimeout(giveUp, PATIENCE);
  const hear = (sent: number) => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, PATIENCE);
    onProgress(sent);
  };
  const name = objectName(file);
  try {
    await putFile(file, signedAddress(name, file.type), hear, abort.signal);
  } finally {
    clearTimeout(timer);
  }
  return `${ApiEnvironment.getFileHost()}/${name}`;
}
