/** A file that has been downloaded. Remove it when the gallery has its copy. */
export type LocalFile = { uri: string; name: string; remove: () => void };
