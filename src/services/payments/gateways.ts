import { PAYMENT_METHODS, type PaymentMethodKey } from '@constants/payments';
import { getQueryParams } from '@utils/urls';
import type * as wire from '@wire/payments';
import { Platform } from 'react-native';
import { postJob } from '../orders';
import { ingenicoStartPayment } from './ingenico';
import { type PageEnd, readIngenicoReturn, readSodexoReturn, readTokenReturn } from './returns';
import { chargeOf, leadTo, type PageSource, page, pathOf, type StartPayment } from './steps';

const escaped = (text: string) => text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

/** A page that forwards the customer to the gateway by itself. */
const onlinePaymentUrl = (url: string, token: string): PageSource => {
  const { protocol, href } = new URL(url);
  if (!/^https?:$/.test(protocol)) throw new Error('A gateway that is no web page');
  return {
    html: `<!DOCTYPE html><html><body onload="document.forms[0].submit()"><form method="post" action="${escaped(href)}"><input type="hidden" name="token_ws" value="${escaped(token)}"></form></body></html>`,
  };
};

const onlineStartPayment =
  (method: string): StartPayment =>
  async payment =>
    leadTo(await postJob<wire.FormPayment>(pathOf(payment, method)), ({ url, token }) =>
      page(onlinePaymentUrl(url, token)),
    );

const paypalStartPayment: StartPayment = async payment =>
  leadTo(await postJob<wire.PaypalPayment>(pathOf(payment, 'paypal')), ({ approve_url }) =>
    page(onlinePaymentUrl(approve_url, String(getQueryParams(approve_url).token))),
  );

const sodexoStartPayment: StartPayment = async payment =>
  leadTo(await postJob<wire.LinkedPayment>(pathOf(payment, 'sodexo')), ({ url }) => page({ uri: url }));

const powertranzStartPayment: StartPayment = async payment => {
  const { cardId, cardNumber, cvc } = payment;
  const card = cardNumber ? { card_number: cardNumber } : { card_id: cardId };
  return leadTo(
    await postJob<wire.PowertranzPayment>(pathOf(payment, 'powertranz'), { ...card, cvc }),
    ({ redirect_data }) => page({ html: redirect_data }),
  );
};

/** Charges a saved card without a page. */
const cardStartPayment: StartPayment = async payment => {
  const answer = await postJob<wire.PaymentResult>(pathOf(payment, 'oneclick'), {
    card_id: payment.cardId,
  });
  return chargeOf(answer, answer.ok ? answer.data.status : undefined);
};

/** The wallet is an app. In local builds it is a page, which browsers block unless a press opens it. */
const fpayStartPayment: StartPayment = async payment =>
  leadTo(await postJob<wire.LinkedPayment>(pathOf(payment, 'fpay')), ({ url }) =>
    Platform.OS === 'web' ? page({ uri: url }) : { next: 'wallet', url },
  );

interface Gateway {
  start: StartPayment;
  /** Whether starting a payment charges a saved card. The other gateways charge nothing before their page. */
  chargesSavedCards?: boolean;
  /** Reads the payment's result from the address to which the gateway's page returned. */
  readReturn: (address: string) => PageEnd;
}

/** Most gateways return with a token if the customer has paid. */
const gateway = (start: StartPayment, readReturn = readTokenReturn): Gateway => ({ start, readReturn });

/** The gateway of each online payment method. */
export const gateways: Readonly<Record<string, Gateway>> = {
  [PAYMENT_METHODS.WEBPAY]: gateway(onlineStartPayment('webpay')),
  [PAYMENT_METHODS.BIZUM]: gateway(onlineStartPayment('bizum')),
  [PAYMENT_METHODS.APPLEPAY]: gateway(onlineStartPayment('apple_pay')),
  [PAYMENT_METHODS.PAYPAL]: gateway(paypalStartPayment),
  [PAYMENT_METHODS.SODEXO]: gateway(sodexoStartPayment, readSodexoReturn),
  [PAYMENT_METHODS.INGENICO]: {
    ...gateway(ingenicoStartPayment, readIngenicoReturn),
    chargesSavedCards: true,
  },
  [PAYMENT_METHODS.INGENICO_EDENRED]: gateway(ingenicoStartPayment, readIngenicoReturn),
  [PAYMENT_METHODS.INGENICO_SODEXO]: gateway(ingenicoStartPayment, readIngenicoReturn),
  [PAYMENT_METHODS.POWERTRANZ]: gateway(powertranzStartPayment),
  [PAYMENT_METHODS.ONECLICK]: { ...gateway(cardStartPayment), chargesSavedCards: true },
  [PAYMENT_METHODS.FPAY]: gateway(fpayStartPayment),
} satisfies Record<Exclude<PaymentMethodKey, 'cash' | 'credit'>, Gateway>;
