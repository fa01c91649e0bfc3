const TRIES = 5;

/**
 * Asks a server that needs time until its answer is final, five times at most. Once the poll is ended nothing more is
 * sent, and no answer arrives.
 */
export class Poll<Answer> {
  private tries = 0;
  private ended = false;
  private timer?: ReturnType<typeof setTimeout>;

  /** `pause` is the time from an answer to the next request, in milliseconds. */
  constructor(
    private readonly request: () => Promise<Answer>,
    private readonly isFinal: (answer: Answer) => boolean,
    private readonly pause: number,
  ) {}

  end() {
    this.ended = true;
    clearTimeout(this.timer);
  }

  /** Fails as a request does. An answer that isn't final is the last one: the server still doesn't know. */
  async ask(): Promise<Answer> {
    const answer = await this.unlessEnded(this.request());
    if (this.isFinal(answer) || !(await this.hasAnotherTry())) return answer;
    return this.ask();
  }

  /** Goes on after so many milliseconds, unless the poll is ended. */
  wait(time: number) {
    return new Promise<void>((resolve) => {
      this.timer = setTimeout(resolve, time);
    });
  }

  protected async hasAnotherTry() {
    if (++this.tries === TRIES) return false;
    await this.wait(this.pause);
    return true;
  }

  protected unlessEnded<Result>(request: Promise<Result>) {
    return new Promise<Result>((resolve, reject) => {
      request.then(
        (result) => this.ended || resolve(result),
        (failure) => this.ended || reject(failure),
      );
    });
  }
}
