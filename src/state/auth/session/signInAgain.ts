import { authService } from '@services/auth';
import type { Thunk } from '../../core/actions';
import { type Destination, navigate } from '../../nav/actions';
import { leavingOfScreen } from '../../nav/closing';
import { focusedPath } from '../../nav/navigators';
import { isOpen } from '../../nav/resets';
import type { GuestRedirect } from '../slice';
import { redirectToCart } from './firstScreens';
import { signOuts } from './signOut';

/** Returns how to come back to the current screen after signing in. A sheet of the checkout leads back to that. */
const returningHere = (): Thunk<GuestRedirect> => (_, getState) => {
  if (isOpen(getState(), 'Cart')) return redirectToCart;
  const { name: routeName, params } = focusedPath(getState().nav).at(-1) ?? {};
  return dispatch => {
    dispatch(navigate({ routeName, params } as Destination));
  };
};

interface Return {
  /** Where to go on afterwards. By default that is the current screen. */
  redirect?: GuestRedirect;
  /** Whether the customer has gone elsewhere, and is left alone. */
  hasLeft?: () => boolean;
}

/**
 * Opens the sign-in if the customer's session has ended. Returns whether it has. Whoever has gone on without signing in
 * is a guest or a visitor by now, and has no session to lose.
 */
export const signInAgain =
  ({ redirect, hasLeft }: Return = {}): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isElsewhere = hasLeft ?? dispatch(leavingOfScreen());
    const session = await authService.getSessionState();
    const isEnded = session === 'ended' && getState().auth.currentUser !== null;
    if (isEnded && !isElsewhere()) dispatch(signOuts.loginFromGuest(redirect ?? dispatch(returningHere())));
    return isEnded;
  };
