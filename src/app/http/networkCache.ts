import { isEmptyStr } from '@/app/tools/texts';
import { cacheFiles } from '@/platform/cacheFiles';
import { RequestFailure } from './RequestFailure';

/** Keeps the data of a good answer, and hands the last of it over with a failure. After the time limit nobody waits for it. */
export async function throughCache<Data>(url: string, request: Promise<Data>) {
  const name = nameOf(url);
  try {
    const data = await request;
    cacheFiles.write(name, JSON.stringify(data)).catch(ignore);
    return data;
  } catch (failure) {
    if (failure instanceof RequestFailure && !failure.timedOut) failure.data = await read(name).catch(ignore);
    throw failure;
  }
}

async function read(name: string) {
  const text = await cacheFiles.read(name);
  return isEmptyStr(text) ? null : JSON.parse(text as string);
}

/** "…/api/goods/hot_list?page=1" is kept as "api-goods-hot_listpage=1.json": a file for each query. */
const nameOf = (url: string) => `api-${url.replace('?', '').split('/').slice(-2).join('-')}.json`;

/** No page fails for want of a cache. */
const ignore = () => null;
