/*
 * Answers the marketplace's requests from one world's products and categories. The plain list and
 * the order by sales are made once, when the routes are built, while a search filters the market
 * anew at each request.
 */
import { Hono } from 'hono';
import { answer, answerPage } from './answer';
import type { Api } from './session';
import { shuffle } from './world/random';
import type { World } from './world/World';

/** The marketplace: the products, by category, search and rank. */
export function products({ market, categories }: World) {
  const goods = market.map((entry) => entry.goods);
  // `toSorted` copies, so `goods` keeps the market's order.
  const bySales = goods.toSorted((a, b) => b.saleQuantity - a.saleQuantity);
  const children = (parentId: number) => categories.filter((category) => category.parentId === parentId);

  return new Hono<Api>()
    .get('/goods/list', (c) => {
      const { productName = '', typeId = 0, randValue } = c.req.query();
      // An empty search gives `['']`, which every name includes, so nothing is filtered out. "Red
      // Dress" gives `red` and `dress`, and a name needs both, in whatever order.
      const words = productName.toLowerCase().split(/\s+/);
      const found = market
        .filter(({ typeIds }) => !Number(typeId) || typeIds.includes(Number(typeId)))
        .map((entry) => entry.goods)
        .filter((product) => words.every((word) => product.productName.toLowerCase().includes(word)));
      // Query values are strings, so even `0` counts as given and shuffles.
      return answerPage(c, randValue ? shuffle(found, Number(randValue)) : found);
    })
    .get('/goods/hot_list', (c) => answerPage(c, bySales))
    .get('/goods/recommend_list', (c) => answerPage(c, bySales))
    .get('/goods/hot_rank', (c) =>
      answerPage(
        c,
        bySales.map((product) => ({ ...product, goodsId: product.id })),
      ),
    )
    .get('/goods/type_list', (c) => answer(c, children(0)))
    .get('/goods/sub_type_list', (c) => answer(c, children(Number(c.req.query('parentId') ?? 0))))
    .get('/goods/last_week_goods_count', (c) => answer(c, { goodsCount: market.length }))
    .post('/goods/crawl_campaign_product', (c) => answer(c));
}
