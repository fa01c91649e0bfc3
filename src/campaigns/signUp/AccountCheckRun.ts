import type { RequestFailure } from '@/app/http/RequestFailure';
import { CreatorStatusPoll, isFinal } from '@/products/sample/CreatorStatusPoll';
import { CampaignApi } from '../CampaignApi';
import type { AccountCheck, Task } from '../records';
import { figuresOf, lacksOnTiktok } from './figures';

/** What the server thinks of an account. With code 0 it suits the campaign, any other says why it doesn't. */
export type Judgement = AccountCheck & { code: number };

/** TikTok's creator marketplace isn't open to the user. */
export const NO_CREATOR = 650;

/** One attempt to learn whether the user's account suits a campaign. */
export class AccountCheckRun extends CreatorStatusPoll {
  constructor(private readonly task: Task) {
    super();
  }

  /**
   * While the server is still asking TikTok it waits, and then has the account checked once more. Gives nothing when the
   * server doesn't know enough even then.
   */
  async judge(): Promise<Judgement | undefined> {
    const first = await this.check();
    if (!this.needsTiktok(first)) return first;
    const status = await this.ask().catch(() => undefined);
    if (!status) return;
    const { creatorStatus, tiktokUser } = status;
    if (first.code === NO_CREATOR && !creatorStatus)
      return isFinal(status) ? { code: NO_CREATOR, tiktokUser } : undefined;
    if (first.code !== NO_CREATOR && !tiktokUser) return;
    const second = await this.check();
    return this.needsTiktok(second) ? undefined : second;
  }

  private check() {
    const judgement = CampaignApi.checkAccount({ taskId: this.task.id }).then(
      (answer) => ({ ...answer, code: 0 }),
      ({ code, data }: RequestFailure) => ({ ...(data as AccountCheck | undefined), code }),
    );
    return this.unlessEnded<Judgement>(judgement);
  }

  /** Whether it was judged without knowing the account's figures. */
  private needsTiktok({ code, tiktokUser }: Judgement) {
    return code === NO_CREATOR || (!tiktokUser && lacksOnTiktok(code, figuresOf(this.task.accountConditionList)));
  }
}
