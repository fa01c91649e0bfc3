import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { AddAddress } from './AddAddress';
import { AddrList } from './AddrList';
import type { AddressRecord } from './records';

export type AddressRoutes = {
  /** The callback gets the address that the user taps, or nothing when they leave. */
  AddrList: { callback?: (address?: AddressRecord) => void } | undefined;
  /** Edits `data`, or makes a new address. The callback learns that it is saved. */
  AddAddress: { data?: AddressRecord; callback?: (saved: true) => void } | undefined;
};

export const addressRoutes: RouteMap<keyof AddressRoutes> = {
  AddrList: forUser(() => AddrList),
  AddAddress: forUser(() => AddAddress),
};
