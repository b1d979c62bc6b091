import { strings } from '@translations/home';
import type { DialogDescriptor } from '../types';

interface CvcOptions {
  onAcceptDialog: (code: string) => unknown;
}

interface DeleteCardOptions {
  /** The card's name as in the list of cards. */
  name: string;
  onAcceptDialog: () => unknown;
}

export const paymentDialogs = {
  /** Tells the customer that the payment has failed, with the gateway's reason if there is one. */
  paymentError: (responseError?: string | null): DialogDescriptor => ({
    dialogType: 'paymentError',
    dialogContent: { responseError },
  }),

  /** Asks for the saved card's security code. */
  requestCVC: ({ onAcceptDialog }: CvcOptions): DialogDescriptor => ({
    dialogType: 'requestCVC',
    dialogContent: { handleAccept: onAcceptDialog },
  }),

  deleteCard: ({ name, onAcceptDialog }: DeleteCardOptions): DialogDescriptor => ({
    dialogType: 'deleteCardDialog',
    dialogContent: {
      title: strings.DELETE_CARD_TITLE(),
      message: {
        left: strings.DELETE_CARD_MESSAGE_LEFT(),
        middle: name,
        right: strings.DELETE_CARD_MESSAGE_RIGHT(),
      },
      acceptText: strings.DELETE_CARD_ACCEPT(),
      denyText: strings.DELETE_CARD_CANCEL(),
      onAcceptDialog,
    },
  }),
};
