/*
 * Checks that `CountedTabs` keeps the right count when answers arrive in the reverse order of
 * their requests.
 */
import { CountedTabs } from './CountedTabs';
import type { CountedPage } from './Pager';

type Answer = CountedPage<string>;

test.each([
  ['the newest request', 9, 'All (9)'],
  ['the newest one that is answered', undefined, 'All (10)'],
])('each count is that of its own tab, by %s', async (_, newest, all) => {
  const ends: ((count?: number) => void)[] = [];
  const tabs = new CountedTabs(
    () =>
      new Promise<Answer>((resolve, reject) =>
        ends.push((totalCount) =>
          totalCount === undefined ? reject(new Error('lost')) : resolve({ list: [], totalPage: 1, totalCount }),
        ),
      ),
  );
  const query = { page: 1, limit: 20 };
  const loads = [tabs.load(0, query), tabs.load(0, query)]; // each asks for the other tab's count first
  // Requests 1 and 3 are for tab 1, 2 and 4 for tab 0. Answered backwards, 4 gets `newest`, 3 gets
  // 0, 2 gets 10 and 1 gets 2. The 10 counts only if request 4 failed; the 2 is always too old.
  const newestFirst = [newest, 0, 10, 2];
  for (const end of ends.reverse()) end(newestFirst.shift());
  await Promise.allSettled(loads);
  expect(tabs.withCounts(['All', 'Tollan Pro'])).toEqual([all, 'Tollan Pro']);
  expect(tabs.withCounts(['All', 'Tollan Pro'], 0)).toEqual([all, 'Tollan Pro (0)']);
});
