import { AppModel } from '@/app/AppModel';
import { keptAnswers } from '@/app/requests/keptAnswers';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import { Mixture } from '@/products/Mixture';
import { ProductApi } from '@/products/ProductApi';
import type { GoodsInfo } from '@/products/records';

const NEWEST = 5;

/** The endless products of the home page. At the start they are those of the last time, until the server answers. */
export class ProductFeed {
  private readonly name = `all_home_products_${AppModel.country}`;
  private known: GoodsInfo[] = [];
  private mixture = new Mixture();
  /** How often an empty first page may still be asked for again. */
  private triesLeft = 3;

  /** `isReading`: whether the user has begun to look through the products. */
  constructor(private readonly isReading: () => boolean) {}

  recall = async () => {
    const kept = await keptAnswers.read<GoodsInfo[]>(this.name);
    this.known = Array.isArray(kept) ? kept : [];
    return this.known;
  };

  /** The products of last time that the user is looking at when the server answers stay above the new ones. */
  load = async ({ page }: PageQuery) => {
    if (page > 1) return this.ask(page);
    const answer = await this.askFirst();
    if (!answer.list) return answer;
    keptAnswers.write(this.name, answer.list);
    const seen = this.isReading() ? this.known : [];
    this.known = [];
    const others = answer.list.filter(({ id }) => seen.every((product) => product.id !== id));
    return { ...answer, list: [...seen, ...others] };
  };

  private async askFirst(): Promise<PageResult<GoodsInfo>> {
    const answer = await this.ask(1);
    return answer?.list?.length === 0 && this.triesLeft-- > 0 ? this.askFirst() : answer;
  }

  private ask = (page: number) =>
    this.mixture.load(page, (randValue) => ProductApi.list({ page, limit: 20, sort: NEWEST, randValue }));
}
