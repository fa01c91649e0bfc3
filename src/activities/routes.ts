/*
 * Names the activity pages, the params that they take and the component that shows them. Most
 * share PlainPage; EmptyPage and UpgradePage have components of their own.
 */
import { PlainPage } from '@/app/navigation/PlainPage';
import type { RouteMap } from '@/app/navigation/Routes';
import { EmptyPage } from './notice/EmptyPage';
import { UpgradePage } from './notice/UpgradePage';

/**
 * `undefined` marks a page that is opened without params. A page added here needs an entry in
 * `activityRoutes` too, as that map is typed by these keys.
 */
export type ActivityRoutes = {
  RewardActivePage: { id: number; activity?: object; activityUser?: object };
  EmptyPage: undefined;
  MissionHallPage: undefined;
  InviteHallPage: { token: string };
  SelectActivityPage: { levelId: number };
  ActivityDetailPage: { roomId: number; levelId?: number; uppderUser?: object };
  MyAwardTeamPage: { roomId: number };
  OrderStatisticPage: { roomId: number };
  MyOrderListPage: { roomId: number };
  /**
   * openRoomGoods passes the whole room besides its id.
   */
  SmartPalletPage: { roomId: number; roomData?: object };
  JoinGroupPage: undefined;
  ActivityRulePage: { info: string };
  UpgradePage: { version: string };
};

/**
 * The values are functions that give the component, so it is looked up when the route asks for it.
 */
export const activityRoutes: RouteMap<keyof ActivityRoutes> = {
  RewardActivePage: () => PlainPage,
  EmptyPage: () => EmptyPage,
  MissionHallPage: () => PlainPage,
  InviteHallPage: () => PlainPage,
  SelectActivityPage: () => PlainPage,
  ActivityDetailPage: () => PlainPage,
  MyAwardTeamPage: () => PlainPage,
  OrderStatisticPage: () => PlainPage,
  MyOrderListPage: () => PlainPage,
  SmartPalletPage: () => PlainPage,
  JoinGroupPage: () => PlainPage,
  ActivityRulePage: () => PlainPage,
  UpgradePage: () => UpgradePage,
};
