import { makeAutoObservable, observableRef } from 'mobx';
import { ofUser } from '@/app/session/ofUser';
import { CategoryApi } from './CategoryApi';
import type { MainCategory, SelectedCategory } from './records';

class CategoryStore {
  mainCategory: MainCategory[] = [];
  selectedCategory: SelectedCategory[] = [];

  constructor() {
    makeAutoObservable(this, { mainCategory: observableRef, selectedCategory: observableRef });
  }

  setMainCategory(list: MainCategory[]) {
    this.mainCategory = list;
  }

  setSelectedCategory(list: SelectedCategory[]) {
    this.selectedCategory = list;
  }

  /** Without a usable answer all stays as it was. */
  async loadMain() {
    const list = await CategoryApi.getCategoryConfig().catch(() => null);
    if (Array.isArray(list)) this.setMainCategory(list);
  }

  async loadSelected() {
    const answer = await CategoryApi.getCategoryList({ page: 1, limit: 10 }).catch(() => null);
    if (answer?.list) this.setSelectedCategory(answer.list);
  }
}

/** The categories that there are, and those that the user follows: three at most. */
export const categories = ofUser(() => new CategoryStore());
