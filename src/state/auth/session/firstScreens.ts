import type { User } from '@services/models/user';
import type { Dispatch, Thunk } from '../../core/actions';
import { deliveryActions } from '../../delivery/actions';
import { navigate } from '../../nav/actions';
import { resetToHome, resetToLogin } from '../../nav/resets';
import { getCurrentRouteName } from '../../nav/selectors';

/**
 * Opens the menu, or lets a customer who has an address but hasn't chosen one on this device confirm it first.
 * The way back from there leads to the sign-in.
 */
export const redirectWithAddress =
  (user: User | null): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().auth.activeAddress.textAddress || !user?.address) {
      dispatch(resetToHome());
      return;
    }
    const isFound = await dispatch(deliveryActions.getLoginAddress(user.address));
    dispatch(resetToLogin());
    dispatch(navigate({ routeName: 'EnterAddress' }));
    if (!isFound) return;
    dispatch(navigate({ routeName: 'FixLocation' }));
    dispatch(navigate({ routeName: 'PickUpOrDelivery' }));
  };

export const redirectToCart = (dispatch: Dispatch) => {
  dispatch(resetToHome());
  dispatch(navigate({ routeName: 'Cart' }));
};

export const redirectToPaymentMethods = (dispatch: Dispatch) => {
  redirectToCart(dispatch);
  dispatch(navigate({ routeName: 'ModalPaymentMethods' }));
};

/** The backend is closed. While the app starts, and once the screen shows, that is no news. */
export const showMaintenance = (): Thunk => (dispatch, getState) => {
  const { auth, nav } = getState();
  if (auth.initialLoading || getCurrentRouteName(nav) === 'Maintenance') return;
  dispatch(navigate({ routeName: 'Maintenance' }));
};
