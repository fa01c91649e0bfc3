import { RequestFailure } from '@/app/http/RequestFailure';
import { ProductApi } from '../ProductApi';
import type { TiktokUser } from '../records';

/** Whether the user may have a free sample, with the TikTok figures that decided it. */
export type Decision = { eligible: boolean; tiktokUser: TiktokUser };

/** Why there is no decision. After `silent` the user is told nothing. */
export type Obstacle =
  'noTiktokName' | 'noMarketplace' | 'undecided' | 'discontinued' | 'outOfStock' | 'failed' | 'silent';

const TRIES = 5;
const PAUSE = 2000;

const NO_TIKTOK_NAME = 613;
/** The server doesn't know yet whether TikTok's creator marketplace is open to the user. */
const STATUS_UNKNOWN = 814;
const obstacles: Record<number, Obstacle> = { [-1]: 'failed', 810: 'silent', 812: 'discontinued', 813: 'outOfStock' };

/**
 * One attempt to learn whether the user may have a free sample. While the server is still asking TikTok it is asked
 * again, five times in all. Once the attempt is ended nothing more is sent, and no answer arrives.
 */
export class EligibilityRun {
  private tries = 0;
  private ended = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly goodsId: number) {}

  end() {
    this.ended = true;
    clearTimeout(this.timer);
  }

  async decide(statusIsKnown: boolean): Promise<Decision | Obstacle> {
    if (!statusIsKnown) {
      const obstacle = await this.awaitMarketplace();
      if (obstacle) return obstacle;
    }
    const check = ProductApi.api_receive_free_receive_check({ goodsId: this.goodsId });
    const answer = await this.unlessEnded(check.then(eligible, notEligible));
    if (answer !== STATUS_UNKNOWN) return answer;
    return (await this.hasAnotherTry()) ? this.decide(false) : 'undecided';
  }

  /** Gives nothing as soon as the creator marketplace is known to be open. */
  private async awaitMarketplace(): Promise<Obstacle | undefined> {
    const status = ProductApi.api_creator_status();
    const answer = await this.unlessEnded(status.catch((failure: RequestFailure) => failure));
    if (answer instanceof RequestFailure) return answer.code === NO_TIKTOK_NAME ? 'noTiktokName' : 'failed';
    if (answer?.creatorStatus) return undefined;
    if (answer?.updateStatus === 1) return 'noMarketplace';
    return (await this.hasAnotherTry()) ? this.awaitMarketplace() : 'undecided';
  }

  private async hasAnotherTry() {
    if (++this.tries === TRIES) return false;
    await new Promise((resolve) => {
      this.timer = setTimeout(resolve, PAUSE);
    });
    return true;
  }

  private unlessEnded<Answer>(request: Promise<Answer>) {
    return new Promise<Answer>((resolve) => {
      request.then((answer) => this.ended || resolve(answer));
    });
  }
}

const eligible = (answer: { tiktokUser?: TiktokUser } | null): Decision => ({
  eligible: true,
  tiktokUser: answer?.tiktokUser ?? {},
});

function notEligible({ code, data }: RequestFailure) {
  if (code === STATUS_UNKNOWN) return code;
  const { tiktokUser } = (data ?? {}) as { tiktokUser?: TiktokUser };
  return obstacles[code] ?? (tiktokUser ? { eligible: false, tiktokUser } : 'failed');
}
