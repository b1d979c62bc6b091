type Clock = () => Date;

const deviceClock: Clock = () => new Date();

let clock = deviceClock;

/** The present moment. All code asks here, so that one call sets the time of the whole app. */
export const now = () => clock();

/** Without a clock, the device's own counts again. */
export const setClock = (replacement: Clock = deviceClock) => {
  clock = replacement;
};
