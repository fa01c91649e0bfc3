/** The extension of the file that an address names: '.mp4' for 'https://host/movie.mp4?sign=1.2', else ''. */
export function extensionIn(address: string) {
  const path = address.replace(/^\w+:\/\/[^/?#]*/, '').replace(/[?#].*/, '');
  return path.match(/[^/.][^/]*(\.\w+)$/)?.[1] ?? '';
}
