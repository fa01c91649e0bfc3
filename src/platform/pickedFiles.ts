import { Directory, Paths } from 'expo-file-system';

/** Copies of all that the user has picked, and of what was made from them. The phone keeps them until they are deleted. */
export const pickedFiles = () =>
  ['ImagePicker', 'ImageManipulator']
    .map((name) => new Directory(Paths.cache, name))
    .flatMap((folder) => (folder.exists ? folder.list() : []));
