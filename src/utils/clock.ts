type Clock = () => Date;

const deviceClock: Clock = () => new Date();

let clock = deviceClock;

/**
 * Returns the current time, for whatever depends on the day or the hour. Tests can set it. How long something has taken
 * is measured with `Date.now()` instead.
 */
export const now = () => clock();

/** Replaces the clock. Without an argument, the device's clock is used again. */
export const setClock = (replacement: Clock = deviceClock) => {
  clock = replacement;
};
