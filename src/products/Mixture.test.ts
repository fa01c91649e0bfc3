/*
 * Follows the number that `Mixture` hands to each request while several refreshes overlap.
 */
import type { PageResult } from '@/app/requests/Pager';
import { Mixture } from './Mixture';

const FIRST = 0;

test('a list goes on in the mixture of its newest first page, once that has come', async () => {
  const mixture = new Mixture(FIRST);
  const asked: number[] = [];
  const answers: (() => void)[] = [];
  const load = (page: number) =>
    mixture.load(page, (randValue) => {
      asked.push(randValue);
      return new Promise<PageResult<never>>((resolve) => answers.push(() => resolve({ list: [], totalPage: 9 })));
    });
  const loads = [load(1)];
  answers[0]?.();
  await loads[0];

  // The refreshes draw 40 and 70, while page 2 still goes by 0, as neither has been answered.
  // Answering in reverse lets 40 arrive after 70, yet the next page 2 asks with 70.
  jest.spyOn(Math, 'random').mockReturnValueOnce(0.4).mockReturnValueOnce(0.7);
  loads.push(load(1), load(1), load(2));
  for (const answer of answers.reverse()) answer();
  await Promise.all(loads);
  load(2);
  expect(asked).toEqual([FIRST, 40, 70, FIRST, 70]);
});
