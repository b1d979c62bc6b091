/** In milliseconds. No window takes longer to come. */
const LONGEST_COMING = 1000;

/** Nor to go. One that has been taken away doesn't tell when it has gone. */
const LONGEST_GOING = 600;

/**
 * What windows open from: the screens, or another window. An iPhone ignores a window that is to open beside another
 * one, or to come or go while one still moves, and nobody is told. So they take turns here.
 */
export class Presenter {
  /** The window that is open, or about to be. Each is known as the presenter that it is for others. */
  private open?: Presenter;
  private move?: ReturnType<typeof setTimeout>;
  private readonly wanted = new Set<Presenter>();
  private readonly listeners = new Set<() => void>();
  private readonly below?: Presenter;

  constructor(below?: Presenter) {
    this.below = below;
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly getOpen = () => this.open;

  readonly isFree = () => !this.open && !this.move;

  /** Opens a window as soon as it is its turn. What comes back closes it. */
  readonly show = (window: Presenter) => {
    this.wanted.add(window);
    this.goOn();
    return () => {
      this.wanted.delete(window);
      this.goOn();
    };
  };

  /** To be called when a window has come or gone. */
  readonly rest = () => {
    clearTimeout(this.move);
    this.move = undefined;
    this.goOn();
    this.tell();
    this.below?.goOn();
  };

  private goOn() {
    const [next] = this.wanted;
    if (this.move || this.open === next) return;
    // Asked to close a window that another one has opened from, an iPhone closes only the other one.
    if (this.open?.isFree() === false) this.open.closeAll();
    else this.turnTo(this.open ? undefined : next);
  }

  private closeAll() {
    this.wanted.clear();
    this.goOn();
  }

  private turnTo(window?: Presenter) {
    this.open = window;
    // A window that hasn't come by then was refused, because of one of the system's own: it goes, and gets another turn.
    this.move = window
      ? setTimeout(() => this.turnTo(), LONGEST_COMING)
      : setTimeout(this.rest, LONGEST_GOING);
    this.tell();
  }

  private tell() {
    for (const listener of this.listeners) listener();
  }
}
