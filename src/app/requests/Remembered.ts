import { makeAutoObservable, observableRef } from 'mobx';
import { AppModel } from '@/app/AppModel';
import { StorageUtils } from '@/app/StorageUtils';
import { onlyLatest } from './onlyLatest';

/**
 * What a part of a page shows. Until the server answers, it is what the phone has kept of the last answer, so that
 * the page is never blank. Data of another shape need another name: nobody converts the old ones.
 */
export class Remembered<Data extends object> {
  data?: Data = undefined;
  /** Whether nothing is known and no answer is on its way. */
  missing = false;

  private readonly key: string;
  private readonly request: (before?: Data) => Promise<Data>;

  /** The request learns what it is about to replace. */
  constructor(name: string, request: (before?: Data) => Promise<Data>) {
    this.key = `${name}_${AppModel.country}`;
    this.request = onlyLatest(request);
    makeAutoObservable(this, { data: observableRef }, { autoBind: true });
    StorageUtils.get<Data | null>(this.key, null).then(this.recall);
  }

  /** Asks the server. Fails as the request does, and then shows what it showed before. */
  async load() {
    this.missing = false;
    try {
      const data = await this.request(this.data);
      this.receive(data);
      return data;
    } catch (failure) {
      this.fail();
      throw failure;
    }
  }

  private receive(data: Data) {
    this.data = data;
    StorageUtils.keepText(this.key, JSON.stringify(data));
  }

  private fail() {
    this.missing = !this.data;
  }

  /** The server may have been faster. */
  private recall(kept: Data | null) {
    if (kept && typeof kept === 'object') this.data ??= kept;
  }
}
