/** The time that rules opening hours, expiry dates and orders. Tokens live by the machine's own. */
export class Clock {
  private start = Date.now();
  private shown = this.start;
  private speed = 1;

  now() {
    return new Date(this.shown + (Date.now() - this.start) * this.speed);
  }

  /** `now` null is real time; what is left out goes on as it is. */
  set(change: { now?: Date | null; speed?: number }) {
    const now = change.now === undefined ? this.now() : (change.now ?? new Date());
    this.speed = change.speed ?? (change.now === null ? 1 : this.speed);
    this.shown = now.getTime();
    this.start = Date.now();
  }

  state() {
    return { now: this.now().toISOString(), speed: this.speed };
  }
}
