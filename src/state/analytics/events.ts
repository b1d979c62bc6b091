import type { Prices } from '@services/models/cart';
import { comboEvents } from './comboEvents';
import { fixedEvents } from './fixedEvents';
import { productEvents } from './productEvents';
import {
  getGTMUpsellingEventData,
  getGTMUpsellingRemovedEventData,
  type UpsellingLine,
  type UpsellingUndoLine,
} from './upselling';

const upselling = (eventName: string, description: string, eventType: 'active' | 'passive') => ({
  eventName,
  description,
  step: 'upselling',
  eventType,
});

/** Whoever knows the whole code can spend what is left on the card. */
const masked = (code: string) => code.slice(-4).padStart(code.length, '*');

/** How the cart was paid by gift card. */
export const getGTMUseGiftCardEventData = ({ subtotal = 0, total, giftCard }: Prices) => ({
  amountGiftCard: subtotal - total,
  paymentGiftCard: total === 0,
  idGiftCard: giftCard && masked(giftCard.code),
});

/** All that the app reports of what customers do, for `logEvent`. */
export const EVENTS = {
  ...fixedEvents,
  ...productEvents,
  ...comboEvents,
  /** The name of a purchase for the advertising side. */
  PURCHASE: 'purchase',
  CONFIRM_ADDRESS: ({ currentRoute }: { currentRoute: string }) => ({
    eventName: 'confirm_address',
    description: `User presses confirm address button in ${currentRoute}`,
    step: currentRoute,
    eventType: 'active' as const,
  }),
  VALIDATE_STORED_ADDRESS: (reason: string) => ({
    eventName: 'validate_stored_address',
    description: 'Validates stored address',
    step: 'home',
    eventType: 'passive' as const,
    reason,
  }),
  UPSELLING_SHOW: (line: UpsellingLine) => ({
    ...upselling('upselling_show', 'Upselling show', 'passive'),
    ...getGTMUpsellingEventData(line),
  }),
  UPSELLING_ADDED: (line: UpsellingLine) => ({
    ...upselling('upselling_added', 'Upselling added', 'active'),
    ...getGTMUpsellingEventData(line),
  }),
  UPSELLING_REMOVED: (line: UpsellingUndoLine) => ({
    ...upselling('upselling_removed', 'Upselling removed', 'active'),
    ...getGTMUpsellingRemovedEventData(line),
  }),
  USE_GIFT_CARD: (prices: Prices) => ({
    eventName: 'use_gift_card',
    description: 'User uses Gift Card',
    ...getGTMUseGiftCardEventData(prices),
  }),
};
