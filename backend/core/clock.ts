export interface ClockChange {
  /** Null is real time. */
  now?: Date | null;
  speed?: number;
}

/** The time that rules opening hours, expiry dates and orders. Tokens live by the machine's own. */
export class Clock {
  private start = Date.now();
  private shown = this.start;
  private speed = 1;
  /** No other time has been set. */
  isReal = true;

  now() {
    return new Date(this.shown + (Date.now() - this.start) * this.speed);
  }

  /** What is left out goes on as it is. */
  set(change: ClockChange) {
    if (change.now !== undefined) this.isReal = change.now === null;
    const now = change.now === undefined ? this.now() : (change.now ?? new Date());
    this.speed = change.speed ?? (change.now === null ? 1 : this.speed);
    this.shown = now.getTime();
    this.start = Date.now();
  }

  /** What sets another clock to go on from here. */
  setting(): ClockChange {
    const now = this.now();
    const isRight = this.speed === 1 && Math.abs(now.getTime() - Date.now()) < 1000;
    return { now: isRight ? null : now, speed: this.speed };
  }

  state() {
    return { now: this.now().toISOString(), speed: this.speed };
  }
}
