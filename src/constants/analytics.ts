import { byCountry } from './countries';

/** The `itemType` of analytics events about dialogs, which belong to no product. */
export const COMPONENTS = { MODAL: 'modal' } as const;

/** The names of events that belong to no product. */
export const EVENTS_NAME = {
  ACTIVE_ORDER_CONFIRM: 'ACTIVE_ORDER_CONFIRM',
  ACTIVE_ORDER_REJECT: 'ACTIVE_ORDER_REJECT',
} as const;

export const MAX_LENGTH_EVENT_NAME = 40;

/** The currency of reported purchases, where it isn't the country's own. */
export const ANALYTICS_CURRENCY_CODE = byCountry<string | undefined>({ pa: 'USD' }, undefined);

/** The place in the app where a product was added to the cart, for analytics. */
export const TYPE_PRODUCT = {
  MENU: 'menu',
  CART: 'cart',
  CROSS_SELLING: 'crossSelling',
  UPSELLING: 'upselling',
  ZOREDEVUVODI: 'zoredevuvodi',
} as const;

/** The categories that analytics uses for products without a category of their own. */
export const ITEM_CATEGORY = { OFFER: 'offer', BYOP: 'byop', PIZZA_BY_HALVES: 'pizza_by_halves' } as const;

export const USER_PROPERTIES = { STORE: 'store' } as const;
