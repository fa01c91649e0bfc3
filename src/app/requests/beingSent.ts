import { observable, runInAction } from 'mobx';

const count = observable.box(0);
const add = (more: number) => runInAction(() => count.set(count.get() + more));

/** What is on its way to the server and must get there: the application doesn't restart meanwhile. */
export const beingSent = {
  during<Answer>(request: Promise<Answer>) {
    add(1);
    return request.finally(() => add(-1));
  },
  isAnything: () => count.get() > 0,
};
