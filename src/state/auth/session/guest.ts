import { authService } from '@services/auth';
import { denormalizeGuestUser, denormalizeUpdateUser, type GuestValues } from '@services/auth/normalisers';
import { setEmailHeader } from '@services/http/clients';
import type { Success } from '@services/http/response';
import type { Address } from '@services/models/address';
import type { User } from '@services/models/user';
import { keysToCamelCase } from '@utils/keyCase';
import { saveCart } from '../../cart/pricing';
import type { Thunk } from '../../core/actions';
import { keepChoice } from '../../delivery/commit';
import { dialogActions } from '../../dialog/actions';
import { tellFailure } from '../../dialog/failures';
import { back } from '../../nav/actions';
import { leavingOfScreen } from '../../nav/closing';
import { confirmOrder } from '../../order/confirmOrder';
import { paymentActions } from '../../payment/actions';
import { pushNotificationActions } from '../../pushNotifications/actions';
import { updateAdvertisingId } from '../../pushNotifications/advertisingId';
import { authFetches } from '../slice';
import { accountDialogs } from './dialogs';
import { redirectToCart } from './firstScreens';

interface GuestInfo extends GuestValues {
  name: string;
  email: string;
  phone: string;
  /** The company that gets the bill; it belongs to the order alone. */
  companyId?: number;
}

interface GuestOrder {
  guestInfo: GuestInfo;
  address: Partial<Address>;
}

/** How the order goes on, once the backend knows the guest who gives it. */
interface Continuation {
  /** The guest has closed the form, and with it given up the order. */
  isAbandoned: () => boolean;
  goOn: () => void;
}

const tokenIn = ({ headers }: Success) => headers?.['x-guest-token'];

/** What the device keeps for a customer, now that there is one. */
const settleGuest =
  (token: string, email: string): Thunk =>
  (dispatch, getState) => {
    authService.setGuestToken(token);
    setEmailHeader(email);
    dispatch(updateAdvertisingId());
    dispatch(pushNotificationActions.refreshToken());
    dispatch(paymentActions.savePaymentMethod(getState().payment.paymentMethod));
    dispatch(keepChoice());
  };

/** An answer without a token means that the e-mail is a registered customer's; whoever ordered before stays. */
const createGuest = ({ guestInfo, address }: GuestOrder, { isAbandoned, goOn }: Continuation) => {
  const { companyId: _, ...guest } = guestInfo;
  return authFetches.CREATE_GUEST_USER({
    service: authService.createGuestUser,
    payload: denormalizeGuestUser(guest, address),
    isAbandoned,
    successSelector: (response, { auth }) =>
      tokenIn(response) ? ({ ...keysToCamelCase(response.data), ...guest } as User) : auth.currentUser,
    injections: {
      // At once: the order prices the cart for them, before that is done without it.
      withPostSuccess: (dispatch, response) => {
        const token = tokenIn(response);
        if (token) {
          dispatch(settleGuest(token, guestInfo.email));
          goOn();
        } else dispatch(dialogActions.showDialog(accountDialogs.guestLoginDialog(redirectToCart)));
      },
    },
  });
};

/** A guest corrects name or phone. */
const updateGuest = ({ guestInfo }: GuestOrder, user: User, { isAbandoned, goOn }: Continuation) => {
  const { name, phone, acceptPoll, newsletterSubscription } = guestInfo;
  return authFetches.UPDATE_GUEST_USER({
    service: authService.updateUserData,
    payload: denormalizeUpdateUser({ name, phone, acceptPoll, newsletterSubscription }),
    isAbandoned,
    successSelector: () => ({ ...user, name, phone, acceptPoll, subscription: newsletterSubscription }),
    injections: { withPostSuccess: goOn },
  });
};

export const guests = {
  /** Makes the backend know who orders without an account, and goes on with the order. */
  confirmDataGuestUser:
    (order: GuestOrder): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { guestInfo } = order;
      const user = getState().auth.currentUser;
      const isAbandoned = dispatch(leavingOfScreen());
      // The order is the checkout's, to which the form gives way.
      const goOn = () => {
        if (!isAbandoned()) dispatch(back());
        dispatch(confirmOrder({ ...guestInfo, guestUser: guestInfo }));
      };
      dispatch(saveCart());
      dispatch(
        authFetches.SUBSCRIBE_TO_NEWSLETTER({
          service: authService.subscribeToNewsletter,
          payload: guestInfo,
          successSelector: () => guestInfo.newsletterSubscription ?? null,
        }),
      );
      if (user?.email.toLowerCase() !== guestInfo.email.toLowerCase()) {
        dispatch(tellFailure(await dispatch(createGuest(order, { isAbandoned, goOn }))));
      } else if (user.name !== guestInfo.name || user.phone !== guestInfo.phone) {
        dispatch(tellFailure(await dispatch(updateGuest(order, user, { isAbandoned, goOn }))));
      } else goOn();
    },
};
