import { authService } from '@services/auth';
import { denormalizeGuestUser, denormalizeUpdateUser, type GuestValues } from '@services/auth/normalisers';
import { setEmailHeader } from '@services/http/clients';
import type { Success } from '@services/http/response';
import type { Address } from '@services/models/address';
import type { User } from '@services/models/user';
import { keysToCamelCase } from '@utils/keyCase';
import { saveCart } from '../../cart/pricing';
import { cartSlice } from '../../cart/slice';
import type { ShownOrder } from '../../cart/verifyPrices';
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
  /** The id of the company that this order's bill is made out to. */
  companyId?: number;
}

interface GuestOrder {
  guestInfo: GuestInfo;
  address: Partial<Address>;
  /** What the checkout showed when the guest confirmed the order. */
  seen?: ShownOrder;
}

/** How the order continues once the backend has created the guest. */
interface Continuation {
  /** Whether the guest has closed the form, and so cancelled the order. */
  isAbandoned: () => boolean;
  goOn: () => void;
}

const tokenIn = ({ headers }: Success) => headers?.['x-guest-token'];

/** Stores the guest's choices on the device. */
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

/**
 * Creates a guest. If the answer has no token, the e-mail address belongs to a registered customer, and the current
 * session remains. A new guest has no company yet: if the order's bill needs one, the checkout asks for it.
 */
const createGuest = (
  { guestInfo, address }: GuestOrder,
  former: User | null,
  { isAbandoned, goOn }: Continuation,
) => {
  const { companyId, ...guest } = guestInfo;
  return authFetches.CREATE_GUEST_USER({
    service: authService.createGuestUser,
    payload: denormalizeGuestUser(guest, address),
    isAbandoned,
    successSelector: (response, { auth }) =>
      tokenIn(response) ? ({ ...keysToCamelCase(response.data), ...guest } as User) : auth.currentUser,
    injections: {
      // This must happen in the same step, so that the order prices the cart for the guest.
      withPostSuccess: (dispatch, response) => {
        const token = tokenIn(response);
        if (token) {
          dispatch(settleGuest(token, guestInfo.email));
          const isSomebodyElse = response.data.id !== former?.id;
          if (isSomebodyElse) dispatch(cartSlice.actions.SET_BILL_COMPANY(null));
          if (isSomebodyElse && companyId !== undefined) dispatch(back());
          else goOn();
        } else dispatch(dialogActions.showDialog(accountDialogs.guestLoginDialog(redirectToCart)));
      },
    },
  });
};

/** Changes a guest's name or phone number. */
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
  /** Creates or updates the guest, and continues with the order. */
  confirmDataGuestUser:
    (order: GuestOrder): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { guestInfo } = order;
      const user = getState().auth.currentUser;
      const isAbandoned = dispatch(leavingOfScreen());
      const confirmedAt = Date.now();
      // The checkout places the order, so the form closes first.
      const goOn = () => {
        if (!isAbandoned()) dispatch(back());
        dispatch(confirmOrder({ ...guestInfo, seen: order.seen, guestUser: guestInfo }, confirmedAt));
      };
      dispatch(saveCart());
      dispatch(
        authFetches.SUBSCRIBE_TO_NEWSLETTER({
          service: authService.subscribeToNewsletter,
          payload: guestInfo,
          successSelector: () => guestInfo.newsletterSubscription ?? null,
        }),
      );
      const isSameGuest = user?.email.toLowerCase() === guestInfo.email.toLowerCase();
      if (!isSameGuest || !(await authService.isCreatedGuest())) {
        dispatch(tellFailure(await dispatch(createGuest(order, user, { isAbandoned, goOn }))));
      } else if (user.name !== guestInfo.name || user.phone !== guestInfo.phone) {
        dispatch(tellFailure(await dispatch(updateGuest(order, user, { isAbandoned, goOn }))));
      } else goOn();
    },
};
