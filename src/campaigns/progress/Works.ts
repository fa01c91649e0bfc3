import { makeAutoObservable, observableRef } from 'mobx';
import { onlyLatest } from '@/app/requests/onlyLatest';
import { CampaignApi } from '../CampaignApi';
import { CheckStatus, type TaskWork } from '../records';

/**
 * The videos or links that the user has handed in for a campaign. The brand may accept or reject them at any time: each
 * sheet loads them when it opens, and all that shows them shows what is known by now.
 */
export class Works {
  list: TaskWork[] = [];
  isKnown = false;
  private readonly ask: () => ReturnType<typeof CampaignApi.listWorks>;

  constructor(taskId: number) {
    this.ask = onlyLatest(() => CampaignApi.listWorks({ taskId }));
    makeAutoObservable(this, { list: observableRef }, { autoBind: true });
  }

  /** Those that the brand hasn't rejected. */
  get notRejected() {
    return this.list.filter(({ status }) => status !== CheckStatus.failed);
  }

  async load() {
    this.take((await this.ask())?.list);
  }

  take(list: TaskWork[] = []) {
    this.list = list;
    this.isKnown = true;
  }

  /** Nothing is known of another user's. */
  forget() {
    this.list = [];
    this.isKnown = false;
  }

  /** The video has this code, until they have loaded again. */
  setCode(id: number, code: string) {
    this.list = this.list.map((work) => (work.id === id ? { ...work, code } : work));
  }
}
