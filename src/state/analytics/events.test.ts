/*
 * Checks the names and contents of the events that the app reports: items, offers, combo steps,
 * upgrades and gift cards. Each test passes plain data to a function in EVENTS and compares the
 * object it returns; nothing is sent.
 */
import { inCountry } from '../../../test/country';
import { sampleLine } from '../../../test/samples';
import { loadSharedTexts } from '../../../test/texts';

/**
 * The modules are required inside the callback, not imported above, so that they load after the
 * shared texts. The clock's setter comes from the same place as the events whose dates it sets.
 */
const { EVENTS, setClock, transformEventName } = inCountry('cl', () => {
  loadSharedTexts();
  return {
    ...(require('./events') as typeof import('./events')),
    ...(require('./eventName') as typeof import('./eventName')),
    ...(require('@utils/clock') as typeof import('@utils/clock')),
  };
});

// Capitals after a small letter or digit start a new word, so '4Quesos' gives '4_quesos', while
// words all in capitals stay whole. Runs of other characters become one underscore. The cut to 40
// characters comes last, so the longest name loses its '_add'.
test.each([
  ['cart_modal', 'cart_modal'],
  ['PickUpOrDelivery', 'pick_up_or_delivery'],
  ['Home_category_Bebidas Frías', 'home_category_bebidas_frias'],
  ['Home__pizza_Pepperoni_add', 'home_pizza_pepperoni_add'],
  ['Cart_modal_ACTIVE_ORDER_REJECT', 'cart_modal_active_order_reject'],
  ['¡Ñandú 4Quesos!', 'nandu_4_quesos'],
  ['Home_pizza_Pizza Cuatro Quesos Extra Grande Especial_add', 'home_pizza_pizza_cuatro_quesos_extra_gra'],
])('%s makes the event name %s', (text, name) => {
  expect(transformEventName(text)).toBe(name);
});

const place = { currentRoute: 'Home', name: 'Pepperoni', itemType: 'pizza', position: 2 };

test('an event tells where, what and whatever else is given', () => {
  // Compares the whole event: the place goes into the name only, and has no field of its own.
  expect(EVENTS.ADD_ITEM_TO_CART({ ...place, place: 'search', price: 9990 })).toEqual({
    eventName: 'home_search_pizza_pepperoni_add',
    description: 'User adds Pepperoni item in Home view',
    step: 'home',
    eventType: 'active',
    name: 'Pepperoni',
    itemType: 'pizza',
    position: 2,
    price: 9990,
  });
  expect(EVENTS.ACTIVE_ITEM(place)).toMatchObject({ eventName: 'home_pizza_2', eventType: 'passive' });
});

test('an offer is named by its type on the route, and keeps its own', () => {
  // The two types differ on purpose: 'Offer' goes into the event's name, while 'Combo' is reported
  // as offerType and appears in the description.
  const offer = { currentRoute: 'Promotions', position: 1, name: 'Dúo', type: 'Offer', offerType: 'Combo' };
  expect(EVENTS.PRESS_OFFER(offer)).toMatchObject({
    eventName: 'promotions_offer_add_1',
    offerType: 'Combo',
  });
  // The variant replaces the position at the end of the name, and the position moves to the
  // description.
  expect(EVENTS.CHANGE_OFFER_VARIANT({ ...offer, variant: 'XL' })).toMatchObject({
    eventName: 'promotions_offer_xl',
    description: 'User presses XL Combo selector in Promotions view with position 1',
  });
});

test('steps of a combo count as the customer’s own unless they were automatic', () => {
  const progress = { step: 'orderbuilder', name: 'Dúo', stepMin: '1', stepMax: '3', totalSteps: '1/3' };
  expect(EVENTS.FINISH_OFFER(progress)).toMatchObject({
    eventName: 'finish_ob',
    eventType: 'active',
    ...progress,
  });
  expect(EVENTS.ADD_TO_CART_OFFER(progress, true).eventType).toBe('passive');
});

test('an upgrade is reported with its price for the whole line, and taken back when undone', () => {
  // A fixed time lets the reported date be compared exactly.
  setClock(() => new Date('2026-05-04T12:00:00Z'));
  const line = sampleLine({ menuableId: 3, name: 'Pepperoni', description: 'Mediana', quantity: 2 });
  const upgrade = { menuableId: 4, size: 'family' };
  const reported = {
    date: '2026-05-04T12:00:00.000Z',
    productId: 3,
    productName: 'Pepperoni',
    productDescription: 'Mediana',
    upgradeId: 4,
    upgradeDescription: 'Familiar',
  };
  // The difference of 1500 for one pizza is multiplied by the line's quantity of 2, which gives
  // 3000.
  expect(EVENTS.UPSELLING_SHOW({ ...line, upsellingVariant: { ...upgrade, deltaPrice: 1500 } })).toEqual({
    eventName: 'upselling_show',
    description: 'Upselling show',
    step: 'upselling',
    eventType: 'passive',
    ...reported,
    upgradePrice: 3000,
  });
  const undo = { menuableId: 3, deltaPrice: 1500 };
  // The variant's difference is negative here, so the report gives -1500 × 2 = -3000, with the
  // same product and upgrade as before.
  const undone = { ...line, upsellingVariantUndo: { variant: { ...upgrade, deltaPrice: -1500 }, undo } };
  expect(EVENTS.UPSELLING_REMOVED(undone)).toMatchObject({ ...reported, upgradePrice: -3000 });
});

test('a gift card is reported with what it paid', () => {
  // The card holds 50 but pays only the subtotal of 30, and 30 - 0 is what is reported. Masking
  // keeps the last four characters, so this code of three stays whole.
  const prices = { items: [], subtotal: 30, total: 0, giftCard: { code: 'GF1', amount: 50 } };
  expect(EVENTS.USE_GIFT_CARD(prices)).toMatchObject({
    amountGiftCard: 30,
    paymentGiftCard: true,
    idGiftCard: 'GF1',
  });
});
