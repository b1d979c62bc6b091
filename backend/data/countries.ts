/** The differences between countries, apart from words and prices. */
import type { Country, Crust, PaymentMethod, Size } from '../../wire/sets';
import type { Dough } from './structure/doughs';

export interface CountryFacts {
  currency: 'CLP' | 'CRC' | 'PAB' | 'GTQ' | 'EUR';
  /** The number of decimal places in amounts. */
  decimals: 0 | 2;
  centre: { latitude: number; longitude: number };
  callingCode: string;
  /** The dough in which every pizza is sold. */
  usualDough: Dough;
  /** The name of the plain crust in the app. */
  plainCrust: Extract<Crust, 'traditional' | 'original'>;
  delivery: number;
  freeDeliveryFrom: number;
  deliveryMinimum: number;
  /** Whether sides are sold with their options. Other countries sell them without, even if the menu lists options. */
  sidesHaveOptions?: true;
  /** A tax that is added to prices. */
  tax?: { description: string; value: number };
  /** The number of points for one unit of the currency. */
  pointsFactor: number;
  /** The payment methods of a store that accepts all of them. */
  paymentMethods: readonly PaymentMethod[];
  /** The app's name for the country's online payment. */
  onlineMethod: 'webpay' | 'powertranz' | 'ingenico';
  /** The price of an additional portion on a whole pizza, for ordinary and for premium ingredients. */
  extras: Record<Size, readonly [normal: number, premium: number]>;
}

export const countryFacts: Record<Country, CountryFacts> = {
  cl: {
    currency: 'CLP',
    decimals: 0,
    centre: { latitude: -33.4372, longitude: -70.6506 },
    callingCode: '+56',
    usualDough: 3,
    plainCrust: 'traditional',
    delivery: 1500,
    freeDeliveryFrom: 40000,
    deliveryMinimum: 8000,
    sidesHaveOptions: true,
    pointsFactor: 0.001,
    paymentMethods: ['cash', 'credit', 'web_online', 'oneclick', 'sodexo', 'fpay'],
    onlineMethod: 'webpay',
    extras: {
      personal: [500, 900],
      individual: [600, 1000],
      regular: [800, 1400],
      medium: [1000, 1800],
      family: [1500, 2500],
      extra_large: [2000, 3200],
    },
  },
  cr: {
    currency: 'CRC',
    decimals: 0,
    centre: { latitude: 9.9325, longitude: -84.0796 },
    callingCode: '+506',
    usualDough: 1,
    plainCrust: 'original',
    delivery: 1000,
    freeDeliveryFrom: 25000,
    deliveryMinimum: 5000,
    tax: { description: 'IVA', value: 13 },
    pointsFactor: 0.001,
    paymentMethods: ['cash', 'credit', 'web_online'],
    onlineMethod: 'powertranz',
    extras: {
      personal: [400, 700],
      individual: [500, 800],
      regular: [650, 1100],
      medium: [800, 1400],
      family: [1200, 2000],
      extra_large: [1600, 2600],
    },
  },
  pa: {
    currency: 'PAB',
    decimals: 2,
    centre: { latitude: 8.9824, longitude: -79.5199 },
    callingCode: '+507',
    usualDough: 3,
    plainCrust: 'original',
    delivery: 1.5,
    freeDeliveryFrom: 40,
    deliveryMinimum: 8,
    tax: { description: 'ITBMS', value: 7 },
    pointsFactor: 10,
    paymentMethods: ['cash', 'credit', 'web_online'],
    onlineMethod: 'powertranz',
    extras: {
      personal: [0.6, 1.1],
      individual: [0.75, 1.25],
      regular: [1, 1.75],
      medium: [1.25, 2.25],
      family: [1.75, 3],
      extra_large: [2.25, 3.75],
    },
  },
  gt: {
    currency: 'GTQ',
    decimals: 2,
    centre: { latitude: 14.6349, longitude: -90.5069 },
    callingCode: '+502',
    usualDough: 1,
    plainCrust: 'original',
    delivery: 15,
    freeDeliveryFrom: 250,
    deliveryMinimum: 60,
    pointsFactor: 1,
    paymentMethods: ['cash', 'credit', 'web_online'],
    onlineMethod: 'powertranz',
    extras: {
      personal: [5, 9],
      individual: [6, 10],
      regular: [8, 14],
      medium: [10, 18],
      family: [14, 24],
      extra_large: [18, 30],
    },
  },
  es: {
    currency: 'EUR',
    decimals: 2,
    centre: { latitude: 40.4168, longitude: -3.7038 },
    callingCode: '+34',
    usualDough: 1,
    plainCrust: 'traditional',
    delivery: 2,
    freeDeliveryFrom: 30,
    deliveryMinimum: 10,
    pointsFactor: 10,
    paymentMethods: ['cash', 'credit', 'web_online', 'paypal', 'bizum', 'apple_pay'],
    onlineMethod: 'ingenico',
    // The app shows the price of a premium ingredient, which is the same for all sizes.
    extras: {
      personal: [0.6, 1.5],
      individual: [0.7, 1.5],
      regular: [0.8, 1.5],
      medium: [1, 1.5],
      family: [1.2, 1.5],
      extra_large: [1.4, 1.5],
    },
  },
  pt: {
    currency: 'EUR',
    decimals: 2,
    centre: { latitude: 38.7223, longitude: -9.1393 },
    callingCode: '+351',
    usualDough: 1,
    plainCrust: 'traditional',
    delivery: 2,
    freeDeliveryFrom: 30,
    deliveryMinimum: 10,
    pointsFactor: 10,
    paymentMethods: ['cash', 'credit', 'web_online', 'paypal', 'apple_pay'],
    onlineMethod: 'ingenico',
    extras: {
      personal: [0.6, 1.1],
      individual: [0.8, 1.3],
      regular: [1, 1.7],
      medium: [1.3, 2.2],
      family: [1.7, 2.9],
      extra_large: [2.2, 3.6],
    },
  },
};
