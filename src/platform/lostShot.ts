import AsyncStorage from '@react-native-async-storage/async-storage';
import type { MediaFile } from './PickedMedia';
import { pickedFiles } from './pickedFiles';

const KEY = 'camera';

type Note<Draft> = { type?: string; before: string[]; draft: Draft };

/**
 * Android often ends the application behind its camera or gallery. Then nobody hears of what was taken, but the file lies
 * where the camera was told to put it.
 */
export const lostShot = {
  /**
   * Call it before the camera or gallery opens, with what the user is writing there and the type of what the camera takes.
   * A copy from the gallery may have been cut off, so that none is looked for.
   */
  async expect(draft: unknown, type?: string) {
    const before = pickedFiles().map(({ uri }) => uri);
    await AsyncStorage.setItem(KEY, JSON.stringify({ type, before, draft })).catch(() => {});
  },

  /** Call it when that has answered. */
  forget: () => AsyncStorage.removeItem(KEY).catch(() => {}),

  /** What was written, and what was taken for it, if anything. Gives each only once. */
  async find<Draft>(): Promise<{ draft: Draft; shot?: MediaFile } | undefined> {
    const note = await AsyncStorage.getItem(KEY).catch(() => null);
    if (!note) return;
    await lostShot.forget();
    const { type = '', before, draft } = JSON.parse(note) as Note<Draft>;
    const file = type ? pickedFiles().find(({ uri, size }) => size && !before.includes(uri)) : undefined;
    return { draft, shot: file && { uri: file.uri, type, width: 0, height: 0, size: file.size ?? 0 } };
  },
};
