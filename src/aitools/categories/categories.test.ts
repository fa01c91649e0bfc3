import { CategoryApi } from '../CategoryApi';
import type { MainCategory, SelectedCategory } from '../records';
import { categories } from './categories';

const food = { categoryId: 1, categoryName: 'Food' };

beforeEach(() => {
  categories().setMainCategory([food as MainCategory]);
  categories().setSelectedCategory([food as SelectedCategory]);
});

test('an empty answer is an answer', async () => {
  CategoryApi.getCategoryConfig = async () => [];
  CategoryApi.getCategoryList = async () => ({ list: [] });
  await Promise.all([categories().loadMain(), categories().loadSelected()]);
  expect(categories()).toMatchObject({ mainCategory: [], selectedCategory: [] });
});

test.each([
  ['no list', async () => null],
  ['a failure', () => Promise.reject(new Error())],
])('%s changes nothing', async (_, answer) => {
  CategoryApi.getCategoryConfig = answer;
  CategoryApi.getCategoryList = answer;
  await Promise.all([categories().loadMain(), categories().loadSelected()]);
  expect(categories()).toMatchObject({ mainCategory: [food], selectedCategory: [food] });
});
