/*
 * Answers what a product's page needs and keeps the favourites of all people in one list. `asked`
 * resolves the product of a request or refuses it, while the favourites refer to products by id
 * alone and look them up when listed. Saving puts new ones in front, which keeps the list ordered
 * without sorting.
 */
import { type Context, Hono } from 'hono';
import type { GoodsCollect, HotUser } from '@/products/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { detailsOf } from '../world/details';
import type { Person } from '../world/Person';
import { shuffle } from '../world/random';
import { filtered } from '../world/selection';
import type { World } from '../world/World';

/** All about one product, and whose favourite it is. */
export function productPage(world: World) {
  const { market, people } = world;
  /** Newest first. */
  let favourites: { id: number; owner?: Person; goodsId: number }[] = [];
  // Counted up before use, so the first favourite gets 501.
  let lastFavourite = 500;

  const asked = (c: Context) => {
    // Relies on product ids that run from 1 in market order: id 1 is at index 0. A missing or
    // unknown id finds nothing and is refused.
    const entry = market[Number(c.req.query('goodsId')) - 1];
    if (!entry) throw new Refusal(1001, 'There is no such product');
    return entry;
  };

  return new Hono<Api>()
    .get('/goods/info', (c) => {
      const entry = asked(c);
      const owner = c.get('person');
      const goodsCollect = favourites.find((one) => one.owner === owner && one.goodsId === entry.goods.id) ?? null;
      return answer(c, { ...detailsOf(world, entry), goodsCollect: goodsCollect && { id: goodsCollect.id } });
    })
    .get('/goods/same_type_list', (c) => {
      const { goods, typeIds } = asked(c);
      const similar = filtered(market, { typeId: typeIds[0] }).map((entry) => entry.goods);
      return answerPage(
        c,
        shuffle(similar, goods.id).filter(({ id }) => id !== goods.id),
      );
    })
    .get('/goods/hot_user', (c) => {
      const { id } = asked(c).goods;
      // Between 0 and 29 sellers, depending on the id: 4 gives 28, while 30 gives an empty list.
      const sellers = shuffle(people, id).slice(0, (id * 7) % 30);
      return answerPage(c, sellers.map(hotUser));
    })
    .get('/goods/collect/list', (c) => {
      const owner = signedIn(c);
      // `id` is written after the product's fields, so it is the favourite's own id, the one that
      // deleting asks for.
      const rows = favourites
        .filter((favourite) => favourite.owner === owner)
        .map(({ id, goodsId }) => ({ ...market[goodsId - 1]?.goods, id, goodsId }) as GoodsCollect);
      return answerPage(c, rows);
    })
    .post('/goods/collect/save', async (c) => {
      const owner = signedIn(c);
      const { goodsId } = await c.req.json();
      // Saving the same product again changes nothing and still succeeds.
      if (!favourites.some((one) => one.owner === owner && one.goodsId === goodsId))
        favourites.unshift({ id: ++lastFavourite, owner, goodsId });
      return answer(c);
    })
    .post('/goods/collect/delete', async (c) => {
      const owner = signedIn(c);
      // The body is a bare array of favourite ids, not of product ids. Other people's favourites
      // stay even if their ids are in it.
      const ids: number[] = await c.req.json();
      favourites = favourites.filter((one) => one.owner !== owner || !ids.includes(one.id));
      return answer(c);
    });
}

const hotUser = ({ profile, followers }: Person): HotUser => ({
  userName: profile.name,
  userHead: profile.head,
  tiktokUserName: profile.tiktok,
  followers,
});
