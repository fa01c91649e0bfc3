/*
 * Makes the full page of a product from its market entry, the first time somebody asks for it, and
 * hands out the same object from then on. The variants get ids that contain the product's id, so
 * that an order for a variant can be traced back to its entry.
 */
import type { GoodsInfo, GoodsSku, SkuAttribute } from '@/products/records';
import { makeMaterial } from './clips';
import type { MarketEntry } from './market';
import type { World } from './World';

/** What only a product's own page shows. Its stock changes with the orders, so it is made once. */
const details = new WeakMap<MarketEntry, GoodsInfo>();

/**
 * Callers share the returned object, so a change to its stock is seen by the next one. The cache
 * goes by the identity of the entry, not by its id.
 */
export function detailsOf(world: World, entry: MarketEntry): GoodsInfo {
  const known = details.get(entry) ?? makeDetails(world, entry);
  details.set(entry, known);
  return known;
}

function makeDetails(world: World, entry: MarketEntry): GoodsInfo {
  const { goods, product, typeIds } = entry;
  const { language, categories } = world;
  const skuList = makeSkus(world, entry);
  return {
    ...goods,
    status: goods.id % 40 === 0 ? 2 : 1,
    minGrade: 1 + (goods.id % 3),
    goodsTypeOne: { name: categories.find(({ id }) => id === typeIds[0])?.name ?? '' },
    imgList: ['', '-2', '-3', '-4'].map((part) => goods.productImage.replace('.svg', `${part}.svg`)),
    skuList,
    sampleStockStatus: skuList.some(({ sampleStock }) => sampleStock),
    receiveConditionList: [
      { type: 1, valueInt: 1000 * (1 + (goods.id % 5)) },
      { type: 2 },
      { type: 3, valueInt: 500 },
      { type: 4, valueInt: 3 },
    ],
    ...makeMaterial(world, goods.id),
    hotTagList: product.hashtags.map((tagName, index) => (index ? { tagName } : tagName)),
    introduce: product.description[language],
  };
}

/** The combinations of the product's variants that the shop has. Their prices rise from the lowest to the highest. */
function makeSkus({ language }: World, { goods, product }: MarketEntry): GoodsSku[] {
  // A product name may already settle a variant: with "Merah" among its parts, only that colour is
  // offered, while a variant that the name doesn't mention keeps all its values.
  const nameParts = goods.productName.split(' · ');
  // Each variant multiplies the rows so far: two colours and three sizes give six. Starting from
  // one empty row leaves a product without variants with a single combination. Every seventh row
  // is then dropped, so eight become seven.
  const combinations = product.variants
    .map(({ name, values }, place) => {
      const offered = values.filter((value) => nameParts.includes(value[language]));
      return (offered.length ? offered : values).map(
        (value): SkuAttribute => ({
          name: name[language],
          valueName: value[language],
          skuImg: place === 0 ? goods.productImage : '',
        }),
      );
    })
    .reduce<SkuAttribute[][]>((before, values) => before.flatMap((row) => values.map((value) => [...row, value])), [[]])
    .filter((_, index) => index % 7 !== 6);

  // From 10,000 to 16,000 in four combinations the step is 2,000. The divisor is at least 1, so a
  // single combination gets the lowest price instead of a division by zero. An id such as 3002 is
  // the third variant of product 3, which entryOfSku finds at index 2, so ids must follow the
  // market's order from 1.
  const [lowest, highest] = [Number(goods.saleMinPrice), Number(goods.saleMaxPrice)];
  const step = (highest - lowest) / Math.max(1, combinations.length - 1);
  return combinations.map((attributeList, index) => ({
    id: goods.id * 1000 + index,
    price: Math.round(lowest + step * index),
    sampleStock: Math.ceil(product.stock / combinations.length),
    attributeList,
  }));
}

/** "Merah, XL". */
export const variantOf = ({ attributeList = [] }: GoodsSku) =>
  attributeList.map(({ valueName }) => valueName).join(', ');

/** The entry that a variant belongs to. */
export const entryOfSku = ({ market }: World, skuId: number) => market[Math.floor(skuId / 1000) - 1];
