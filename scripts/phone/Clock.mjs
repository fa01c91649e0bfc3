/** The date by a phone's own time. */
const dateBy = (clock, start = Date.now()) =>
  class extends Date {
    static now = () => start + clock.now;
    constructor(...parts) {
      super(...(parts.length ? parts : [start + clock.now]));
    }
  };

/** A phone's time, which passes only when the phone says so: nobody waits for a timer. */
export class Clock {
  now = 0;
  _timers = new Map();
  _lastId = 0;

  after = (delay, act, every) => {
    this._timers.set(++this._lastId, { at: this.now + Math.max(0, delay || 0), act, every });
    return this._lastId;
  };

  stop = (id) => void this._timers.delete(id);
  stopAll = () => this._timers.clear();

  /** Runs the timer that is due next, and says whether there was one until then. */
  runNext(end) {
    const [next] = [...this._timers].sort(([, one], [, other]) => one.at - other.at);
    if (!next || next[1].at > end) return false;
    const [id, timer] = next;
    this.now = Math.max(this.now, timer.at);
    if (timer.every) timer.at += timer.every;
    else this.stop(id);
    timer.act();
    return true;
  }

  /** By which a script knows the time. */
  globals = {
    Date: dateBy(this),
    setTimeout: (act, delay, ...values) => this.after(delay, () => act(...values)),
    setInterval: (act, delay, ...values) => this.after(delay, () => act(...values), Math.max(delay, 10)),
    requestAnimationFrame: (act) => this.after(16, () => act(this.now)),
    clearTimeout: this.stop,
    clearInterval: this.stop,
    cancelAnimationFrame: this.stop,
  };
}
