import type { RouteName } from '@constants/routes';
import type { Thunk } from '../core/actions';
import { navigate, pop } from '../nav/actions';
import type { RootState } from '../rootState';

const BUILDERS: readonly RouteName[] = ['OrderBuilder', 'MakeYourOfferStep'];

/** Returns the builder's visible screen, even if a sheet is above it. The older builder has a screen for each step. */
export const builderOnShow = ({ nav }: RootState) => {
  const screens = nav.routes[0]?.state?.routes ?? [];
  const steps = screens.filter(({ name }) => BUILDERS.includes(name));
  return steps.at(-1) === screens.at(-1) ? steps : [];
};

/** Returns to a step that the customer must choose again, unless they are already at an earlier one. */
export const returnToStep =
  (position: number): Thunk =>
  (dispatch, getState) => {
    const steps = builderOnShow(getState());
    const ahead = steps.length - 1 - position;
    if (steps[0]?.name === 'OrderBuilder') dispatch(navigate({ routeName: 'OrderBuilder' }));
    else if (ahead > 0) dispatch(pop({ n: ahead }));
  };
