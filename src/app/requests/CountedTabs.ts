import { makeAutoObservable, runInAction } from 'mobx';
import type { CountedPage, PageQuery } from './Pager';

/** Two tabs over one list, and how many rows there are in each. */
export class CountedTabs<Query extends PageQuery, Item> {
  readonly counts: Record<number, number | undefined> = {};
  /** For each tab. The answer to an older request may count members who have left since. */
  private newest: Record<number, Promise<unknown>> = {};

  constructor(private readonly request: (tab: number, query: Query) => Promise<CountedPage<Item>>) {
    makeAutoObservable(this);
  }

  /** A count below `least` isn't worth a word, nor is one that nobody knows. */
  withCounts(titles: string[], least = 1) {
    return titles.map((title, tab) => {
      const count = this.counts[tab] ?? -1;
      return count >= least ? `${title} (${count})` : title;
    });
  }

  /** Counts the other tab's rows too: one may have moved there meanwhile. */
  load(tab: number, query: Query) {
    if (query.page === 1) this.ask(1 - tab, { ...query, limit: 1 }).catch(() => {});
    return this.ask(tab, query);
  }

  /** A count belongs to the tab that was asked for, whichever is open by now. */
  private async ask(tab: number, query: Query) {
    const request = this.request(tab, query);
    this.newest[tab] = request;
    const answer = await request;
    runInAction(() => {
      if (this.newest[tab] === request) this.counts[tab] = answer?.totalCount;
    });
    return answer;
  }
}
