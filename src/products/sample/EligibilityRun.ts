import type { RequestFailure } from '@/app/http/RequestFailure';
import { ProductApi } from '../ProductApi';
import type { CreatorStatus, TiktokUser } from '../records';
import { CreatorStatusPoll, isFinal } from './CreatorStatusPoll';

/** Whether the user may have a free sample, with the TikTok figures that decided it. */
export type Decision = { eligible: boolean; tiktokUser: TiktokUser };

/** Why there is no decision. After `silent` the user is told nothing. */
export type Obstacle =
  'noTiktokName' | 'noMarketplace' | 'undecided' | 'discontinued' | 'outOfStock' | 'failed' | 'silent';

const NO_TIKTOK_NAME = 613;
/** The server doesn't know yet whether TikTok's creator marketplace is open to the user. */
const STATUS_UNKNOWN = 814;
/** The user's figures don't suffice. TikTok has none of new creators: they count as 0. */
const NOT_ENOUGH = [815, 816, 817];
const obstacles: Record<number, Obstacle> = { [-1]: 'failed', 810: 'silent', 812: 'discontinued', 813: 'outOfStock' };

/** One attempt to learn whether the user may have a free sample. All its polls together have five tries. */
export class EligibilityRun extends CreatorStatusPoll {
  constructor(private readonly goodsId: number) {
    super();
  }

  async decide(statusIsKnown: boolean): Promise<Decision | Obstacle> {
    const obstacle = statusIsKnown ? undefined : await this.ask().then(withoutMarketplace, withoutStatus);
    if (obstacle) return obstacle;
    const check = ProductApi.checkFreeSample({ goodsId: this.goodsId });
    const answer = await this.unlessEnded(check.then(eligible, notEligible));
    if (answer !== STATUS_UNKNOWN) return answer;
    return (await this.hasAnotherTry()) ? this.decide(false) : 'undecided';
  }
}

function withoutMarketplace(status: CreatorStatus): Obstacle | undefined {
  if (status.creatorStatus) return undefined;
  return isFinal(status) ? 'noMarketplace' : 'undecided';
}

const withoutStatus = ({ code }: RequestFailure): Obstacle => (code === NO_TIKTOK_NAME ? 'noTiktokName' : 'failed');

const eligible = (answer: { tiktokUser?: TiktokUser } | null): Decision => ({
  eligible: true,
  tiktokUser: answer?.tiktokUser ?? {},
});

function notEligible({ code, data }: RequestFailure) {
  if (code === STATUS_UNKNOWN) return code;
  const { tiktokUser } = (data ?? {}) as { tiktokUser?: TiktokUser };
  const isJudged = tiktokUser || NOT_ENOUGH.includes(code);
  return obstacles[code] ?? (isJudged ? { eligible: false, tiktokUser: tiktokUser ?? {} } : 'failed');
}
