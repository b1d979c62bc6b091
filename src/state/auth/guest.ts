/*
 * Makes a guest known to the backend before their order is confirmed. confirmDataGuestUser
 * compares the form with the current user and then creates a guest, updates the present one or
 * goes straight on. Each way ends in the same goOn callback, which confirms the order and closes
 * the screen, unless a request fails or the e-mail turns out to be registered. In that last case a
 * dialog offers to sign in instead.
 */
import { authService } from '@services/auth';
import { denormalizeGuestUser, denormalizeUpdateUser, type GuestValues } from '@services/auth/normalisers';
import { cartService } from '@services/cart';
import { setEmailHeader } from '@services/http/clients';
import type { ApiResponse } from '@services/http/response';
import type { Address } from '@services/models/address';
import type { User } from '@services/models/user';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import { deliveryActions } from '../delivery/actions';
import { dialogActions } from '../dialog/actions';
import { tellFailure } from '../dialog/failures';
import { getDialog } from '../dialog/registry';
import { closingOfScreen } from '../nav/closing';
import { orderActions } from '../order/lateActions';
import { paymentActions } from '../payment/actions';
import { pushNotificationActions } from '../pushNotifications/actions';
import { updateAdvertisingId } from '../pushNotifications/advertisingId';
import { ofCustomer } from './customerFetch';
import type { AuthState } from './reducer';
import { redirectToCart } from './routing';
import { targets } from './targets';
import { authTypes as types } from './types';

const { fetch } = sliceActions<AuthState>();

interface GuestInfo extends GuestValues {
  name: string;
  email: string;
  phone: string;
  /** Of the card that pays; it belongs to the order alone. */
  creditCardCode?: string;
}

interface GuestOrder {
  guestInfo: GuestInfo;
  address: Partial<Address>;
}

/** Goes on with the order, for which this was asked, and closes the screen that asked. */
type GoOn = () => void;

/**
 * The order gets the guest's fields twice, at its top level and as guestUser. Both include the
 * card's code, which createGuest holds back.
 */
const createGuestOrder = (guestInfo: GuestInfo) =>
  orderActions.confirmOrder({ ...guestInfo, guestUser: guestInfo });

/**
 * Undefined when the header is missing. The selector and the hook of createGuest both decide by
 * this, so the state and the next step agree.
 */
const tokenIn = ({ headers }: ApiResponse) => headers?.['x-guest-token'];

/** What the device keeps for a customer, now that there is one. */
const settleGuest =
  (token: string, email: string): Thunk =>
  (dispatch, getState) => {
    // Token and e-mail are handed over before the dispatches below, which may lead to requests in
    // the guest's name.
    authService.setGuestToken(token);
    setEmailHeader(email);
    dispatch(updateAdvertisingId());
    dispatch(pushNotificationActions.refreshToken());
    // These choices were made before the guest existed, so they go through their actions once
    // more. Store and delivery type are left out while none is chosen.
    const { payment, delivery } = getState();
    dispatch(paymentActions.savePaymentMethod(payment.paymentMethod));
    if (delivery.selectedStore) dispatch(deliveryActions.setStore(delivery.selectedStore));
    if (delivery.deliveryType) dispatch(deliveryActions.setDeliveryType(delivery.deliveryType));
  };

/** An answer without a token means that the e-mail is a registered customer's. */
const createGuest = ({ guestInfo, address }: GuestOrder, goOn: GoOn) => {
  // Taken out here, so the code reaches neither the request's payload nor the user kept in the
  // state.
  const { creditCardCode, ...guest } = guestInfo;
  return fetch({
    type: types.CREATE_GUEST_USER,
    target: targets.user,
    service: authService.createGuestUser,
    payload: denormalizeGuestUser(guest, address),
    // What the guest typed wins over the same fields of the answer, as it is spread last. Without
    // a token the user becomes null, so a registered customer's data doesn't pass for the guest's.
    successSelector: (response): User | null =>
      tokenIn(response) ? ({ ...keysToCamelCase(response.data), ...guest } as User) : null,
    injections: {
      withPostSuccess: (dispatch, response) => {
        const token = tokenIn(response);
        if (token) {
          // Must come before goOn, which confirms the order and counts on the guest being settled.
          dispatch(settleGuest(token, guestInfo.email));
          goOn();
        } else dispatch(dialogActions.showDialog(getDialog('guestLoginDialog')(redirectToCart)));
      },
      withPostFailure: tellFailure,
    },
  });
};

/** A guest corrects name or phone. */
const updateGuest = ({ guestInfo }: GuestOrder, user: User, goOn: GoOn) => {
  // The e-mail isn't sent, because this way is taken only when it is the same apart from case.
  const { name, phone, acceptPoll, newsletterSubscription } = guestInfo;
  return fetch({
    type: types.UPDATE_GUEST_USER,
    target: targets.user,
    service: authService.updateUserData,
    payload: denormalizeUpdateUser({ name, phone, acceptPoll, newsletterSubscription }),
    // Builds the user from the record passed in and the typed values, not from the answer, so id
    // and e-mail stay as they were.
    successSelector: () => ({ ...user, name, phone, acceptPoll }),
    injections: { withPostSuccess: goOn, withPostFailure: tellFailure },
  });
};

export const guests = {
  /** Makes the backend know who orders without an account, and goes on with the order. */
  confirmDataGuestUser:
    (order: GuestOrder): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { guestInfo } = order;
      const { auth, cart } = getState();
      const user = auth.currentUser;
      const closeScreen = dispatch(closingOfScreen());
      // Doesn't wait for the order's outcome: the screen closes as soon as the confirmation has
      // been dispatched.
      const goOn = () => {
        dispatch(createGuestOrder(guestInfo));
        closeScreen();
      };
      cartService.setCart(cart);
      // Not awaited, so a slow or failed subscription doesn't hold up the order.
      dispatch(
        fetch({
          type: types.SUBSCRIBE_TO_NEWSLETTER,
          target: targets.newsletterSubscription,
          service: authService.subscribeToNewsletter,
          payload: guestInfo,
        }),
      );
      // With no current user the left side is undefined, which differs from any e-mail, so a guest
      // is created. "Ana" and "ana" count as equal, so a change of case alone makes no second
      // guest.
      if (user?.email.toLowerCase() !== guestInfo.email.toLowerCase()) {
        await dispatch(ofCustomer(createGuest(order, goOn)));
      } else if (user.name !== guestInfo.name || user.phone !== guestInfo.phone) {
        await dispatch(ofCustomer(updateGuest(order, user, goOn)));
      } else goOn();
    },
};
