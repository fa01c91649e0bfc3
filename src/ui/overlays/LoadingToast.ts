import { makeAutoObservable } from 'mobx';
import { I18n } from '@/app/I18n';

/** A spinner with a word, for as long as the server is at work. Meanwhile the page below can be left, and no more. */
class LoadingToastStore {
  text = '';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  show(text = I18n.t('loading')) {
    this.text = text;
  }

  hide() {
    this.text = '';
  }

  /** Stands until the request is answered or has failed. */
  during<Answer>(request: Promise<Answer>) {
    this.show();
    return request.finally(this.hide);
  }
}

export const LoadingToast = new LoadingToastStore();
