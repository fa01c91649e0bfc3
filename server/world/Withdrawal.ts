import type { WithdrawInfo } from '@/wallet/records';
import type { Transaction } from './Entry';
import { formatTime } from './time';

/** How far the review and the transfer are. */
const OPEN = 0;
const DONE = 1;
const FAILED = 2;

/** Money on its way to a creator's account. It leaves the balance at once. */
export class Withdrawal implements Transaction {
  private updateTime: number;
  private review = OPEN;
  private transfer = OPEN;
  private reason = '';

  constructor(
    readonly id: number,
    readonly amount: number,
    public time: number,
    private readonly accountNumber: string,
  ) {
    this.updateTime = time;
  }

  get settledTime() {
    return this.time;
  }

  get isUnderWay() {
    return this.review !== FAILED && this.transfer === OPEN;
  }

  /** The review, then the transfer: done, or failed for a reason. */
  moveOn(time: number, reason = '') {
    const outcome = reason ? FAILED : DONE;
    if (this.review === OPEN) this.review = outcome;
    else this.transfer = outcome;
    this.reason = reason;
    this.updateTime = time;
  }

  get info(): WithdrawInfo {
    return {
      value: -this.amount,
      accountNumber: this.accountNumber,
      checkStatus: this.review,
      remark: this.review === FAILED ? this.reason : '',
      withdrawStatus: this.transfer,
      withdrawErrorRemark: this.transfer === FAILED ? this.reason : '',
      createTime: formatTime(this.time),
      updateTime: formatTime(this.updateTime),
    };
  }
}
