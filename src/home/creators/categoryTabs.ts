import { categories } from '@/aitools/categories/categories';
import { UserModel } from '@/app/session/UserModel';

type Category = { categoryId: number; categoryName: string };

/** The categories that creators are ranked in: those that the user follows come first. */
export async function loadCategoryTabs() {
  const { isLogin } = UserModel;
  const store = categories();
  await Promise.all([store.loadMain(), isLogin && store.loadSelected()]);
  return followedFirst(store.selectedCategory ?? [], store.mainCategory ?? []);
}

export function followedFirst(followed: Category[], all: Category[]) {
  const others = all.filter(({ categoryId }) => !followed.some((category) => category.categoryId === categoryId));
  return [...followed, ...others];
}
