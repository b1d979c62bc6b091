import type { PaymentMethod } from '@services/payments/methods';
import { savedCards } from '../auth/account/savedCards';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { paymentDialogs } from '../dialog/entries/payments';

/** Asks before a saved card is deleted. */
export const askToDeleteCard =
  ({ name, card }: PaymentMethod): Thunk =>
  dispatch => {
    if (!card) return;
    const onAcceptDialog = () => dispatch(savedCards.deleteCard(card));
    dispatch(dialogActions.showDialog(paymentDialogs.deleteCard({ name, onAcceptDialog })));
  };
