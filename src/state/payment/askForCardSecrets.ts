import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { paymentDialogs } from '../dialog/entries/payments';
import { cardSecrets } from './cardSecrets';
import { cardDialogs } from './dialogs';

/** Asks for the card data that a payment needs: a saved card's security code, or all data of a new card. */
export const askForCardSecrets =
  (isSaved: boolean, goOn: () => unknown): Thunk =>
  dispatch => {
    const dialog = isSaved
      ? paymentDialogs.requestCVC({
          onAcceptDialog: creditCardCode => {
            cardSecrets.keep({ creditCardCode });
            return goOn();
          },
        })
      : cardDialogs.requestGuestCardDetails({ onAcceptDialog: goOn });
    dispatch(dialogActions.showDialog(dialog));
  };
