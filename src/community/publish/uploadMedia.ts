import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import type { MediaFile } from '@/platform/PickedMedia';
import { putFile } from '@/platform/putFile';
import { objectName } from './objectName';
import { signedAddress } from './signedAddress';

/** For how long nothing may go before an upload counts as lost, in seconds. */
const PATIENCE = 30;

/** Nothing has gone for so long that the line must be dead. */
export class Silence extends Error {}

/** Puts a local file into the object store, and gives its public address. `onProgress` hears how many bytes have gone. */
export async function uploadMedia(file: MediaFile, onProgress: (sent: number) => void) {
  const abort = new AbortController();
  let silence = 0;
  // Counted, because a phone that sleeps hears nothing, though the upload goes on.
  const timer = setInterval(() => ++silence === PATIENCE && abort.abort(), 1000);
  const hear = (sent: number) => {
    silence = 0;
    onProgress(sent);
  };
  const name = objectName(file);
  try {
    await putFile(file, signedAddress(name, file.type), hear, abort.signal);
  } catch (failure) {
    throw abort.signal.aborted ? new Silence() : failure;
  } finally {
    clearInterval(timer);
  }
  return `${ApiEnvironment.getFileHost()}/${name}`;
}
