/** Keeps the pages of a list in one mixture. Each refresh mixes anew; after a failed one the old list goes on as it began. */
export class Mixture {
  private randValue = 0;

  /** `next`: what the first mixture is made by. Later ones are drawn. */
  constructor(private next?: number) {}

  async load<Answer>(page: number, ask: (randValue: number) => Promise<Answer>) {
    const randValue = page > 1 ? this.randValue : (this.next ?? Math.floor(Math.random() * 100));
    const answer = await ask(randValue);
    this.randValue = randValue;
    this.next = undefined;
    return answer;
  }
}
