import { makeAutoObservable, runInAction } from 'mobx';
import type { CountedPage, PageQuery } from './Pager';

/** Two tabs over one list, and how many rows there are in each. */
export class CountedTabs<Query extends PageQuery, Item> {
  readonly counts: Record<number, number | undefined> = {};
  private asked = 0;
  /** For each tab the request that its count comes from. An older one may count members who have left since. */
  private known: Record<number, number> = {};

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
    const request = ++this.asked;
    const answer = await this.request(tab, query);
    runInAction(() => {
      if (request < (this.known[tab] ?? 0)) return;
      this.known[tab] = request;
      this.counts[tab] = answer?.totalCount;
    });
    return answer;
  }
}
