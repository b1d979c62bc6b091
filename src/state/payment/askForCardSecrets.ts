import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { paymentDialogs } from '../dialog/entries/payments';
import { cardSecrets } from './cardSecrets';
import { cardDialogs } from './dialogs';

/** Asks for what a payment needs of its card: the code of a saved one, or all of a new one. */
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
