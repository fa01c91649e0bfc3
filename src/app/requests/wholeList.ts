import { EMPTY_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import type { PageQuery, PageResult } from './Pager';

/** More than any list has that is asked for so. */
const ALL = { page: 1, limit: 1000 };

/**
 * All rows of a list. It fails where the server gives only some of them: who finds something missing there must have seen
 * the others.
 */
export async function wholeList<Item>(request: (query: PageQuery) => Promise<PageResult<Item>>) {
  const { list, totalPage = 1, totalCount = 0 } = await request(ALL);
  if (!Array.isArray(list) || totalPage > 1 || list.length < totalCount)
    throw new RequestFailure(EMPTY_ANSWER, 'Some rows are missing');
  return list;
}
