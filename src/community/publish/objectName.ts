import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { getCurrentTimeStr } from '@/app/tools/dates';
import type { MediaFile } from '@/platform/PickedMedia';

const extensions: Record<string, string> = {
  'image/jpeg': '.jpg',
  'video/mp4': '.mp4',
  'video/quicktime': '.mov',
  'video/webm': '.webm',
};

/** What a new file is called in the object store. */
export function objectName({ uri, type }: MediaFile) {
  const folder = type.startsWith('video/') ? 'videos' : 'images';
  const digest = bytesToHex(sha256(utf8ToBytes(uri + Date.now())));
  return `app/${folder}/community/${getCurrentTimeStr('yyyyMMDD')}/${digest}${extensionOf(uri, type)}`;
}

/** That of the file's own name, which in a browser has none. */
function extensionOf(uri: string, type: string) {
  const name = uri.split('/').pop() ?? '';
  return /\.\w+$/.exec(name)?.[0] ?? extensions[type] ?? '';
}
