import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';
import { asJsonRecord, asRecord } from '@/app/tools/untrusted';

/** What a room tells only once, by the names in the phone's store. */
export type Notice =
  | 'twentyAlert' // the inviter has given the room a start
  | 'secondRealTaskAlert' // the sales are settled
  | 'firstTaskAlert' // the showcase is full
  | 'secondTaskAlert' // the sales have reached their target
  | 'thirdTaskAlert' // enough members have succeeded
  | 'roomFull'
  | 'orderDeleteAlert'; // another room was won, and its orders no longer count here

type Shown = Partial<Record<Notice, boolean>>;

/** One text for each user holds all their rooms. */
const keyOf = (userId: number) => `user_${userId}`;
const read = async (userId: number) =>
  asJsonRecord<Record<string, Shown>>(await StorageUtils.readText(keyOf(userId))) ?? {};

/** Writing waits for writing, or one notice would undo the other. */
let writing = Promise.resolve();

export const shownNotices = {
  /** Those that the user has answered in this room. */
  async of(roomId: number): Promise<Shown> {
    const { userId } = UserModel.userInfo;
    if (!UserModel.isLogin || !userId) return {};
    await writing;
    const rooms = await read(userId).catch(() => undefined);
    return asRecord(rooms?.[`room_${roomId}`]) ?? {};
  },

  /** Nothing is written when the others can't be read: they would be lost. */
  add(roomId: number, notice: Notice) {
    const { userId } = UserModel.userInfo;
    if (!UserModel.isLogin || !userId) return writing;
    const write = async () => {
      const rooms = await read(userId);
      const room = { ...rooms[`room_${roomId}`], [notice]: true };
      await StorageUtils.set(keyOf(userId), { ...rooms, [`room_${roomId}`]: room });
    };
    writing = writing.then(write).catch(() => {});
    return writing;
  },
};
