import type { GoodsSku } from '@/products/records';
import { detailsOf, variantOf } from './details';
import type { Transaction } from './Entry';
import type { MarketEntry } from './market';
import type { World } from './World';

/** What a buyer has ordered in a creator's showcase. It brings the creator cashback. */
export class Order implements Transaction {
  returnQuantity = 0;
  settledTime?: number;
  isCancelled = false;
  private chosen?: GoodsSku;

  constructor(
    private readonly world: World,
    readonly id: number,
    readonly entry: MarketEntry,
    readonly quantity: number,
    readonly time: number,
    /** How much of the sales is cashback, in percent. */
    readonly ratePct: number,
  ) {}

  /** The order's number in TikTok Shop. */
  get number() {
    return String(576_460_000_000_000 + this.id * 7919);
  }

  /** The ordered variant: any, but always the same. */
  get sku() {
    if (!this.chosen) {
      const { skuList = [] } = detailsOf(this.world, this.entry);
      this.chosen = skuList[this.id % skuList.length];
    }
    return this.chosen;
  }

  get variant() {
    return this.sku ? variantOf(this.sku) : '';
  }

  get price() {
    return Number(this.sku?.price);
  }

  /** Whether the buyer can still return it. */
  get isOpen() {
    return !this.isCancelled && this.settledTime === undefined;
  }

  /** The pieces that the buyer keeps. */
  get pieces() {
    return this.isCancelled ? 0 : this.quantity - this.returnQuantity;
  }

  /** The sales that the cashback is counted on. */
  get base() {
    return this.price * this.pieces;
  }

  get amount() {
    return (this.base * this.ratePct) / 100;
  }

  refund() {
    this.isCancelled = true;
    this.returnQuantity = this.quantity;
  }
}
