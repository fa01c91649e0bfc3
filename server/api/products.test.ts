/*
 * Exercises the product routes through requests made as the first person of a sample world. World
 * and person are shared by the tests, so what one of them saves is there for those that follow.
 */
import type { SampleHosts } from '@/platform/samplePhone';
import type { GoodsInfo, GoodsType } from '@/products/records';
import type { Person } from '../world/Person';
import { World } from '../world/World';
import { askAs } from './askAs';

const world = new World('ID', { files: 'http://files' } as SampleHosts);
const { get, post } = askAs(world.people[0] as Person);

test.each(['hot_list', 'recommend_list', 'latest_recommend_list'])(
  '%s comes in pages, and nothing twice',
  async (name) => {
    const ask = async (page: number): Promise<GoodsInfo[]> => (await get(`/goods/${name}?page=${page}&limit=20`)).list;
    const pages = [await ask(1), await ask(2)];
    // Two pages of 20 make 40 different ids only if both are full and share none.
    expect(new Set(pages.flat().map(({ id }) => id)).size).toBe(40);
  },
);

test('the best sellers come first, and every main category has a name', async () => {
  const sold = (await get('/goods/hot_list')).list.map(({ saleQuantity }: GoodsInfo) => saleQuantity);
  // Sorts a copy, since sorting `sold` itself would make the comparison pass for any order.
  expect(sold).toEqual([...sold].sort((a, b) => b - a));
  const categories: GoodsType[] = await get('/goods/type_list');
  expect(categories.length).toBeGreaterThan(5);
  expect(categories.filter(({ name }) => !name)).toEqual([]);
});

test('lists what the user promotes', async () => {
  const promoted = async () => (await get('/sales/list')).list.map(({ id }: GoodsInfo) => id);
  // Holds as long as no earlier test promotes anything for this person.
  expect(await promoted()).toEqual([]);
  await post('/sales/save', { goodsId: 12 });
  expect(await promoted()).toEqual([12]);
});
