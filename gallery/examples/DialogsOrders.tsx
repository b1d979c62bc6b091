/*
 * Sets up examples of the dialogs around an order: its creation, its confirmation, missing or
 * sold-out items and price proposals. Small builders turn sample cart lines into dialog contents,
 * and opening wraps them. The order being created is passed to its dialog directly, while fill
 * writes lines into the store as if prices had been fetched. Callbacks that lead to another step,
 * such as the order timer and reprice, dispatch to the app's store themselves.
 */
import type { CartLine } from '@services/models/cart';
import { authFetches } from '@state/auth/slice';
import { cartFetches } from '@state/cart/slice';
import type { Thunk } from '@state/core/actions';
import { dialogActions } from '@state/dialog/actions';
import type { ConfirmedOrder, DynamicPricesContent, MissingItemsType } from '@state/dialog/contents';
import { orderDialogs } from '@state/dialog/entries/orders';
import { confirmedOrderDialogs } from '@state/order/dialogs';
import { startOrderTimer } from '@state/order/orderTimer';
import { settingsFetches } from '@state/settings/slice';
import { store } from '@state/store';
import { sampleGiftCard, sampleLine, sampleUser } from '../../test/samples';
import { opening } from '../opening';

/**
 * The total is for the whole line and isn't multiplied by the quantity: two portions of garlic
 * sticks are given as 5,980. Values in more come last and win over the first four.
 */
const line = (menuableId: number, name: string, quantity: number, total: number, more = {}) =>
  sampleLine({ menuableId, name, quantity, total, ...more });

const items: CartLine[] = [
  line(1, 'Pepperoni', 1, 12_990, { variantName: 'Familiar', description: 'Masa tradicional' }),
  line(2, 'Palitos de ajo', 2, 5_980),
  line(3, 'Coca-Cola', 1, 1_990, { variantName: '1,5 litros' }),
];
const giftCards: CartLine[] = [sampleGiftCard({ name: 'Gift Card Crustova $ 20.000' })];
/**
 * Ten lines with long texts and high totals, to try the layouts with much content. Ids run from 10
 * to 19, clear of 1 to 3 in items and of the 7 used below.
 */
const manyLong = Array.from({ length: 10 }, (_, index) =>
  line(10 + index, 'Pizza mitad Española con chorizo, mitad Cuatro Estaciones', 12, 155_880, {
    variantName: 'Familiar, masa de bordes rellenos de queso',
    description: 'Sin aceitunas negras, con doble champiñones frescos y albahaca',
  }),
);

const fill =
  (lines: CartLine[]): Thunk =>
  dispatch => {
    // Sums the lines, so that the total in the store agrees with them: items gives 12,990 + 5,980
    // + 1,990 = 20,960. An empty list gives 0.
    const total = lines.reduce((sum, item) => sum + item.total, 0);
    dispatch(cartFetches.UPDATE_CART_PRICES.success({ items: lines, total }));
  };

const creating = (deliveryType: ConfirmedOrder['deliveryType'], place: string, lines = items) =>
  opening(() => {
    // Started inside the function given to opening, not while the module loads, so each dialog
    // made gets a timer of its own. The same timer goes to the dialog below, which can thus share
    // its end with this example.
    const timer = startOrderTimer();
    timer.end.then(end => {
      // Moves on to the confirmation when the timer ends as 'due'; another ending shows nothing
      // from here. The constant created is declared further down, which works because this
      // callback runs after the module has loaded.
      if (end === 'due') store.dispatch(dialogActions.showDialog(created(true)));
    });
    const total = lines.reduce((sum, line) => sum + line.total, 0);
    return orderDialogs.creatingOrder({ timer, order: { items: lines, total, deliveryType, place } });
  });

const created = (leadsToOrders: boolean) => confirmedOrderDialogs.orderCreated({ leadsToOrders, points: 42 });

const signIn: Thunk = dispatch => {
  dispatch(fill(items));
  dispatch(authFetches.USER_INFO.success(sampleUser()));
  dispatch(settingsFetches.GET_ORDER_SETTINGS.success({ pointsConvertFactor: 0.001 }));
};

/**
 * By default the garlic sticks and the cola are missing from a cart of three, which leaves the
 * pizza. An empty array doesn't trigger the default, so the examples with nothing left pass an
 * empty cart together with the same two missing lines.
 */
const missing = (type: MissingItemsType, cartItems = items, missingItems = items.slice(1)) =>
  opening(() =>
    orderDialogs.missingItems({
      type,
      missingItems,
      cartItems,
      onAccept: () => console.info('Going on without them'),
    }),
  );

/** Shows the prices as loading for a while, as a change of the cart does. */
const reprice = () => {
  // The start action comes first and the success action 1.5 seconds later; the time between is the
  // loading state. The prices end at the total of items, 20,960, whichever proposal was accepted.
  store.dispatch(cartFetches.UPDATE_CART_PRICES.start());
  setTimeout(() => store.dispatch(fill(items)), 1500);
};

const proposal = (content: DynamicPricesContent) => opening(() => orderDialogs.dynamicPrices(content));

/**
 * Takes the missing lines alone. Accepting their removal writes to the console and leaves the cart
 * in the store as it is.
 */
const blocked = (missingItems: CartLine[]) =>
  opening(() => orderDialogs.blockedItems({ missingItems, onRemove: () => console.info('Removed') }));

export const examples = {
  'Creating: to an address': creating('kz_delivery', 'Av. Providencia 1234, Santiago'),
  'Creating: fetched': creating('in_store', 'Crustova Las Condes'),
  'Creating: to the car': creating('ziduruvar', 'Parque Bicentenario'),
  'Creating: gift card': creating('in_store', '', giftCards),
  'Creating: much, and far away': creating(
    'kz_delivery',
    'Avenida Libertador General Bernardo O’Higgins 12345, Estación Central, Región Metropolitana de Santiago',
    manyLong,
  ),
  'Created, with points': opening(() => created(true), signIn),
  'Created, paid online': opening(() => created(false)),
  'Active order': opening(() =>
    confirmedOrderDialogs.activeOrder({ onConfirm: () => console.info('Confirmed') }),
  ),
  'Missing: repeated order': missing('repeatOrder'),
  'Missing: other store': missing('changeDelivery'),
  'Missing: much': missing('changeDelivery', items, manyLong),
  'Nothing left: repeated order': missing('repeatOrder', []),
  'Nothing left: other store': missing('changeDelivery', []),
  'Sold out: one': blocked(items.slice(0, 1)),
  'Sold out: many': blocked([...items, ...giftCards, line(7, 'Volcán de chocolate', 3, 8_970)]),
  'Sold out: much': blocked(manyLong),
  'Prices: combo': proposal({
    type: 'comboDetected',
    itemsNames: 'Pepperoni familiar, Coca-Cola 1,5 litros',
    price: 13_990,
    savedCash: 990,
    onAccept: reprice,
  }),
  'Prices: combo of much': proposal({
    type: 'comboDetected',
    itemsNames: manyLong.map(({ name }) => name).join(', '),
    price: 1_558_800,
    savedCash: 100_000,
    onAccept: reprice,
  }),
  'Prices: one missing': proposal({
    type: 'offerCompletions',
    itemName: 'Coca-Cola',
    price: 0,
    onAccept: reprice,
  }),
  'Prices: special price': proposal({
    type: 'appliedPromos',
    itemName: 'Palitos de ajo',
    price: 990,
    savedCash: 2_000,
    onAccept: reprice,
  }),
};
