import { AppModel } from '@/app/AppModel';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import { StorageUtils } from '@/app/StorageUtils';
import { Mixture } from '@/products/Mixture';
import { ProductApi } from '@/products/ProductApi';
import type { GoodsInfo } from '@/products/records';

const NEWEST = 5;

/** The endless products of the home page. At the start they are those of the last time, until the server answers. */
export class ProductFeed {
  private readonly key = `home_products_${AppModel.country}`;
  private known: GoodsInfo[] = [];
  private mixture = new Mixture();
  /** How often an empty first page may still be asked for again. */
  private triesLeft = 3;

  /** `isReading`: whether the user has begun to look through the products. */
  constructor(private readonly isReading: () => boolean) {}

  recall = async () => {
    const kept = await StorageUtils.get<GoodsInfo[]>(this.key, []);
    this.known = Array.isArray(kept) ? kept : [];
    return this.known;
  };

  load = async ({ page }: PageQuery) => {
    if (page > 1) return this.ask(page);
    const answer = await this.askFirst();
    const { known } = this;
    this.known = [];
    if (!answer?.list) return answer;
    StorageUtils.keepText(this.key, JSON.stringify(answer.list));
    // Nothing changes under the user's finger: the new products come after those.
    return this.isReading() ? { ...answer, list: [...known, ...answer.list] } : answer;
  };

  private async askFirst(): Promise<PageResult<GoodsInfo>> {
    const answer = await this.ask(1);
    return answer?.list?.length === 0 && this.triesLeft-- > 0 ? this.askFirst() : answer;
  }

  private ask = (page: number) =>
    this.mixture.load(page, (randValue) => ProductApi.api_good_list({ page, limit: 20, sort: NEWEST, randValue }));
}
