type Clock = () => Date;

const deviceClock: Clock = () => new Date();

let clock = deviceClock;

/** Returns the current time. All code asks here, so that tests can set the time of the whole app. */
export const now = () => clock();

/** Replaces the clock. Without an argument, the device's clock is used again. */
export const setClock = (replacement: Clock = deviceClock) => {
  clock = replacement;
};
