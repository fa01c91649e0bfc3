import { makeAutoObservable, runInAction } from 'mobx';
import type { PageQuery } from '@/app/requests/Pager';
import type { LowerUserInfo, TeamPage } from '@/team/records';

/** Two tabs of members, all and those with a share, and how many there are in each. */
export class CountedTabs<Query extends PageQuery> {
  private counts: Record<number, number | undefined> = {};
  /** For each tab. The answer to an older request may count members who have left since. */
  private newest: Record<number, Promise<unknown>> = {};

  constructor(private readonly request: (tab: number, query: Query) => Promise<TeamPage<LowerUserInfo>>) {
    makeAutoObservable(this);
  }

  withCounts(titles: string[]) {
    return titles.map((title, tab) => (this.counts[tab] ? `${title} (${this.counts[tab]})` : title));
  }

  /** Counts the other tab's members too: one may just have become a Tollan Pro, or left the team. */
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
