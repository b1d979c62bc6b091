/*
 * Builds the sample orders with which a country's backend starts. `ordersOf` asks `orderMaker`
 * once for the country's menu, store and terms, and the function it returns turns each plan into
 * an order. A plan becomes cart lines, then a cart, then a priced cart, from which the bill and
 * the ordered items are derived, so pricing has to run before both. Plans give ages in hours
 * instead of dates, so the orders are always as old relative to `now` as planned.
 */
import type { Cart } from '../../wire/carts';
import type { AppliedTax, PricedCart } from '../../wire/pricedCarts';
import type { Country } from '../../wire/sets';
import { billOf } from '../rules/bill';
import { menuOf } from '../rules/menu';
import { percentOf, roundMoney } from '../rules/money';
import { orderLines } from '../rules/orderLines';
import { picturesOf } from '../rules/pictures';
import { priceCart } from '../rules/pricing';
import type { PricingTerms } from '../rules/terms';
import { wayOf } from '../rules/way';
import type { Order, Orders } from '../state/orders';
import { addressesOf } from './addresses';
import { couponsOf, giftCardsOf } from './codes';
import { countryFacts } from './countries';
import { customerNames } from './customers';
import { gateways } from './gateways';
import { locals } from './locals';
import { offersOf, rulesOf } from './offers';
import { linesOf } from './orderedLines';
import { phoneOf } from './people';
import { ingredientsOf, productsOf } from './products';
import { redeemablesOf } from './redeemables';
import { settingsOf } from './settings';
import { publicSpacesOf, storesOf } from './stores';
import { activeOrder, type LinePlan, type OrderPlan, pastOrders } from './structure/orders';
import { publicSpaces } from './structure/places';

const STORE = 7;
/**
 * The first past order gets this number and the later ones count down: 8990, 8989, 8988. Ana's
 * `quick_order_id` in people.ts has the same value, so the two must change together.
 */
const QUICK_ORDER = 8990;
const ACTIVE_ORDER = 9001;

/**
 * A plan without a status counts as fulfilled, so its payment is completed.
 */
const paymentStatuses = {
  fulfilled: 'completed',
  kitchen_delay: 'completed',
  canceled: 'reversed',
  failed: 'failed',
} as const;

/** The product that replaces the priced one in a line whose pizza is no longer on the menu. */
const pizzaOfLastSpring = {
  menuable_id: 9903,
  product_menuable_id: 99,
  name: 'Primavera',
  pictures: picturesOf('garden'),
};

/**
 * A gift card is planned as a plain string, and `in` would throw on it, so the type is tested
 * first.
 */
const isGone = (line: LinePlan | undefined) => typeof line === 'object' && 'gone' in line;

/** The taxes that are included in prices, for countries that don't add one. */
const includedTaxes: Partial<Record<Country, AppliedTax>> = {
  cl: { description: 'IVA', value: 19, charge: 0 },
  gt: { description: 'IVA', value: 12, charge: 0 },
  es: { description: 'IVA', value: 10, charge: 0 },
  pt: { description: 'IVA', value: 13, charge: 0 },
};

/** The taxes that are added to the price of beer and wine, in per cent. */
const alcoholTaxes: Record<Country, Omit<AppliedTax, 'charge'>> = {
  cl: { description: 'ILA', value: 20.5 },
  cr: { description: 'Impuesto a licores', value: 8 },
  pa: { description: 'ISC', value: 5 },
  gt: { description: 'Impuesto a bebidas', value: 7.5 },
  es: { description: 'Impuesto especial', value: 3 },
  pt: { description: 'IABA', value: 3 },
};

/**
 * Adds up the totals of the alcoholic lines and takes the country's percentage of the sum. Lines
 * without a `product_menuable_id` don't count. In Costa Rica, lines of 3000 and 2000 give 8 per
 * cent of 5000, which is 400. The charge is computed once on the sum, so rounding happens once and
 * not for each line.
 */
function alcoholTaxOn({ items }: PricedCart, { menu, facts }: PricingTerms, country: Country): AppliedTax {
  const taxed = items.filter(
    line => 'product_menuable_id' in line && menu.productsById.get(line.product_menuable_id)?.is_alcohol,
  );
  const { description, value } = alcoholTaxes[country];
  const sum = taxed.reduce((total, line) => total + line.total, 0);
  return { description, value, charge: percentOf(sum, value, facts.decimals) };
}

