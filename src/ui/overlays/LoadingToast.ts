import { makeAutoObservable } from 'mobx';

/** A spinner with a word, for as long as the server is at work. Meanwhile the page below can be left, and no more. */
class LoadingToastStore {
  private requests = new Set<Promise<unknown>>();

  constructor() {
    makeAutoObservable(this);
  }

  get isShown() {
    return this.requests.size > 0;
  }

  /** Stands until the request is answered or has failed, as long as the page is open that waits for it. */
  during<Answer>(request: Promise<Answer>) {
    this.requests.add(request);
    return request.finally(() => this.end(request));
  }

  private end(request: Promise<unknown>) {
    this.requests.delete(request);
  }

  /** Whatever is still under way shows no longer. */
  hide() {
    this.requests.clear();
  }
}

export const LoadingToast = new LoadingToastStore();
