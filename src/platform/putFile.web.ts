import type { MediaFile } from './PickedMedia';

/** Sends a local file to an address of its own. `onProgress` hears how many bytes have gone. */
export async function putFile(
  { uri, type }: MediaFile,
  address: string,
  onProgress: (sent: number) => void,
  signal: AbortSignal,
) {
  const file = await (await fetch(uri)).blob();
  const request = new XMLHttpRequest(); // `fetch` doesn't tell how much has gone
  request.open('PUT', address);
  request.setRequestHeader('content-type', type);
  request.upload.onprogress = ({ loaded }) => onProgress(loaded);
  signal.addEventListener('abort', () => request.abort());
  await new Promise((resolve) => {
    request.onloadend = resolve;
    request.send(file);
  });
  if (request.status !== 200) throw new Error(`Status ${request.status}`);
}
