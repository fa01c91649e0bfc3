import { makeAutoObservable } from 'mobx';

/** The requests that the user waits for, each with what is to be said of it meanwhile. */
export class Waiting<Note> {
  private requests = new Map<Promise<unknown>, Note | undefined>();
  private latest?: Promise<unknown> = undefined;

  constructor() {
    makeAutoObservable(this);
  }

  get isShown() {
    return this.requests.size > 0;
  }

  /** That of the newest request. */
  get note() {
    return [...this.requests.values()].at(-1);
  }

  /** Stands until the request is answered or has failed, as long as nothing else comes into view. */
  during<Answer>(request: Promise<Answer>, note?: Note) {
    this.requests.set(request, note);
    this.latest = request;
    return request.finally(() => this.end(request));
  }

  /** Whether the user has done nothing else since a request, be it answered by now or not. */
  isLatest(request: Promise<unknown>) {
    return this.latest === request;
  }

  private end(request: Promise<unknown>) {
    this.requests.delete(request);
  }

  /** Whatever is still under way shows no longer. */
  hide() {
    this.requests.clear();
    this.latest = undefined;
  }
}
