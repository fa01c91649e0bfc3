/*
 * Wraps the server's calls for categories: reading those on offer and those followed, and changing
 * the latter.
 */
import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery } from '@/app/requests/Pager';
import type { MainCategory, SelectedCategory } from './records';

export const CategoryApi = {
  listMain: () => HttpHelper.get<MainCategory[] | null>('/api/category/config'),

  list: (query: PageQuery) => HttpHelper.get<{ list?: SelectedCategory[] } | null>('/api/category/list', query),

  /** Follows exactly these categories. */
  save: (body: { categoryIdList: number[] }) => HttpHelper.post('/api/category/save', body),

  // `id` is that of the followed record, here and in `delete`, whereas `save` takes the
  // `categoryId` of the categories on offer.
  update: (body: { id: number; typeIdList: number[]; minPrice: number; maxPrice: number }) =>
    HttpHelper.post('/api/category/update', body),

  delete: (body: { id: number }) => HttpHelper.post('/api/category/delete', body),
};
