/*
 * Gives creators the check of their account and lets them keep a list of followed categories. The
 * choices are worked out once, when the routes are built, and serve both as the menu and as the
 * source from which an update picks its goods types.
 */
import { Hono } from 'hono';
import { answer, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { diagnose } from '../world/diagnosis';
import { follow, followable } from '../world/followed';
import type { World } from '../world/World';

/** What creators learn about their account, and the categories that they follow. */
export function aitools(world: World) {
  const categories = followable(world);
  return new Hono<Api>()
    .get('/tiktok/check_result', (c) => answer(c, diagnose(signedIn(c))))
    .get('/category/config', (c) => answer(c, categories))
    .get('/category/list', (c) => answer(c, { list: signedIn(c).followed }))
    .post('/category/save', async (c) => {
      const { categoryIdList } = await c.req.json<{ categoryIdList: number[] }>();
      follow(signedIn(c), categoryIdList);
      return answer(c);
    })
    .post('/category/update', async (c) => {
      const { id, typeIdList, minPrice, maxPrice } = await c.req.json();
      // This id is the one of the followed entry, while its categoryId leads to the full category.
      const followed = signedIn(c).followed.find((category) => category.id === id);
      const category = categories.find(({ categoryId }) => categoryId === followed?.categoryId);
      if (!followed || !category) throw new Refusal(500, 'This category is not followed');
      // Picks from the full category and not from the earlier choice, so a type that was dropped
      // before can be chosen again. Unknown ids are ignored.
      const goodsTypeList = category.goodsTypeList.filter(({ goodsTypeId }) => typeIdList.includes(goodsTypeId));
      Object.assign(followed, { goodsTypeList, minPrice, maxPrice });
      return answer(c);
    })
    .post('/category/delete', async (c) => {
      const { id } = await c.req.json();
      const person = signedIn(c);
      person.followed = person.followed.filter((category) => category.id !== id);
      return answer(c);
    });
}
