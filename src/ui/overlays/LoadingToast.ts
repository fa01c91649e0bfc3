import { makeAutoObservable } from 'mobx';

/** A spinner with a word, for as long as the server is at work. Meanwhile the page below can be left, and no more. */
class LoadingToastStore {
  isShown = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  show() {
    this.isShown = true;
  }

  hide() {
    this.isShown = false;
  }

  /** Stands until the request is answered or has failed. */
  during<Answer>(request: Promise<Answer>) {
    this.show();
    return request.finally(this.hide);
  }
}

export const LoadingToast = new LoadingToastStore();
