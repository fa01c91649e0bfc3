import { asRecord } from '@/app/navigation/params';
import type { GoodsInfo } from '../records';

/** A product as the server or a link brings it. Without an id it is none, and null says no more than a missing field. */
export function asProduct(value?: GoodsInfo | null) {
  const product = asRecord(value ?? undefined);
  if (!product?.id) return undefined;
  return Object.fromEntries(Object.entries(product).filter(([, field]) => field !== null)) as GoodsInfo;
}
