import type { MainCategory, PriceBand, SelectedCategory } from '@/aitools/records';
import { NO_LIMIT } from '@/app/tools/noLimit';
import type { MarketEntry } from './market';
import type { Person } from './Person';
import type { World } from './World';

/** Where one price band ends and the next begins, as the server counts money. */
const BOUNDS = { ID: [50_000, 100_000, 250_000], TH: [10_000, 30_000, 80_000] };

/** The categories that creators can follow. */
export function followable({ country, categories }: World): MainCategory[] {
  const bounds = BOUNDS[country];
  const priceList = [0, ...bounds].map(
    (minPrice, index): PriceBand => ({ minPrice, maxPrice: bounds[index] ?? NO_LIMIT }),
  );
  return categories
    .filter(({ parentId }) => parentId === 0)
    .map(({ id, name }) => ({
      categoryId: id,
      categoryName: name,
      goodsTypeList: categories
        .filter(({ parentId }) => parentId === id)
        .map((type) => ({ goodsTypeId: type.id, goodsTypeName: type.name })),
      priceList,
    }));
}

/** Follows exactly these categories. Those that were followed before keep their types and prices. */
export function follow(person: Person, categoryIds: number[]) {
  person.followed = followable(person.world)
    .filter(({ categoryId }) => categoryIds.includes(categoryId))
    .map(
      ({ priceList: _, ...category }) =>
        person.followed.find(({ categoryId }) => categoryId === category.categoryId) ?? {
          ...category,
          id: 100 + category.categoryId,
          minPrice: 0,
          maxPrice: 0,
        },
    );
}

/** What the AI picks from for a creator: everything, as long as they follow nothing. */
export const pickedFor = (person: Person | undefined, market: MarketEntry[]) =>
  person?.followed.length
    ? market.filter((entry) => person.followed.some((category) => suits(category, entry)))
    : market;

function suits({ categoryId, goodsTypeList, minPrice, maxPrice }: SelectedCategory, { typeIds, goods }: MarketEntry) {
  const isLimited = Number(maxPrice) > 0;
  return (
    typeIds.includes(categoryId) &&
    (goodsTypeList.length === 0 || goodsTypeList.some(({ goodsTypeId }) => typeIds.includes(goodsTypeId))) &&
    (!isLimited || (goods.saleMinPrice >= Number(minPrice) && goods.saleMinPrice <= Number(maxPrice)))
  );
}
