import type { Task, TaskTerms, TaskUser } from './records';

type Terms = TaskTerms | null | undefined;

/** The terms that hold for the user: those of the sign-up, else of the offer made to them, else everybody's. */
export const termsOf = (task: Task, taskUser?: TaskUser | null, offer?: Terms): TaskTerms =>
  withWorkCount(taskUser ?? offer ?? task, offer, task);

/** Terms that don't say for how many videos they are, with the first number that others say. Amounts never mix. */
export const withWorkCount = <Own extends TaskTerms>(terms: Own, ...others: Terms[]): Own => ({
  ...terms,
  workCount: [terms, ...others].find((one) => one?.workCount !== undefined)?.workCount,
});
