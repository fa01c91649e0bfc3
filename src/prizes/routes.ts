import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { RoomGoodsPage } from './goods/RoomGoodsPage';
import { GroupPage } from './group/GroupPage';
import { InviteHallPage } from './hall/InviteHallPage';
import { LadderPage } from './hall/LadderPage';
import { RoomsToJoinPage } from './hall/RoomsToJoinPage';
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
  RewardActivePage: { id: number } & RewardActivityInfo;
  EmptyPage: undefined;
  LadderPage: undefined;
  InviteHallPage: { token: string };
  SelectActivityPage: { levelId: number };
  /** `uppderUser` is whom the user has followed into the room. */
  ActivityDetailPage: { roomId: number; uppderUser?: Inviter };
  MyAwardTeamPage: { roomId: number };
  OrderStatisticPage: { roomId: number };
  MyOrderListPage: { roomId: number };
  SmartPalletPage: { roomId: number; roomData?: ActivityRoom };
  JoinGroupPage: undefined;
  ActivityRulePage: { info: string };
  UpgradePage: { version: string };
};

export const prizeRoutes: RouteMap<keyof PrizeRoutes> = {
  RewardActivePage: () => RewardPage,
  EmptyPage: () => EmptyPage,
  LadderPage: forUser(() => LadderPage),
  InviteHallPage: forUser(() => InviteHallPage),
  SelectActivityPage: forUser(() => RoomsToJoinPage),
  ActivityDetailPage: forUser(() => RoomPage),
  MyAwardTeamPage: forUser(() => GroupPage),
  OrderStatisticPage: forUser(() => RoomSalesPage),
  MyOrderListPage: forUser(() => RoomOrdersPage),
  SmartPalletPage: forUser(() => RoomGoodsPage),
  JoinGroupPage: () => WhatsAppGroupsPage,
  ActivityRulePage: () => RoomRulesPage,
  UpgradePage: () => UpgradePage,
};
