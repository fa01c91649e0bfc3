import { ProductApi } from '@/products/ProductApi';
import type { GoodsInfo } from '@/products/records';
import { HomeApi } from '../HomeApi';

const ALL_TIME = 0;
const TODAY = 1;

/** Two products of the marketplace, and how many came to it lately: "+120". */
export async function previewMarket() {
  const [{ list }, { goodsCount }] = await Promise.all([
    ProductApi.search({ page: 1, limit: 2, sort: 0, sortType: 2 }),
    ProductApi.countNew(),
  ]);
  return { pictures: picturesOf(list), count: goodsCount > 0 ? `+${goodsCount}` : '' };
}

/** Two of the products that the platform recommends. */
export async function previewPicks() {
  const { list1 = [], list2 = [] } = await ProductApi.listPicks();
  return picturesOf([...list1, ...list2].flatMap(({ goods }) => goods ?? []));
}

/** The two best sellers of today. Before there are two, of all time. */
export async function previewBestSellers() {
  const ask = async (type: number) => {
    const { list } = await HomeApi.listRanking({ page: 1, limit: 2, type });
    return picturesOf(list);
  };
  const today = await ask(TODAY);
  return today.length < 2 ? ask(ALL_TIME) : today;
}

/** The pictures of five top creators, others each time where there are enough of them. */
export async function previewCreators() {
  const { list } = await HomeApi.listTopCreators({ page: 1, limit: 20 });
  const mixed = list.length < 20 ? list : [...list].sort(() => Math.random() - 0.5);
  return mixed.slice(0, 5).map(({ userHead }) => userHead ?? '');
}

const picturesOf = (products: Pick<GoodsInfo, 'productImage'>[]) =>
  products.slice(0, 2).map(({ productImage }) => productImage);
