/*
 * Runs `ProductFeed` with a mocked `ProductApi.list` and storage that is cleared before each test.
 * The tests look at the queries that were sent and the products that came out, the last one
 * through a real `Pager`.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Pager } from '@/app/requests/Pager';
import { ProductApi } from '@/products/ProductApi';
import { ProductFeed } from './ProductFeed';

const page = (...ids: number[]) => ({ list: ids.map((id) => ({ id })), totalPage: 3 });
const firstPage = { page: 1, limit: 20 };

let request: jest.SpyInstance;
const mixes = () => request.mock.calls.map(([query]) => query.randValue);

beforeEach(async () => {
  await AsyncStorage.clear();
  // Spying again on the same method gives the same spy, so `mockReset` is needed to drop the calls
  // and answers of the test before.
  request = jest
    .spyOn(ProductApi, 'list')
    .mockReset()
    .mockResolvedValue(page(1, 2) as never);
});

test('all pages are of the same mixture, until a refresh succeeds', async () => {
  const random = jest.spyOn(Math, 'random');
  // 0.129 gives the mixture 12. The failed refresh asks with 40, but page 3 still uses 12. Only
  // the next refresh, with 50, succeeds.
  for (const value of [0.129, 0.4, 0.5]) random.mockReturnValueOnce(value);
  const feed = new ProductFeed(() => false);
  for (const number of [1, 2]) await feed.load({ page: number, limit: 20 });
  request.mockRejectedValueOnce(new Error());
  await expect(feed.load(firstPage)).rejects.toThrow();
  for (const number of [3, 1]) await feed.load({ page: number, limit: 20 });
  expect(mixes()).toEqual([12, 12, 40, 12, 50]);
  random.mockRestore();
});

test('an empty first page is asked for again three times in the life of the page', async () => {
  // The first load asks once and three times more, which makes 4. The second has no tries left and
  // asks once: 5.
  request.mockResolvedValue(page());
  const feed = new ProductFeed(() => false);
  await feed.load(firstPage);
  expect(request).toHaveBeenCalledTimes(4);
  await feed.load(firstPage);
  expect(request).toHaveBeenCalledTimes(5);
});

test.each([
  ['give way to the new ones', false, page(2, 3, 4, 1)],
  ['stay before the eyes of whoever looks at them, and come once', true, page(1, 2, 3, 4)],
])('the products of last time %s', async (_, isReading, expected) => {
  // Fills the storage with products 1 and 2, which the second feed recalls.
  await new ProductFeed(() => false).load(firstPage);
  request.mockResolvedValueOnce(page(2, 3)).mockResolvedValueOnce(page(4, 1));
  const feed = new ProductFeed(() => isReading);
  expect(await feed.recall()).toEqual(page(1, 2).list);
  const products = new Pager(feed.load);
  for (const load of [products.refresh, products.next]) {
    load();
    // `refresh` and `next` aren't awaited, so this lets their answers arrive before the next step.
    await new Promise(setImmediate);
  }
  expect(products.items).toEqual(expected.list);
});
