/** By what pictures and videos begin, and from which byte on. */
const kinds = [
  ['.jpg', 0, '\xFF\xD8\xFF'],
  ['.png', 0, '\x89PNG'],
  ['.gif', 0, 'GIF8'],
  ['.webp', 8, 'WEBP'],
  ['.heic', 8, 'heic'],
  ['.heic', 8, 'mif1'],
  ['.avif', 8, 'avif'],
  ['.mov', 8, 'qt  '],
  ['.mp4', 4, 'ftyp'],
  ['.webm', 0, '\x1AE\xDF\xA3'],
] as const;

/** How many bytes tell the kind. */
export const SIGN_LENGTH = 12;

/**
 * The extension for a file that begins so, '' when it is no picture or video. Galleries go by the extension, and that
 * of an address can be anything.
 */
export function mediaExtension(beginning: Uint8Array) {
  const letters = String.fromCharCode(...beginning);
  return kinds.find(([, place, sign]) => letters.startsWith(sign, place))?.[0] ?? '';
}