/** Creates sample orders. They are priced like any other order, so that their totals are correct in each country. */
function orderMaker(country: Country, now: Date) {
  const facts = countryFacts[country];
  const catalogue = {
    products: productsOf(country),
    ingredients: ingredientsOf(country),
    offers: offersOf(country),
    rules: rulesOf(country),
  };
  const [store] = storesOf(country).filter(({ id }) => id === STORE);
  // Every order refers to this store, so a country without it fails here, before any order is
  // made.
  if (!store) throw new Error(`There is no store ${STORE}`);
  const [home] = addressesOf(country);
  const spaces = publicSpacesOf(country);
  const terms: PricingTerms = {
    menu: menuOf(catalogue, store),
    facts,
    settings: settingsOf(country),
    words: locals[country].menu.changes,
    redeemables: redeemablesOf(country),
    shopper: { level: 2, points: Number.POSITIVE_INFINITY, benefits: [] },
  };

  // Makes one order from a plan. The id, name, phone and email must describe the same person as
  // the user in people.ts, because nothing here looks the user up.
  return (id: number, user_id: number, who: 'ana' | 'carla', plan: OrderPlan): Order => {
    const plannedSpace = publicSpaces.find(({ key }) => key === plan.at);
    // Without a planned public space the id is undefined and no space is found. The order then
    // falls back to the first of the country's addresses for its text and coordinates.
    const space = spaces.find(one => one.id === plannedSpace?.id);
    const isFetched = plan.at === 'store' || space?.ziduruvar;
    const dispatch_method = isFetched ? 'in_store' : 'kz_delivery';
    const cart: Cart = { store_id: STORE, dispatch_method, items: linesOf(country, plan, terms) };
    // The same code is looked up among coupons and gift cards. If neither list has it, both stay
    // undefined.
    const withCode = {
      ...terms,
      coupon: couponsOf(country).find(({ code }) => code === plan.code),
      giftCard: giftCardsOf(country).find(({ code }) => code === plan.code),
    };
    const priced = priceCart(cart, withCode);
    const bill = billOf(cart, priced, withCode);
    const ordered = orderLines(cart, priced, country);
    const included = includedTaxes[country];
    // This is falsy unless the plan asks for the tax, which is why the total adds
    // `alcoholTax?.charge ?? 0` and the list of taxes leaves it out. The total and tax list come
    // after `...bill` in the object below, so they replace the bill's own values. The items
    // likewise come after `...ordered`.
    const alcoholTax = plan.withAlcoholTax && alcoholTaxOn(priced, terms, country);
    // An order planned 2 hours ago is 2 * 60 * 60 * 1000 = 7,200,000 ms older than `now`.
    const createdAt = new Date(now.getTime() - plan.hoursAgo * 60 * 60 * 1000).toISOString();
    return {
      id,
      status: plan.status ?? 'fulfilled',
      way: wayOf(cart, space),
      counts_from: createdAt,
      payment_status: paymentStatuses[plan.status ?? 'fulfilled'],
      external_error: null,
      payment_method: plan.paidAtDoor ?? gateways[facts.onlineMethod].method,
      dispatch_method,
      created_at: createdAt,
      requested_time: null,
      store_id: STORE,
      store_name: store.name,
      hotspot_id: space?.id ?? null,
      user_id,
      user_name: customerNames[country][who],
      user_phone: phoneOf(country, who === 'ana' ? '12345678' : '34567890'),
      user_email: `${who}@mail.com`,
      user_address: space?.text_address ?? home?.text_address ?? null,
      dispatch_note: null,
      apartment_details: null,
      delivery_latitude: space ? Number(space.latitude) : (home?.latitude ?? null),
      delivery_longitude: space ? Number(space.longitude) : (home?.longitude ?? null),
      ...bill,
      total_price: roundMoney(bill.total_price + (alcoholTax?.charge ?? 0), facts.decimals),
      taxes: [
        ...(plan.withTaxes && included ? [included] : (bill.taxes ?? [])),
        ...(alcoholTax ? [alcoholTax] : []),
      ],
      tip: plan.withTip ? percentOf(bill.total_price, 5, facts.decimals) : null,
      platform: 'app',
      last_retry: null,
      invited_by: null,
      gift_card_senders: [],
      ...ordered,
      items: ordered.items.map(item =>
        isGone(plan.lines[item.id - 1]) ? { ...item, ...pizzaOfLastSpring } : item,
      ),
    };
  };
}

/**
 * The active order belongs to Carla and all past ones to Ana. The ids 503 and 501 are those of
 * `CARLA` and `ANA` in people.ts.
 */
export function ordersOf(country: Country, now: Date): Orders {
  const order = orderMaker(country, now);
  return {
    list: [
      order(ACTIVE_ORDER, 503, 'carla', activeOrder),
      ...pastOrders.map((plan, index) => order(QUICK_ORDER - index, 501, 'ana', plan)),
    ],
    payments: [],
    lastTotals: {},
  };
}
