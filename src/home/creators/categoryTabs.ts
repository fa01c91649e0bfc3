import { CategoryModel } from '@/aitools/CategoryModel';
import { UserModel } from '@/app/session/UserModel';

type Category = { categoryId: number; categoryName: string };

/** The categories that creators are ranked in: those that the user follows come first. */
export async function loadCategoryTabs() {
  const { isLogin } = UserModel;
  await Promise.all([CategoryModel.loadMain(), isLogin && CategoryModel.loadSelected()]);
  return followedFirst(isLogin ? CategoryModel.selectedCategory : [], CategoryModel.mainCategory);
}

export function followedFirst(followed: Category[], all: Category[]) {
  const others = all.filter(({ categoryId }) => !followed.some((category) => category.categoryId === categoryId));
  return [...followed, ...others];
}
