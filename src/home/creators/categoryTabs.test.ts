/*
 * Checks the merged order: 5 and 9 keep their places, and just 12 is added.
 */
import { followedFirst } from './categoryTabs';

test('the categories that the user follows come first, and once', () => {
  const categories = (...ids: number[]) => ids.map((categoryId) => ({ categoryId, categoryName: '' }));
  expect(followedFirst(categories(5, 9), categories(9, 12, 5))).toEqual(categories(5, 9, 12));
});
