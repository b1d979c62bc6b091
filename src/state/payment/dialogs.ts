import type { CardDetails } from '@services/models/account';
import { strings } from '@translations/home';
import { appStore } from '../appStore';
import { simple } from '../dialog/entries/simple';
import { registerDialogs } from '../dialog/registry';
import type { DialogDescriptor } from '../dialog/types';
import { back } from '../nav/actions';
import { paymentActions } from './actions';

interface CardDetailsOptions {
  /** Runs once the card is stored for the payment. */
  onAcceptDialog: (details: CardDetails) => unknown;
}

declare module '../dialog/registry' {
  interface Dialogs {
    /** Asks a guest for the card that pays the order. */
    requestGuestCardDetails: (options: CardDetailsOptions) => DialogDescriptor;
    /** Asks whether to save the card of the next payment, and leaves the screen behind. */
    tokenizeCard: () => DialogDescriptor;
  }
}

const answerTokenizeCard = (save: boolean) => () => {
  appStore.dispatch(paymentActions.tokenizeCard(save));
  appStore.dispatch(back());
};

registerDialogs({
  requestGuestCardDetails: ({ onAcceptDialog }) => ({
    dialogType: 'addCreditCardInfo',
    dialogContent: {
      onAcceptDialog: details => {
        appStore.dispatch(paymentActions.guestCardDetails(details));
        return onAcceptDialog(details);
      },
    },
  }),

  tokenizeCard: () =>
    simple({
      title: strings.TOKENIZE_CARD_TITLE(),
      message: strings.TOKENIZE_CARD_MESSAGE(),
      acceptText: strings.TOKENIZE_CARD_ACCEPT(),
      denyText: strings.TOKENIZE_CARD_DENY(),
      secondAction: true,
      onAcceptDialog: answerTokenizeCard(true),
      onRejectDialog: answerTokenizeCard(false),
    }),
});
