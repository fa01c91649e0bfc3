import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import type { LocalFile } from './LocalFile';

/** From Android 11 on whoever adds to the gallery needs no permission, and a question for one is refused. */
const NEEDS_NO_PERMISSION = Platform.OS === 'android' && Platform.Version >= 30;

export const gallery = {
  /** Whether pictures and videos may be added. The first time, this asks the user. */
  async isOpen() {
    return (
      NEEDS_NO_PERMISSION ||
      requestPermissionsAsync(true).then(
        ({ granted }) => granted,
        () => false,
      )
    );
  },

  /** Adds a copy of a picture or video. */
  async add(file: LocalFile) {
    await Asset.create(file.uri);
  },
};
