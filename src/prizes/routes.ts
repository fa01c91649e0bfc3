/*
 * Ties the names of the prize pages to the parameters they are opened with and to the components
 * that show them. `PrizeRoutes` holds the parameters, and its keys type `prizeRoutes`, so a page
 * has to be entered in both under the same name. Callers such as `tasks` and `startRoom` navigate
 * by these names and pass the parameters listed here.
 */
import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { RoomGoodsPage } from './goods/RoomGoodsPage';
import { GroupPage } from './group/GroupPage';
import { LadderPage } from './ladder/LadderPage';
import { RoomInvitationPage } from './ladder/RoomInvitationPage';
import { RoomsToJoinPage } from './ladder/RoomsToJoinPage';
import { EmptyPage } from './notice/EmptyPage';
import { UpgradePage } from './notice/UpgradePage';
import { RoomOrdersPage } from './orders/RoomOrdersPage';
import { RoomSalesPage } from './orders/RoomSalesPage';
import type { ActivityRoom, RewardActivityInfo } from './records';
import { RewardPage } from './reward/RewardPage';
import type { Inviter } from './room/BoostCard';
import { RoomPage } from './room/RoomPage';
import { RoomRulesPage } from './room/RoomRulesPage';
import { WhatsAppGroupsPage } from './whatsapp/WhatsAppGroupsPage';

export type PrizeRoutes = {
  RewardPage: { id: number } & RewardActivityInfo;
  /**
   * `undefined` stands for a page that is opened without parameters.
   */
  EmptyPage: undefined;
  LadderPage: undefined;
  RoomInvitationPage: { token: string };
  RoomsToJoinPage: { levelId: number };
  /** `uppderUser` is whom the user has followed into the room. */
  RoomPage: { roomId: number; uppderUser?: Inviter };
  GroupPage: { roomId: number };
  RoomSalesPage: { roomId: number };
  RoomOrdersPage: { roomId: number };
  /**
   * `roomData` is a room that the caller already has, as `tasks.showcase.open` does. It may be
   * absent, so `roomId` alone has to be enough.
   */
  RoomGoodsPage: { roomId: number; roomData?: ActivityRoom };
  WhatsAppGroupsPage: undefined;
  RoomRulesPage: { info: string };
  UpgradePage: { version: string };
};

/**
 * Each component is given inside a function. The pages that take a `roomId`, `levelId` or `token`
 * go through `forUser`, as does the ladder; the other five are entered directly.
 */
export const prizeRoutes: RouteMap<keyof PrizeRoutes> = {
  RewardPage: () => RewardPage,
  EmptyPage: () => EmptyPage,
  LadderPage: forUser(() => LadderPage),
  RoomInvitationPage: forUser(() => RoomInvitationPage),
  RoomsToJoinPage: forUser(() => RoomsToJoinPage),
  RoomPage: forUser(() => RoomPage),
  GroupPage: forUser(() => GroupPage),
  RoomSalesPage: forUser(() => RoomSalesPage),
  RoomOrdersPage: forUser(() => RoomOrdersPage),
  RoomGoodsPage: forUser(() => RoomGoodsPage),
  WhatsAppGroupsPage: () => WhatsAppGroupsPage,
  RoomRulesPage: () => RoomRulesPage,
  UpgradePage: () => UpgradePage,
};
