import { NavigationService } from '@/app/navigation/NavigationService';
import type { ActivityRoom } from '../records';

/** Leads to a room's first task, whose page begins with what is known of the room. */
export const openRoomGoods = (room: ActivityRoom) =>
  NavigationService.navigate('SmartPalletPage', { roomId: room.id, roomData: room });
