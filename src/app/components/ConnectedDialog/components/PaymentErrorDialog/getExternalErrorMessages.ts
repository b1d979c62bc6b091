import { pictures } from '@assets';
import { strings } from './strings';

const cardError = {
  title: strings.CARD_ERROR_TITLE(),
  description: strings.CARD_ERROR_SUBTITLE(),
  icon: pictures['ic_cc-error'],
};

const paymentError = {
  title: strings.PAYMENT_ERROR_TITLE(),
  description: strings.PAYMENT_ERROR_SUBTITLE(),
  icon: pictures['ic_cc-error'],
};

const notAuthorized = {
  title: strings.NOT_AUTHORIZED_ERROR_TITLE(),
  description: strings.NOT_AUTHORIZED_ERROR_SUBTITLE(),
  icon: pictures['ic_cc-unauthorized'],
};

const generic = {
  title: strings.TITLE(),
  description: strings.DESCRIPTION(),
  icon: pictures['ic_cc-unauthorized'],
};

/** The messages by the gateways' codes, one of which is misspelt by the gateway. */
const messages = new Map([
  ['authorization_declined', cardError],
  ['card_expired', paymentError],
  ['insufficient_funds', { ...paymentError, icon: pictures['ic_cc-cancelled'] }],
  ['retain_card', paymentError],
  ['invalid_card_number', paymentError],
  ['retricted_card', paymentError],
  ['authentication_failed', notAuthorized],
]);

/** Returns the message that tells the customer why the payment was refused. */
export const getExternalErrorMessages = (code?: string | null) => messages.get(code ?? '') ?? generic;
