import { AppModel } from '@/app/AppModel';
import { ofUser } from '@/app/session/ofUser';
import type { GoodsInfo } from './records';

const products = ofUser(() => new Map<string, GoodsInfo>());

/** The countries' products have the same ids. */
const key = (id: number) => AppModel.country + id;

/** What this run has seen of the products that were opened. A product's page begins with it. */
export const knownProducts = {
  find: (id: number) => products().get(key(id)),

  keep: (product: GoodsInfo) => products().set(key(product.id), product),
};
