import { CountedTabs } from './CountedTabs';
import type { CountedPage } from './Pager';

type Answer = CountedPage<string>;

test('each count is that of its own tab, by the newest request', async () => {
  const answers: ((count: number) => void)[] = [];
  const tabs = new CountedTabs(
    () =>
      new Promise<Answer>((resolve) => answers.push((totalCount) => resolve({ list: [], totalPage: 1, totalCount }))),
  );
  const query = { page: 1, limit: 20 };
  const loads = [tabs.load(0, query), tabs.load(0, query)]; // each asks for the other tab's count first
  const newestFirst = [9, 0, 10, 2];
  for (const answer of answers.reverse()) answer(newestFirst.shift() ?? 0);
  await Promise.all(loads);
  expect(tabs.withCounts(['All', 'Tollan Pro'])).toEqual(['All (9)', 'Tollan Pro']);
  expect(tabs.withCounts(['All', 'Tollan Pro'], 0)).toEqual(['All (9)', 'Tollan Pro (0)']);
});
