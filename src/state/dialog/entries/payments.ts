import { strings } from '@translations/home';
import type { DialogDescriptor } from '../types';

interface CvcOptions {
  onAcceptDialog: (code: string) => unknown;
}

interface DeleteCardOptions {
  /** As the list of cards shows it. */
  name: string;
  onAcceptDialog: () => unknown;
}

export const paymentDialogs = {
  /** Takes the reason that the payment's gateway has given. */
  paymentError: (responseError?: string | null): DialogDescriptor => ({
    dialogType: 'paymentError',
    dialogContent: { responseError },
  }),

  /** Asks for the security code of the saved card that pays. */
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
