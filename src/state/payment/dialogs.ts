import { strings } from '@translations/home';
import { appStore } from '../appStore';
import { simple } from '../dialog/entries/simple';
import type { DialogDescriptor } from '../dialog/types';
import { back } from '../nav/actions';
import { paymentActions } from './actions';
import { cardSecrets } from './cardSecrets';

interface CardDetailsOptions {
  /** Runs once the card's data have been kept for the payment. */
  onAcceptDialog: () => unknown;
}

const answerTokenizeCard = (save: boolean) => () => {
  appStore.dispatch(paymentActions.tokenizeCard(save));
  appStore.dispatch(back());
};

export const cardDialogs = {
  /** Asks a guest for the data of the card that pays for the order. */
  requestGuestCardDetails: ({ onAcceptDialog }: CardDetailsOptions): DialogDescriptor => ({
    dialogType: 'addCreditCardInfo',
    dialogContent: {
      onAcceptDialog: details => {
        cardSecrets.keep(details);
        return onAcceptDialog();
      },
    },
  }),

  /** Asks whether to save the card that will pay next, and closes the screen. */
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
};
