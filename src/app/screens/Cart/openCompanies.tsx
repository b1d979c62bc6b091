import type { Thunk } from '@state/core/actions';
import { navigate } from '@state/nav/actions';

/** Lets the customer choose the company that the bill is made out to. */
export const openCompanies = (): Thunk => dispatch => {
  dispatch(navigate({ routeName: 'MyCompanies' }));
};
