import { ProductApi } from '../ProductApi';
import type { CreatorStatus } from '../records';

const TRIES = 5;
const PAUSE = 2000;

/**
 * Asks whether TikTok's creator marketplace is open to the user. While the server is still asking TikTok it is asked
 * again, five times in all. Once the poll is ended nothing more is sent, and no answer arrives.
 */
export class CreatorStatusPoll {
  private tries = 0;
  private ended = false;
  private timer?: ReturnType<typeof setTimeout>;

  end() {
    this.ended = true;
    clearTimeout(this.timer);
  }

  /** Fails as a request does. An answer that isn't final is the last one: the server still doesn't know. */
  async ask(): Promise<CreatorStatus> {
    const status = (await this.unlessEnded(ProductApi.api_creator_status())) ?? {};
    if (status.creatorStatus || isFinal(status) || !(await this.hasAnotherTry())) return status;
    return this.ask();
  }

  protected async hasAnotherTry() {
    if (++this.tries === TRIES) return false;
    await new Promise((resolve) => {
      this.timer = setTimeout(resolve, PAUSE);
    });
    return true;
  }

  protected unlessEnded<Answer>(request: Promise<Answer>) {
    return new Promise<Answer>((resolve, reject) => {
      request.then(
        (answer) => this.ended || resolve(answer),
        (failure) => this.ended || reject(failure),
      );
    });
  }
}

/** Whether the server won't learn more for now. */
export const isFinal = ({ updateStatus }: CreatorStatus) => updateStatus === 1;
