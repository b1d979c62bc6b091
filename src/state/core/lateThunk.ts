import type { Thunk } from './actions';

/**
 * A thunk of a feature that needs its callers' modules itself. The feature hands it in with `provide` when it is
 * loaded; without it, nothing happens.
 */
export const lateThunk = <Arguments extends unknown[]>() => {
  let provided: ((...args: Arguments) => Thunk<unknown>) | undefined;
  const run =
    (...args: Arguments): Thunk<Promise<void>> =>
    async dispatch => {
      if (provided) await dispatch(provided(...args));
    };
  return Object.assign(run, {
    provide: (thunk: (...args: Arguments) => Thunk<unknown>) => {
      provided = thunk;
    },
  });
};
