import { sumOf } from '@/app/tools/money';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { asText } from '@/app/tools/untrusted';
import type { Range } from '@/ui/forms/ranges';
import { ANY_PRICE, bandOf, typedOf } from '../categories/priceRange';
import type { MonitorBody } from '../MonitorApi';
import type { ProductMonitor } from '../records';

/** How well a product must sell: on some of the last days, more than so many hundreds of pieces. */
export type Sales = { days: number; calculateDays: number; hundreds: number };

export type MonitorForm = Sales & {
  /** The category's path from the top of the tree down. */
  path: { id: number | string; name?: string }[];
  /** Missing until a category is chosen. */
  categoryName?: string;
  /** As it is typed, in the main unit of the money. Missing while any price will do. */
  price?: Range;
};

/** The form for a monitor that is changed, or for a new one. */
export function formOf(monitor?: ProductMonitor): MonitorForm {
  const { typeIds, typeName, days, calculateDays, minSaleIncreasedQuantity, saleMinPrice, saleMaxPrice } =
    monitor ?? {};
  const { min, max } = typedOf({ minPrice: sumOf(saleMinPrice), maxPrice: sumOf(saleMaxPrice) });
  const categoryName = asText(typeName);
  const ids = (asText(typeIds) ?? '').split(',').filter(Boolean);
  return {
    path: ids.map((id, level) => (level < ids.length - 1 ? { id } : { id, name: categoryName })),
    categoryName,
    days: sumOf(days) || 1,
    calculateDays: sumOf(calculateDays) || 1,
    hundreds: Math.max(1, sumOf(minSaleIncreasedQuantity) / 100),
    price: min || max ? { min, max: max === NO_LIMIT ? undefined : max } : undefined,
  };
}

/** No more days can be asked for than are looked at. */
export const withDays = (sales: Sales, days: number): Sales => ({
  ...sales,
  days,
  calculateDays: Math.min(sales.calculateDays, days),
});

/** The name of whatever changes a monitor, or adds one. */
export const changeOf = (monitor?: Pick<ProductMonitor, 'id'>) => `monitor ${monitor?.id ?? 'new'}`;

/** The form as the server wants it. */
export function bodyOf({ path, days, calculateDays, hundreds, price }: MonitorForm): MonitorBody {
  const { minPrice, maxPrice } = price?.min || price?.max ? bandOf(price) : ANY_PRICE;
  return {
    calculateDays,
    calculateType: 1,
    days,
    minSaleIncreasedQuantity: Math.round(hundreds * 100),
    saleMinPrice: minPrice,
    saleMaxPrice: maxPrice,
    typeId: path.at(-1)?.id,
  };
}

/** Whether a monitor has the rule that was to be saved. The server may write numbers as texts. */
export const isSameRule = (monitor: ProductMonitor, body: MonitorBody) =>
  Object.entries(bodyOf(formOf(monitor))).every(
    ([name, value]) => String(value) === String(body[name as keyof MonitorBody]),
  );
