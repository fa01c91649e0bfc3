/*
 * Compares the label that the server sends with the one in `localStorage`. The body is read for
 * its progress alone, and `runningPackage` keeps the old label until `restart` reloads the page.
 */
import { samplePhone } from './samplePhone';

const STORED = 'script_package';

export const runningPackage = localStorage.getItem(STORED) ?? '';

/** A browser always runs the newest package. The sample phone plays one that can be behind. */
export async function loadNewestPackage(
  channel: string,
  begin: () => Promise<void>,
  onProgress: (share: number) => void,
) {
  const response = samplePhone && (await fetch(`/_control/package?channel=${channel}`));
  const label = response?.headers.get('label');
  if (!label || label === runningPackage) return false;

  await begin();
  const size = Number(response?.headers.get('content-length'));
  const reader = response?.body?.getReader();
  let loaded = 0;
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
    loaded += part.value.length;
    onProgress(loaded / size);
  }
  // Comes after the last part, so a load that breaks off with an error leaves the old label in
  // place.
  localStorage.setItem(STORED, label);
  return true;
}

export const restart = async () => location.reload();
