/*
 * Serves the marketplace's lists, each derived from the same `market` entries. A request is
 * usually narrowed by `filtered`, put in order by `sorted`, `spread` or `rank`, stripped to the
 * plain products by `goodsOf` and cut into pages by `answerPage`. Categories come from one flat
 * list linked by `parentId`, and the promoted products are kept with the person, so saving and
 * listing meet there.
 */
import { Hono } from 'hono';
import type { AIProduct, RecommendGoods } from '@/products/records';
import { answer, answerPage } from '../answer';
import { type Api, signedIn } from '../session';
import { detailsOf } from '../world/details';
import { pickedFor } from '../world/followed';
import type { MarketEntry } from '../world/market';
import { shuffle, spread } from '../world/random';
import { soldOn } from '../world/salesOfDay';
import { filtered, sorted } from '../world/selection';
import { DAY, formatTime } from '../world/time';
import type { World } from '../world/World';

/** The marketplace: its products by category, search, filter and rank. */
export function products(world: World) {
  const { market, categories } = world;
  // Main categories have the parent 0, which is how one helper serves both levels.
  const children = (parentId: number) => categories.filter((category) => category.parentId === parentId);
  // Ordered once when the routes are built and shared by several of them, so it must not be sorted
  // or changed in place.
  const trending = sorted(market, 1);

  return new Hono<Api>()
    .get('/goods/list', (c) => {
      const { productName, typeId, sort, randValue } = c.req.query();
      const found = filtered(market, { productName, typeId: Number(typeId ?? 0) });
      // A `randValue` takes precedence, and `sort` is then ignored. Even '0' counts as given,
      // because it is text.
      const ordered = randValue
        ? spread(found, Number(randValue), ({ product }) => product)
        : sorted(found, Number(sort ?? 0));
      return answerPage(c, goodsOf(ordered));
    })
    .get('/goods/list_v2', (c) => {
      // Whatever is left after taking out the sorting, page numbers included, is handed on as the
      // filter.
      const { sort, sortType, ...filter } = numbersIn(c.req.query());
      return answerPage(c, goodsOf(sorted(filtered(market, filter), sort, sortType)));
    })
    .get('/goods/recommend/list', (c) => {
      // Nine products at most: four in the first list and five in the second. A short market
      // empties the second one first.
      const recommended = trending.slice(0, 9).map((entry) => recommend(world, entry));
      return answer(c, { list1: recommended.slice(0, 4), list2: recommended.slice(4) });
    })
    .get('/goods/ai_list', (c) => {
      const withSales = c.req.query('saleLogStatus') === '1';
      return answerPage(
        c,
        pickedFor(c.get('person'), trending).map(
          ({ goods }): AIProduct => (withSales ? { ...goods, goodsSaleLogList: lastWeek(goods) } : goods),
        ),
      );
    })
    .get('/goods/hot_rank', (c) => {
      // A missing `type` is undefined here, which lets `rank` fall back to its default of 0.
      const { type, typeId } = numbersIn(c.req.query());
      return answerPage(c, rank(filtered(market, { typeId }), type));
    })
    .get('/goods/hot_list', (c) => answerPage(c, goodsOf(sorted(market, 2))))
    .get('/goods/recommend_list', (c) => answerPage(c, goodsOf(trending)))
    .get('/goods/latest_recommend_list', (c) => answerPage(c, goodsOf(sorted(market, 5))))
    .get('/goods/type_list', (c) => answer(c, children(0)))
    .get('/goods/sub_type_list', (c) => answer(c, children(Number(c.req.query('parentId') ?? 0))))
    .get('/goods/last_week_goods_count', (c) => answer(c, { goodsCount: Math.round(market.length / 40) }))
    .post('/goods/crawl_campaign_product', (c) => answer(c))
    .get('/sales/list', (c) => {
      const { promoted } = signedIn(c);
      return answerPage(
        c,
        goodsOf(market).filter(({ id }) => promoted.has(id)),
      );
    })
    .post('/sales/save', async (c) => {
      const { goodsId } = await c.req.json();
      signedIn(c).promoted.add(goodsId);
      return answer(c);
    });
}

/** How a product's sales of a day and of a month compare to those of a week. */
const PERIODS: Record<number, (id: number) => number> = { 1: (id) => (1 + (id % 3)) / 14, 3: (id) => 3 + (id % 4) };

/** The products that sold most in a day (1), a week (2), a month (3) or of all time. */
function rank(entries: MarketEntry[], type = 0) {
  // Works on copies of the products, so neither the scaled numbers nor the sorting reach the
  // market.
  const counted = entries.map(({ goods }) => {
    // Weekly sales are the measure, so a week has no entry in `PERIODS` and keeps its number. With
    // id 4 and 70 sold in the week, a day gives 70 * 2 / 14 = 10 and a month 70 * 3 = 210.
    const share = PERIODS[type]?.(goods.id) ?? 1;
    return { ...goods, goodsId: goods.id, saleIncreasedQuantity: Math.round(goods.saleIncreasedQuantity * share) };
  });
  const value = type === 0 ? 'saleQuantity' : 'saleIncreasedQuantity';
  return counted.sort((a, b) => b[value] - a[value]);
}

const goodsOf = (entries: MarketEntry[]) => entries.map(({ goods }) => goods);

/**
 * Only for queries whose values are all numeric: other text becomes NaN, and an empty value
 * becomes 0.
 */
const numbersIn = (query: Record<string, string>): Record<string, number> =>
  Object.fromEntries(Object.entries(query).map(([key, value]) => [key, Number(value)]));

function recommend(world: World, entry: MarketEntry): RecommendGoods {
  const { goods } = entry;
  // Between 3 and 14 sellers, if there are that many people. Id 14 gives 5 of them and a
  // `userCount` of 5 * 137 = 685, so the count is larger than the number of heads shown.
  const sellers = shuffle(world.people, goods.id).slice(0, 3 + (goods.id % 12));
  // At most three videos, and an empty list for ids divisible by four.
  const caseVideoList = detailsOf(world, entry).caseVideoList?.slice(0, goods.id % 4);
  return {
    goods: { ...goods, caseVideoList },
    headList: sellers.map(({ profile }) => profile.head),
    userCount: sellers.length * 137,
  };
}

/** A product's sales on each of the last seven days. */
const lastWeek = (goods: MarketEntry['goods']) =>
  [6, 5, 4, 3, 2, 1, 0].map((daysAgo) => ({
    createTime: formatTime(Date.now() - daysAgo * DAY),
    saleIncreasedQuantity: soldOn(goods, daysAgo),
  }));
