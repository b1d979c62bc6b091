import { authTypes } from '@state/auth/types';
import type { Thunk } from '@state/core/actions';
import { getDialog } from '@state/dialog/registry';
import { opening } from '../opening';

const tell = (given: unknown) => console.info('The dialog has given', given);

const paymentError = (code?: string) => opening(() => getDialog('paymentError')(code));

const signIn: Thunk = dispatch => {
  dispatch({ type: authTypes.LOGIN_SUCCESS, target: 'currentUser', payload: { externalId: '1' } });
};

export const examples = {
  'Card of a guest': opening(() => getDialog('requestGuestCardDetails')({ onAcceptDialog: tell })),
  'Card of a customer': opening(() => getDialog('addCreditCardInfo')(), signIn),
  'Security code': opening(() => getDialog('requestCVC')({ onAcceptDialog: tell })),
  'Delete a card': opening(() =>
    getDialog('deleteCard')({ name: '···· 1111', onAcceptDialog: () => tell('consent') }),
  ),
  'Save the card': opening(() => getDialog('tokenizeCard')()),
  'Payment: declined': paymentError('authorization_declined'),
  'Payment: card expired': paymentError('card_expired'),
  'Payment: no money': paymentError('insufficient_funds'),
  'Payment: not authorised': paymentError('authentication_failed'),
  'Payment: unknown reason': paymentError(),
};
