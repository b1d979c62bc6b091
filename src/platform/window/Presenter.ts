/** The longest time that a window takes to open, in milliseconds. */
const LONGEST_COMING = 1000;

/**
 * The longest time that a window takes to close, in milliseconds. A window that was unmounted doesn't report its end.
 */
const LONGEST_GOING = 600;

/**
 * The place from which windows open: the screens, or another window. An iPhone silently ignores a window if another one
 * is open beside it or still moves, so windows take turns here.
 */
export class Presenter {
  /** The window that is open or about to open. It can be the presenter of further windows. */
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

  /** Opens a window as soon as it can. Returns the function that closes it. */
  readonly show = (window: Presenter) => {
    this.wanted.add(window);
    this.goOn();
    return () => {
      this.wanted.delete(window);
      this.goOn();
    };
  };

  /** Must be called when a window has finished opening or closing. */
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
    // If an iPhone is asked to close a window with another one above it, it closes only the upper one.
    if (this.open?.isFree() === false) this.open.closeAll();
    else this.turnTo(this.open ? undefined : next);
  }

  private closeAll() {
    this.wanted.clear();
    this.goOn();
  }

  private turnTo(window?: Presenter) {
    this.open = window;
    // If the window hasn't opened by then, the phone has refused it because of a system dialog. It is closed, and tries
    // again.
    this.move = window
      ? setTimeout(() => this.turnTo(), LONGEST_COMING)
      : setTimeout(this.rest, LONGEST_GOING);
    this.tell();
  }

  private tell() {
    for (const listener of this.listeners) listener();
  }
}
