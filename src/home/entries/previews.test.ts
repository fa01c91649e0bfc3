/*
 * Checks how many creators are previewed and when the best sellers fall back to another ranking,
 * with HomeApi mocked.
 */
import { HomeApi } from '../HomeApi';
import { previewBestSellers, previewCreators } from './previews';

const creators = (count: number) => Array.from({ length: count }, (_, index) => ({ userHead: `${index}.jpg` }));

test.each([
  [20, 5],
  [12, 5],
  [3, 3],
  [0, 0],
])('of %i top creators it shows %i, each once', async (known, shown) => {
  jest.spyOn(HomeApi, 'listTopCreators').mockResolvedValue({ list: creators(known) as never[], totalPage: 1 });
  // A set drops repeated names, so a creator shown twice would make it too small. The order is not
  // compared, since 20 creators are shuffled.
  expect(new Set(await previewCreators()).size).toBe(shown);
});

test('before two products are sold today, the best sellers are those of all time', async () => {
  // The index is the type that is asked for: 0 finds the all-time list, 1 today's single product.
  const ranking = [['all-time.jpg', 'second.jpg'], ['today.jpg']].map((names) =>
    names.map((productImage) => ({ productImage })),
  );
  jest
    .spyOn(HomeApi, 'listRanking')
    .mockImplementation(async ({ type }) => ({ list: ranking[type] as never[], totalPage: 1 }));
  expect(await previewBestSellers()).toEqual(['all-time.jpg', 'second.jpg']);
});
