import { makeAutoObservable, observableRef } from 'mobx';
import { onlyLatest } from '@/app/requests/onlyLatest';
import { ofUser } from '@/app/session/ofUser';
import { CategoryApi } from '../CategoryApi';
import type { MainCategory, SelectedCategory } from '../records';

class CategoryStore {
  /** Both are missing until the server has told them. */
  mainCategory?: MainCategory[] = undefined;
  selectedCategory?: SelectedCategory[] = undefined;
  /** Whether the latest request for those that the user follows has failed. */
  failed = false;

  private askForMain = onlyLatest(() => CategoryApi.listMain());
  private askForSelected = onlyLatest(() => CategoryApi.list({ page: 1, limit: 10 }));

  constructor() {
    makeAutoObservable(this, { mainCategory: observableRef, selectedCategory: observableRef });
  }

  setMainCategory(list: MainCategory[]) {
    this.mainCategory = list;
  }

  setSelectedCategory(list?: SelectedCategory[]) {
    this.selectedCategory = list;
  }

  /** Takes another record in the place of a followed category, or none. */
  replace(id: number, category?: SelectedCategory) {
    this.selectedCategory = this.selectedCategory?.flatMap((known) => (known.id === id ? (category ?? []) : known));
  }

  /** Both say whether there was a usable answer. Without one, all stays as it was. */
  async loadMain() {
    const list = await this.askForMain().catch(() => null);
    if (Array.isArray(list)) this.setMainCategory(list);
    return Array.isArray(list);
  }

  async loadSelected() {
    this.failed = false;
    const answer = await this.askForSelected().catch(() => null);
    if (answer?.list) this.setSelectedCategory(answer.list);
    this.setFailed(!answer?.list);
    return !this.failed;
  }

  private setFailed(failed: boolean) {
    this.failed = failed;
  }

  /** After a lost answer: whether what the user follows by now shows that it was done. */
  async confirm(isDone: (followed: SelectedCategory[]) => boolean) {
    return (await this.loadSelected()) && !!this.selectedCategory && isDone(this.selectedCategory);
  }
}

/** How many categories a user can follow. */
export const MOST_FOLLOWED = 3;

/** The categories that there are, and those that the user follows. */
export const categories = ofUser(() => new CategoryStore());
