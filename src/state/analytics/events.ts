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

/** Hides all but a code's last four characters, because anybody who knows a gift card's code can use it. */
const masked = (code: string) => code.slice(-4).padStart(code.length, '*');

/** Describes how much of the cart a gift card has paid. */
export const getGTMUseGiftCardEventData = ({ subtotal = 0, total, giftCard }: Prices) => ({
  amountGiftCard: subtotal - total,
  paymentGiftCard: total === 0,
  idGiftCard: giftCard && masked(giftCard.code),
});

/** All events that the app reports with `logEvent`. */
export const EVENTS = {
  ...fixedEvents,
  ...productEvents,
  ...comboEvents,
  /** The event's name for advertising services. */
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
