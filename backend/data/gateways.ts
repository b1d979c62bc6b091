import type { OrderPaymentMethod } from '../../wire/orders';

interface Gateway {
  name: string;
  /** The gateway's name in orders. */
  method: OrderPaymentMethod;
  /** The colour of the bar at the top of the gateway's page. */
  colour: string;
}

/** The payment gateways, by their names in the calls. */
export const gateways = {
  webpay: { name: 'Webpay', method: 'webpay_payment', colour: '#5b2a86' },
  oneclick: { name: 'Webpay Oneclick', method: 'oneclick', colour: '#5b2a86' },
  sodexo: { name: 'Sodexo', method: 'sodexo_payment', colour: '#1f2a6b' },
  fpay: { name: 'FPay', method: 'fpay', colour: '#0b6b4f' },
  powertranz: { name: 'PowerTranz', method: 'powertranz', colour: '#0d4f8b' },
  ingenico: { name: 'Ingenico', method: 'ingenico_payment', colour: '#13414f' },
  paypal: { name: 'PayPal', method: 'paypal', colour: '#123a7a' },
  bizum: { name: 'Bizum', method: 'bizum', colour: '#0a6a78' },
  apple_pay: { name: 'Apple Pay', method: 'applePay', colour: '#1c1c1e' },
} as const satisfies Record<string, Gateway>;

export type GatewayKey = keyof typeof gateways;
