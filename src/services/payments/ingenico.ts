import { COUNTRY_LANGUAGE } from '@constants/countryConstants';
import { USER_AGENT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@constants/device';
import { PAYMENT_STATUS } from '@constants/orders';
import { INGENICO_ONECLICK, PAYMENT_ACTIONS } from '@constants/payments';
import { build } from '@platform/build';
import { device } from '@platform/device';
import type { IngenicoPayment } from '@wire/payments';
import { api } from '../http/clients';
import { chargeOf, page, pathOf, type StartPayment } from './steps';

const returnTo = (action: string) => `${build.WEB_BASE_URL}/${action}`;

/** The addresses to which the gateway's page returns. */
const getIngenicoBodyUrls = () => ({
  accept_url: returnTo(PAYMENT_ACTIONS.ACCEPT),
  cancel_url: returnTo(PAYMENT_ACTIONS.CANCEL),
  exception_url: returnTo(PAYMENT_ACTIONS.EXCEPTION),
  decline_url: returnTo(PAYMENT_ACTIONS.EXCEPTION),
});

/** The facts about the browser that 3-D Secure asks for. */
const ingenico3DSv2 = async () => ({
  browser_color_depth: '24',
  browser_java_enabled: false,
  browser_language: COUNTRY_LANGUAGE,
  browser_screen_width: Math.trunc(WINDOW_WIDTH),
  browser_screen_height: Math.trunc(WINDOW_HEIGHT),
  browser_time_zone: new Date().getTimezoneOffset(),
  browser_user_agent: (await device.getUserAgent().catch(() => '')) || USER_AGENT,
});

/** Pays with a saved card, or with a new one on the gateway's page. */
export const ingenicoStartPayment: StartPayment = async payment => {
  const { cardId, savesCard } = payment;
  const answer = await api.post<IngenicoPayment>(pathOf(payment, `ingenico/${cardId && INGENICO_ONECLICK}`), {
    urls: getIngenicoBodyUrls(),
    ingenico_parameters: await ingenico3DSv2(),
    ...(cardId ? { card_id: cardId } : { create_card: savesCard }),
  });
  const { status, html_answer, payment_url } = answer.ok ? answer.data : {};
  if (status === PAYMENT_STATUS.SECURE_VALIDATION && html_answer) return page({ html: html_answer });
  if (cardId) return chargeOf(answer);
  return payment_url ? page({ uri: payment_url }) : { next: 'nothing' };
};
