import type { Task, TaskTerms, TaskUser } from '../records';

/** The terms that hold for the user: those of the sign-up, else of the offer made to them, else everybody's. */
export const termsOf = (task: Task, taskUser?: TaskUser | null, offer?: TaskTerms | null): TaskTerms =>
  taskUser ?? offer ?? task;
