import type { Page } from '@/app/navigation/Routes';
import { type Change, submit } from '@/app/requests/submit';
import { findRoom } from './findRoom';
import { type ActivityRoom, RoomStatus } from './records';

type Way = Pick<Change<ActivityRoom>, 'content' | 'send' | 'refusal' | 'proof'> & {
  levelId: number;
  /** Leads into the room, while the page is in sight. */
  open: (roomId: number) => void;
};

/** Gets the user into a room of their own. While that is running there is no second one. */
export function enterRoom(page: Page, { levelId, open, ...way }: Way) {
  return submit(page, {
    ...way,
    name: 'enter a room',
    hasArrived: async () => {
      const room = await findRoom({ levelId, sort: 1 });
      return room?.status === RoomStatus.running && { answer: room };
    },
    showSuccess: (room) => room && open(room.id),
  });
}
