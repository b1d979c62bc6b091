/*
 * Sets up gallery examples of the dialogs for entering, saving and deleting a card and for
 * payments that fail. Each entry hands opening a function that makes a dialog, and the customer's
 * entry adds a thunk that first needs no backend to put a user into the store. What the callbacks
 * here receive ends in tell, which logs it to the console.
 */
import { accountDialogs } from '@state/auth/session/dialogs';
import { authFetches } from '@state/auth/slice';
import type { Thunk } from '@state/core/actions';
import { paymentDialogs } from '@state/dialog/entries/payments';
import { cardDialogs } from '@state/payment/dialogs';
import { sampleUser } from '../../test/samples';
import { opening } from '../opening';

const tell = (given: unknown) => console.info('The dialog has given', given);

/**
 * Passes a function, so the dialog isn't made while this module loads. Without a code, as for the
 * unknown reason, paymentError receives undefined.
 */
const paymentError = (code?: string) => opening(() => paymentDialogs.paymentError(code));

/**
 * Dispatches the success action of the user fetch directly, so the sample user arrives without a
 * request.
 */
const signIn: Thunk = dispatch => {
  dispatch(authFetches.USER_INFO.success(sampleUser()));
};

export const examples = {
  'Card of a guest': opening(() =>
    cardDialogs.requestGuestCardDetails({ onAcceptDialog: () => tell('a card') }),
  ),
  'Card of a customer': opening(() => accountDialogs.addCreditCardInfo(), signIn),
  'Security code': opening(() => paymentDialogs.requestCVC({ onAcceptDialog: tell })),
  'Delete a card': opening(() =>
    paymentDialogs.deleteCard({ name: '···· 1111', onAcceptDialog: () => tell('consent') }),
  ),
  'Save the card': opening(() => cardDialogs.tokenizeCard()),
  'Payment: declined': paymentError('authorization_declined'),
  'Payment: card expired': paymentError('card_expired'),
  'Payment: no money': paymentError('insufficient_funds'),
  'Payment: not authorised': paymentError('authentication_failed'),
  'Payment: unknown reason': paymentError(),
};
