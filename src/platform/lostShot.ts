import AsyncStorage from '@react-native-async-storage/async-storage';
import type { MediaFile } from './PickedMedia';
import { pickedFiles } from './pickedFiles';

const KEY = 'camera';

/**
 * Android often ends the application behind its camera. Then nobody hears of what was taken, but the file lies where the
 * camera was told to put it.
 */
export const lostShot = {
  /** Call it before the camera opens. */
  async expect(type: string) {
    const before = pickedFiles().map(({ uri }) => uri);
    await AsyncStorage.setItem(KEY, JSON.stringify({ type, before })).catch(() => {});
  },

  /** Call it when the camera has answered. */
  forget: () => AsyncStorage.removeItem(KEY).catch(() => {}),

  /** Gives each only once. */
  async find(): Promise<MediaFile | undefined> {
    const note = await AsyncStorage.getItem(KEY).catch(() => null);
    if (!note) return;
    await lostShot.forget();
    const { type, before } = JSON.parse(note) as { type: string; before: string[] };
    const shot = pickedFiles().find(({ uri, size }) => size && !before.includes(uri));
    return shot && { uri: shot.uri, type, width: 0, height: 0, size: shot.size ?? 0 };
  },
};
