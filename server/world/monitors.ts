import type { MonitorBody } from '@/aitools/MonitorApi';
import { NO_LIMIT } from '@/app/tools/noLimit';
import type { MarketEntry } from './market';
import type { Person } from './Person';
import { soldOn } from './salesOfDay';

/** A product monitor of a creator. What it finds is worked out when it is asked for. */
export type Monitor = MonitorBody & { id: number; typeId: number };

const ANY_PRICE = { saleMinPrice: 0, saleMaxPrice: 0 };

/** What finds many products, a few, and none. */
const SAMPLES: MonitorBody[] = [
  { typeId: 9, calculateType: 1, days: 7, calculateDays: 1, minSaleIncreasedQuantity: 100, ...ANY_PRICE },
  {
    typeId: 102,
    calculateType: 1,
    days: 5,
    calculateDays: 3,
    minSaleIncreasedQuantity: 200,
    saleMinPrice: 10_000,
    saleMaxPrice: NO_LIMIT,
  },
  { typeId: 403, calculateType: 1, days: 7, calculateDays: 7, minSaleIncreasedQuantity: 5000, ...ANY_PRICE },
];

/** The monitors that a creator has when the world begins. */
export const sampleMonitors = ({ world }: Person) =>
  SAMPLES.map((rule): Monitor => ({ ...rule, typeId: Number(rule.typeId), id: world.newId() }));

export function foundBy(monitor: Monitor, market: MarketEntry[]) {
  const { typeId, days, calculateDays, minSaleIncreasedQuantity } = monitor;
  const [min, max] = [Number(monitor.saleMinPrice), Number(monitor.saleMaxPrice) || Number.POSITIVE_INFINITY];
  const lastDays = Array.from({ length: days }, (_, index) => index + 1);
  return market.filter(
    ({ typeIds, goods }) =>
      typeIds.includes(typeId) &&
      goods.saleMinPrice >= min &&
      goods.saleMinPrice <= max &&
      lastDays.filter((daysAgo) => soldOn(goods, daysAgo) > minSaleIncreasedQuantity).length >= calculateDays,
  );
}
