import { Hono } from 'hono';
import type { MainCategory, PriceBand, SelectedCategory } from '@/aitools/records';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { answer } from '../answer';
import { type Api, signedIn } from '../session';
import { diagnose } from '../world/diagnosis';
import type { Person } from '../world/Person';
import type { World } from '../world/World';

/** Where one price band ends and the next begins, as the server counts money. */
const BOUNDS = { ID: [50_000, 100_000, 250_000], TH: [10_000, 30_000, 80_000] };

/** What creators learn about their account, and the categories that they follow. */
export function aitools({ country, categories }: World) {
  const bounds = BOUNDS[country];
  const priceList = [0, ...bounds].map(
    (minPrice, index): PriceBand => ({ minPrice, maxPrice: bounds[index] ?? NO_LIMIT }),
  );
  const config = categories
    .filter(({ parentId }) => parentId === 0)
    .map(
      ({ id, name }): MainCategory => ({
        categoryId: id,
        categoryName: name,
        goodsTypeList: categories
          .filter(({ parentId }) => parentId === id)
          .map((type) => ({ goodsTypeId: type.id, goodsTypeName: type.name })),
        priceList,
      }),
    );

  const followed = new Map<Person, SelectedCategory[]>();
  const follow = ({ priceList: _, ...category }: MainCategory) => {
    return { ...category, id: 100 + category.categoryId, minPrice: 0, maxPrice: 0 };
  };
  const followedBy = (person: Person) => followed.get(person) ?? config.slice(2, 4).map(follow);

  return new Hono<Api>()
    .get('/tiktok/check_result', (c) => answer(c, diagnose(signedIn(c))))
    .get('/category/config', (c) => answer(c, config))
    .get('/category/list', (c) => answer(c, { list: followedBy(signedIn(c)) }))
    .post('/category/save', async (c) => {
      const { categoryIdList } = await c.req.json<{ categoryIdList: number[] }>();
      const known = followedBy(signedIn(c));
      const chosen = config.filter(({ categoryId }) => categoryIdList.includes(categoryId));
      followed.set(
        signedIn(c),
        chosen.map(
          (category) => known.find(({ categoryId }) => categoryId === category.categoryId) ?? follow(category),
        ),
      );
      return answer(c);
    })
    .post('/category/delete', async (c) => {
      const { id } = await c.req.json();
      followed.set(
        signedIn(c),
        followedBy(signedIn(c)).filter((category) => category.id !== id),
      );
      return answer(c);
    });
}
