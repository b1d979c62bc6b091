export interface ClockChange {
  /** The time to set; null for real time. */
  now?: Date | null;
  speed?: number;
}

/** The clock for opening hours, expiry dates and orders. Tokens use the machine's own. */
export class Clock {
  private start = Date.now();
  private shown = this.start;
  private speed = 1;
  /** Whether the clock shows the real time. */
  isReal = true;

  now() {
    return new Date(this.shown + (Date.now() - this.start) * this.speed);
  }

  /** Changes the clock. Absent fields keep their values. */
  set(change: ClockChange) {
    if (change.now !== undefined) this.isReal = change.now === null;
    const now = change.now === undefined ? this.now() : (change.now ?? new Date());
    this.speed = change.speed ?? (change.now === null ? 1 : this.speed);
    this.shown = now.getTime();
    this.start = Date.now();
  }

  /** Returns the change that sets another clock to the same time. */
  setting(): ClockChange {
    const now = this.now();
    const isRight = this.speed === 1 && Math.abs(now.getTime() - Date.now()) < 1000;
    return { now: isRight ? null : now, speed: this.speed };
  }

  state() {
    return { now: this.now().toISOString(), speed: this.speed };
  }
}
