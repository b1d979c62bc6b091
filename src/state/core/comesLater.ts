import type { Thunk } from './actions';

/** The part of a feature that isn't built yet: its callers are ready, and until it is written nothing happens. */
export const comesLater =
  <Arguments extends unknown[]>() =>
  (..._args: Arguments): Thunk<Promise<void>> =>
  async () =>
    undefined;
