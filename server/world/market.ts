import type { GoodsInfo } from '@/products/records';
import { type CatalogueProduct, catalogue } from './catalogue';
import { randomFrom, shuffle, spread } from './random';
import { DAY } from './time';
import type { World } from './World';

/** A product as lists show it. The sample world counts all amounts as numbers. */
type MarketGoods = GoodsInfo &
  Record<
    | 'saleMinPrice'
    | 'saleMaxPrice'
    | 'saleQuantity'
    | 'saleIncreasedQuantity'
    | 'creatorRatePct'
    | 'creatorBrokerage'
    | 'gradeOneBrokerage'
    | 'gradeTwoBrokerage'
    | 'gradeThreeBrokerage',
    number
  >;

/** A product in one shop, and what the server knows beside its record. */
export type MarketEntry = {
  goods: MarketGoods;
  product: CatalogueProduct;
  /** Its categories, from the first level down. */
  typeIds: number[];
  createTime: number;
};

/** A category of the tree. Each lower level's ids begin with those above: 3, 302. */
export type Category = { id: number; parentId: number; name: string };

/** Shops differ in price and commission; a colour of its own makes an entry of its own. */
const SHOPS = ['Kenara', 'Lumina', 'Sagara', 'Tirta', 'Anggrek', 'Mirai', 'Bumi', 'Wangsa', 'Naraya', 'Puspa'];

export function makeCategories({ language }: World): Category[] {
  return catalogue.flatMap(({ category, subcategories }, index) => {
    const id = index + 1;
    return [
      { id, parentId: 0, name: category[language] },
      ...subcategories.map((name, place) => ({ id: id * 100 + place + 1, parentId: id, name: name[language] })),
    ];
  });
}

/** Some thousand entries, made from the catalogue's products. */
export function makeMarket(world: World): MarketEntry[] {
  const random = randomFrom(72);
  const entries = catalogue.flatMap(({ products }, index) =>
    products.flatMap((product) => {
      const colours = product.variants[0]?.values.slice(0, 4) ?? [];
      const offers = SHOPS.flatMap((shop) => [undefined, ...colours].map((colour) => [shop, colour?.[world.language]]));
      return shuffle(offers, index).map(
        (offer, rank): MarketEntry => ({
          product,
          typeIds: [index + 1, (index + 1) * 100 + product.subcategory + 1],
          createTime: world.startedAt - Math.floor(random() * 300) * DAY,
          // The catalogue has the sales of the best offer. The next one sells half as much, the third a third.
          goods: makeGoods(world, product, offer, 1 / (rank + 1), random),
        }),
      );
    }),
  );
  return spread(entries, 7, ({ product }) => product).map((entry, index) => {
    entry.goods.id = index + 1;
    entry.goods.productLink = `https://shop.tiktok.com/view/product/${1729000000000 + index}`;
    return entry;
  });
}

function makeGoods(
  { country, language, hosts }: World,
  product: CatalogueProduct,
  [shop = '', colour]: (string | undefined)[],
  share: number,
  random: () => number,
): MarketGoods {
  const [lowest, highest] = product.price[country];
  const dearness = 0.85 + random() * 0.3;
  const saleMinPrice = round(lowest * dearness, country);
  const saleMaxPrice = colour ? saleMinPrice : round(highest * dearness, country);
  const creatorRatePct = Math.max(3, product.commissionPct + Math.round(random() * 6 - 3));
  const saleQuantity = Math.round(product.sold * share);
  const cashback = (pct: number) => Math.round((saleMinPrice * pct) / 100);
  return {
    id: 0,
    productName: [product.name[language], colour, shop].filter(Boolean).join(' · '),
    productImage: `${hosts.files}/products/${product.key}.svg?shop=${SHOPS.indexOf(shop)}`,
    productLink: '',
    saleMinPrice,
    saleMaxPrice,
    saleQuantity,
    saleIncreasedQuantity: Math.round((product.monthly * share) / 4),
    creatorRatePct,
    creatorBrokerage: cashback(creatorRatePct),
    gradeOneRatePct: 1,
    gradeTwoRatePct: 2,
    gradeThreeRatePct: 3,
    gradeOneBrokerage: cashback(1),
    gradeTwoBrokerage: cashback(2),
    gradeThreeBrokerage: cashback(3),
    cashbackStatus: true,
  };
}

/** Prices as shops write them: whole hundreds of rupiah, whole baht; the latter are counted in hundredths. */
function round(price: number, country: World['country']) {
  return country === 'ID' ? Math.round(price / 100) * 100 : Math.round(price) * 100;
}
