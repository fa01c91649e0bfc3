import { makeAutoObservable } from 'mobx';
import { UserModel } from '@/app/session/UserModel';

/** What is being written below posts. It waits where it was begun, until its author has published it. */
class Drafts {
  private readonly drafts = new Map<string, { text: string; author?: number }>();

  constructor() {
    makeAutoObservable(this);
  }

  /** A guest's text waits for whoever signs in. */
  read(place: string) {
    const { text = '', author } = this.drafts.get(place) ?? {};
    return !author || author === UserModel.userInfo.userId ? text : '';
  }

  write(place: string, text: string) {
    this.drafts.set(place, { text, author: UserModel.userInfo.userId });
  }

  /** Published once, a text waits nowhere else. */
  forget(text: string) {
    for (const [place, draft] of this.drafts) if (draft.text === text) this.drafts.delete(place);
  }
}

/** By the post or comment that they are for. */
export const drafts = new Drafts();
