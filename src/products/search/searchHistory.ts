import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';
import { asList } from '@/app/tools/untrusted';

/** What was searched for, and when, in milliseconds. */
export type Search = { name: string; time: number };

const MOST = 10;

/** Each user of a device has a history of their own. Some records call the user's number `id`. */
function key() {
  const { id, userId }: { id?: number; userId?: number } = UserModel.userInfo;
  return `searchHistory_${id ?? userId ?? 'guest'}`;
}

const readAll = async (): Promise<Search[]> => asList(await StorageUtils.read(key(), []));

/** The user's last searches, newest first. */
export const searchHistory = {
  read: () => readAll().catch(() => []),

  /**
   * Puts a search in the first place, where it may have stood further down before. Nothing is written when the others
   * can't be read: they would be lost.
   */
  async add(name: string) {
    try {
      const others = (await readAll()).filter((search) => search.name !== name);
      await StorageUtils.set(key(), [{ name, time: Date.now() }, ...others].slice(0, MOST));
    } catch {}
  },

  clear: () => StorageUtils.set(key(), null).catch(() => {}),
};
