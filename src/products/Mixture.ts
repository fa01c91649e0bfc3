import type { PageResult } from '@/app/requests/Pager';

/**
 * Keeps the pages of a list in one mixture. Each refresh mixes anew: as in `Pager`, only the newest one counts, and after a
 * failed one the old list goes on as it began.
 */
export class Mixture {
  private randValue = 0;
  /** The newest request for a first page. */
  private newest?: Promise<unknown>;

  /** `next`: what the first mixture is made by. Later ones are drawn. */
  constructor(private next?: number) {}

  async load<Item>(page: number, ask: (randValue: number) => Promise<PageResult<Item>>) {
    const isFirst = page === 1;
    const randValue = isFirst ? (this.next ?? Math.floor(Math.random() * 100)) : this.randValue;
    const request = ask(randValue);
    if (isFirst) this.newest = request;
    const answer = await request;
    if (request === this.newest) {
      this.randValue = randValue;
      this.next = undefined;
    }
    return { ...answer, totalCount: undefined }; // by which `Pager` may go back, but a first page mixes anew
  }
}
