/*
 * Checks what the store keeps after each kind of answer: an empty list replaces the old one, while
 * null or a rejected request leaves it.
 */
import { CategoryApi } from '../CategoryApi';
import type { MainCategory, SelectedCategory } from '../records';
import { categories } from './categories';

const food = { categoryId: 1, categoryName: 'Food' };

// The tests share one store, so each begins with a known category in both lists.
beforeEach(() => {
  categories().setMainCategory([food as MainCategory]);
  categories().setSelectedCategory([food as SelectedCategory]);
});

test('an empty answer is an answer', async () => {
  // The store looks this method up at each call, so the replacement reaches it.
  CategoryApi.listMain = async () => [];
  CategoryApi.list = async () => ({ list: [] });
  await Promise.all([categories().loadMain(), categories().loadSelected()]);
  expect(categories()).toMatchObject({ mainCategory: [], selectedCategory: [] });
});

test.each([
  ['no list', async () => null],
  ['a failure', () => Promise.reject(new Error())],
])('%s changes nothing', async (_, answer) => {
  CategoryApi.listMain = answer;
  CategoryApi.list = answer;
  await Promise.all([categories().loadMain(), categories().loadSelected()]);
  expect(categories()).toMatchObject({ mainCategory: [food], selectedCategory: [food] });
});
