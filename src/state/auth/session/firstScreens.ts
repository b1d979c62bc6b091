import type { User } from '@services/models/user';
import type { Dispatch, Thunk } from '../../core/actions';
import { deliveryActions } from '../../delivery/actions';
import { navigate } from '../../nav/actions';
import { resetToHome, resetToLogin } from '../../nav/resets';
import { getCurrentRouteName } from '../../nav/selectors';

/**
 * Opens the menu, or lets a customer confirm the address first if none was chosen on this device. "Back" leads from
 * there to the sign-in.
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

/**
 * Shows that the backend is closed for maintenance. While the app starts, or if the screen is already open, it does
 * nothing.
 */
export const showMaintenance = (): Thunk => (dispatch, getState) => {
  const { auth, nav } = getState();
  if (auth.initialLoading || getCurrentRouteName(nav) === 'Maintenance') return;
  dispatch(navigate({ routeName: 'Maintenance' }));
};
