import { BUILD_COUNTRY, type Country } from '@constants/countries';
import { isLoggedUserSelector } from '../auth/selectors';
import { accountDialogs } from '../auth/session/dialogs';
import { redirectToPaymentMethods } from '../auth/session/firstScreens';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { back, navigate } from '../nav/actions';
import { paymentActions } from './actions';
import { isPaymentMethodsSelector } from './selectors';

const askToSignIn = (): Thunk =>
  dialogActions.showDialog(accountDialogs.logGuestUserWithCart({ redirect: redirectToPaymentMethods }));

/** Saves a card on the bank's page. If the customer is choosing a payment method, the new card is selected. */
const addByInscription = (): Thunk => (dispatch, getState) => {
  const shouldUpdatePaymentMethod = isPaymentMethodsSelector(getState());
  dispatch(navigate({ routeName: 'CardAddition', params: { shouldUpdatePaymentMethod } }));
};

/** Selects payment with a new card, which is saved when it pays for the first time. */
const addByPaying = (): Thunk => dispatch => {
  dispatch(paymentActions.tokenizeCard(true));
  dispatch(back());
};

const addByForm = (): Thunk => dialogActions.showDialog(accountDialogs.addCreditCardInfo());

/** Selects payment by card for a guest, who types the card's data when confirming the order. */
const payAsGuest =
  (method: string): Thunk =>
  dispatch => {
    dispatch(paymentActions.updatePaymentMethod(method));
    dispatch(back());
  };

const ways: Record<Country, { guest: (method: string) => Thunk; customer: () => Thunk }> = {
  cl: { guest: askToSignIn, customer: addByInscription },
  es: { guest: askToSignIn, customer: addByPaying },
  pt: { guest: askToSignIn, customer: addByPaying },
  pa: { guest: payAsGuest, customer: addByForm },
  cr: { guest: payAsGuest, customer: addByForm },
  gt: { guest: payAsGuest, customer: addByForm },
};

/** Lets the customer pay with a card that isn't saved yet. Each country does this in its own way. */
export const addNewCard =
  (method: string): Thunk =>
  (dispatch, getState) => {
    const { guest, customer } = ways[BUILD_COUNTRY];
    dispatch(isLoggedUserSelector(getState()) ? customer() : guest(method));
  };
