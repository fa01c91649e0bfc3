import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery } from '@/app/requests/Pager';
import type { MainCategory, SelectedCategory } from './records';

export const CategoryApi = {
  getCategoryConfig: () => HttpHelper.get<MainCategory[] | null>('/api/category/config'),

  getCategoryList: (query: PageQuery) =>
    HttpHelper.get<{ list?: SelectedCategory[] } | null>('/api/category/list', query),

  /** Follows exactly these categories. */
  saveCategory: (body: { categoryIdList: number[] }) => HttpHelper.post('/api/category/save', body),

  updateCategory: (body: { id: number; typeIdList: number[]; minPrice: number; maxPrice: number }) =>
    HttpHelper.post('/api/category/update', body),

  deleteCategory: (body: { id: number }) => HttpHelper.post('/api/category/delete', body),
};
