/*
 * Checks which answers may replace the loaded categories: an empty list does, while null or a
 * rejected request leaves both lists alone.
 */
import { CategoryApi } from './CategoryApi';
import { CategoryModel } from './CategoryModel';
import type { MainCategory, SelectedCategory } from './records';

const food = { categoryId: 1, categoryName: 'Food' };

// Both lists start filled, so that a wrongly kept list and a wrongly emptied one both show up in
// the tests.
beforeEach(() => {
  CategoryModel.setMainCategory([food as MainCategory]);
  CategoryModel.setSelectedCategory([food as SelectedCategory]);
});

test('an empty answer is an answer', async () => {
  CategoryApi.getCategoryConfig = async () => [];
  CategoryApi.getCategoryList = async () => ({ list: [] });
  await Promise.all([CategoryModel.loadMain(), CategoryModel.loadSelected()]);
  expect(CategoryModel).toMatchObject({ mainCategory: [], selectedCategory: [] });
});

// Both loads must also resolve after a rejection, or Promise.all would fail the test.
test.each([
  ['no list', async () => null],
  ['a failure', () => Promise.reject(new Error())],
])('%s changes nothing', async (_, answer) => {
  CategoryApi.getCategoryConfig = answer;
  CategoryApi.getCategoryList = answer;
  await Promise.all([CategoryModel.loadMain(), CategoryModel.loadSelected()]);
  expect(CategoryModel).toMatchObject({ mainCategory: [food], selectedCategory: [food] });
});
