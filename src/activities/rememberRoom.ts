import { Remembered } from '@/app/requests/Remembered';
import { loadRoom } from './loadRoom';

/** A room as its own page and those of its tasks show it: each begins with what the others have heard last. */
export const rememberRoom = (roomId: number) => new Remembered('user', `room_${roomId}`, () => loadRoom(roomId));
