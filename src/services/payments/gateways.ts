import { COUNTRY_LANGUAGE } from '@constants/countryConstants';
import { USER_AGENT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@constants/device';
import { PAYMENT_STATUS } from '@constants/orders';
import { INGENICO_ONECLICK, PAYMENT_ACTIONS, PAYMENT_METHODS } from '@constants/payments';
import { build } from '@platform/build';
import { device } from '@platform/device';
import { getQueryParams } from '@utils/urls';
import type * as wire from '@wire/payments';
import { api } from '../http/clients';
import { type ApiResponse, isAnswered } from '../http/response';
import { postJob } from '../orders';
import { type PageEnd, readIngenicoReturn, readSodexoReturn, readTokenReturn } from './returns';

export interface PaymentToStart {
  orderId: number;
  /** The method's key without a card's id. */
  method: string;
  /** Of the saved card that pays; empty for any other. */
  cardId: string;
  /** What the customer has typed for this payment alone. */
  cardNumber?: string;
  cvc?: string;
  /** Keeps the new card that pays. */
  savesCard: boolean;
}

export type PageSource = { uri: string } | { html: string };

/** How a payment stands whose money may have been taken already. */
export interface PaymentNews {
  /** What the gateway says of it, if it does. */
  status?: string;
  /** Nothing more will come: an order that isn't paid now stays so. */
  isOver?: boolean;
  /** A saved card pays without a page. If the bank asks for one all the same, and it can't be shown, nothing is paid. */
  isWithoutPage?: boolean;
}

/** What comes after the start: a page, the wallet's app, nothing but the outcome, or nothing, since it has failed. */
export type PaymentStep =
  | { next: 'page'; source: PageSource }
  | { next: 'wallet'; url: string }
  | ({ next: 'outcome' } & PaymentNews)
  | { next: 'nothing' };

export interface Gateway {
  start: (payment: PaymentToStart) => Promise<PaymentStep>;
  /** Tells how its page has ended, by the address that it came back with. */
  readReturn: (address: string) => PageEnd;
}

const pathOf = ({ orderId }: PaymentToStart, method: string) => `/orders/${orderId}/payments/${method}`;

const escaped = (text: string) => text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

/** A page that goes on to the gateway by itself. */
export const onlinePaymentUrl = (url: string, token: string): PageSource => {
  const { protocol, href } = new URL(url);
  if (!/^https?:$/.test(protocol)) throw new Error('A gateway that is no web page');
  return {
    html: `<!DOCTYPE html><html><body onload="document.forms[0].submit()"><form method="post" action="${escaped(href)}"><input type="hidden" name="token_ws" value="${escaped(token)}"></form></body></html>`,
  };
};

const page = (source: PageSource): PaymentStep => ({ next: 'page', source });

/** Where the customer still has to pay somewhere, a start without a readable answer has led nowhere. */
const leadTo = <Body>(answer: ApiResponse<Body>, step: (data: Body) => PaymentStep): PaymentStep => {
  try {
    return answer.ok ? step(answer.data) : { next: 'nothing' };
  } catch {
    return { next: 'nothing' };
  }
};

/** Where the start itself takes the money, only a refusal by the backend has surely taken none. */
const chargeOf = (answer: ApiResponse<unknown>, status?: string): PaymentStep => ({
  next: 'outcome',
  status,
  isOver: !answer.ok && isAnswered(answer),
  isWithoutPage: true,
});

/** A gateway whose page the app opens by a form, and that gives a token to those who have paid. */
const byForm = (method: string): Gateway => ({
  start: async payment =>
    leadTo(await postJob<wire.FormPayment>(pathOf(payment, method)), ({ url, token }) =>
      page(onlinePaymentUrl(url, token)),
    ),
  readReturn: readTokenReturn,
});

const paypal: Gateway = {
  start: async payment =>
    leadTo(await postJob<wire.PaypalPayment>(pathOf(payment, 'paypal')), ({ approve_url }) =>
      page(onlinePaymentUrl(approve_url, String(getQueryParams(approve_url).token))),
    ),
  readReturn: readTokenReturn,
};

const sodexo: Gateway = {
  start: async payment =>
    leadTo(await postJob<wire.LinkedPayment>(pathOf(payment, 'sodexo')), ({ url }) => page({ uri: url })),
  readReturn: readSodexoReturn,
};

const returnTo = (action: string) => `${build.WEB_BASE_URL}/${action}`;

/** Where the gateway's page comes back to. */
const getIngenicoBodyUrls = () => ({
  accept_url: returnTo(PAYMENT_ACTIONS.ACCEPT),
  cancel_url: returnTo(PAYMENT_ACTIONS.CANCEL),
  exception_url: returnTo(PAYMENT_ACTIONS.EXCEPTION),
  decline_url: returnTo(PAYMENT_ACTIONS.EXCEPTION),
});

/** What the bank wants to know of the browser that pays. */
const ingenico3DSv2 = async () => ({
  browser_color_depth: '24',
  browser_java_enabled: false,
  browser_language: COUNTRY_LANGUAGE,
  browser_screen_width: Math.trunc(WINDOW_WIDTH),
  browser_screen_height: Math.trunc(WINDOW_HEIGHT),
  browser_time_zone: new Date().getTimezoneOffset(),
  browser_user_agent: (await device.getUserAgent().catch(() => '')) || USER_AGENT,
});

const ingenico: Gateway = {
  start: async payment => {
    const { cardId, savesCard } = payment;
    const answer = await api.post<wire.IngenicoPayment>(
      pathOf(payment, `ingenico/${cardId && INGENICO_ONECLICK}`),
      {
        urls: getIngenicoBodyUrls(),
        ingenico_parameters: await ingenico3DSv2(),
        ...(cardId ? { card_id: cardId } : { create_card: savesCard }),
      },
    );
    const { status, html_answer, payment_url } = answer.ok ? answer.data : {};
    if (status === PAYMENT_STATUS.SECURE_VALIDATION && html_answer) return page({ html: html_answer });
    if (cardId) return chargeOf(answer);
    return payment_url ? page({ uri: payment_url }) : { next: 'nothing' };
  },
  readReturn: readIngenicoReturn,
};

const powertranz: Gateway = {
  start: async payment => {
    const { cardId, cardNumber, cvc } = payment;
    const card = cardNumber ? { card_number: cardNumber } : { card_id: cardId };
    return leadTo(
      await postJob<wire.PowertranzPayment>(pathOf(payment, 'powertranz'), { ...card, cvc }),
      ({ redirect_data }) => page({ html: redirect_data }),
    );
  },
  readReturn: readTokenReturn,
};

/** The bank takes the money from a saved card at once. */
const oneclick: Gateway = {
  start: async payment => {
    const answer = await postJob<wire.PaymentResult | undefined>(pathOf(payment, 'oneclick'), {
      card_id: payment.cardId,
    });
    return chargeOf(answer, answer.ok ? answer.data?.status : undefined);
  },
  readReturn: readTokenReturn,
};

const fpay: Gateway = {
  start: async payment =>
    leadTo(await postJob<wire.LinkedPayment>(pathOf(payment, 'fpay')), ({ url }) => ({
      next: 'wallet',
      url,
    })),
  readReturn: readTokenReturn,
};

/** Who takes the money of each method that is paid online. */
export const gateways: Readonly<Record<string, Gateway>> = {
  [PAYMENT_METHODS.WEBPAY]: byForm('webpay'),
  [PAYMENT_METHODS.BIZUM]: byForm('bizum'),
  [PAYMENT_METHODS.APPLEPAY]: byForm('apple_pay'),
  [PAYMENT_METHODS.PAYPAL]: paypal,
  [PAYMENT_METHODS.SODEXO]: sodexo,
  [PAYMENT_METHODS.INGENICO]: ingenico,
  [PAYMENT_METHODS.INGENICO_EDENRED]: ingenico,
  [PAYMENT_METHODS.INGENICO_SODEXO]: ingenico,
  [PAYMENT_METHODS.POWERTRANZ]: powertranz,
  [PAYMENT_METHODS.ONECLICK]: oneclick,
  [PAYMENT_METHODS.FPAY]: fpay,
};
