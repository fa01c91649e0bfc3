import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';

/** What was searched for, and when, in milliseconds. */
export type Search = { name: string; time: number };

const MOST = 10;

/** Each user of a device has a history of their own. Some records call the user's number `id`. */
function key() {
  const { id, userId }: { id?: number; userId?: number } = UserModel.userInfo;
  return `searchHistory_${id ?? userId ?? 'guest'}`;
}

/** The user's last searches, newest first. */
export const searchHistory = {
  async read(): Promise<Search[]> {
    const stored = await StorageUtils.get<unknown>(key(), null);
    return Array.isArray(stored) ? stored : [];
  },

  /** Puts a search in the first place, where it may have stood further down before. */
  async add(name: string) {
    const others = (await searchHistory.read()).filter((search) => search.name !== name);
    const searches = [{ name, time: Date.now() }, ...others].slice(0, MOST);
    await StorageUtils.set(key(), searches).catch(() => {});
  },

  clear: () => StorageUtils.set(key(), null).catch(() => {}),
};
