/*
 * Checks which record's terms win, and that the amount still to pay comes from that one record
 * alone, while the number of videos may come from a later one.
 */
import { finalPayment } from './finalPayment';
import type { Task, TaskTerms, TaskUser } from './records';
import { termsOf } from './termsOf';

const task = { award: 900, prepaidAward: 300, workCount: 5 } as Task;
const offer = { award: 1200, prepaidAward: 400, workCount: 4 };

// In the last row the offer's award of 1200 isn't set against the deposit of 180.
test.each<[string, Partial<TaskUser> | undefined, Partial<TaskTerms> | undefined, number, string]>([
  ['a campaign', undefined, undefined, 5, 'Rp600'],
  ['an offer', undefined, offer, 4, 'Rp800'],
  ['a sign-up', { award: 1000, prepaidAward: 100, workCount: 3 }, offer, 3, 'Rp900'],
  ['a sign-up without a number of videos', { award: 1000 }, offer, 4, 'Rp1.000'],
  ['a sign-up with little else than its deposit', { prepaidAward: 180 }, { award: 1200 }, 5, '-'],
])('the terms of %s', (_, taskUser, offer, workCount, rest) => {
  const terms = termsOf(task, taskUser as TaskUser, offer as TaskTerms);
  expect([terms.workCount, finalPayment(terms)]).toEqual([workCount, rest]);
});
