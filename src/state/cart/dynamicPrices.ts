import { isVariant } from '@constants/products';
import { cartService } from '@services/cart';
import { shortLabel } from '@services/cart/labels';
import { adding, removingOne } from '@services/cart/lineList';
import { inRequestForm } from '@services/cart/request';
import { getCartItem } from '@services/cart/sameLine';
import type { ApiResponse, Success } from '@services/http/response';
import {
  type CartLine,
  type GroupProduct,
  isOfferLine,
  isProductLine,
  type NewLine,
  type OfferLine,
  type ProductLine,
} from '@services/models/cart';
import { type CamelCased, keysToCamelCase } from '@utils/keyCase';
import { createArray } from '@utils/lists';
import type * as wire from '@wire/suggestions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import type { DynamicPricesContent } from '../dialog/contents';
import { orderDialogs } from '../dialog/entries/orders';
import { cartActions } from './actions';
import { buyingOf, isCartPriced } from './pricedFor';

type Completion = CamelCased<wire.OfferCompletion>;
type Sold = Pick<ProductLine, 'menuableId' | 'menuableType'>;

const isSame = (one: Sold, other: Sold) =>
  one.menuableId === other.menuableId && one.menuableType === other.menuableType;

type Question<Answer> = (
  cart: Parameters<typeof cartService.offerCompletion>[0],
) => Promise<ApiResponse<Answer>>;

/** An answer about the cart as it is; null where none comes, or where the cart is another one or ordered by then. */
const ask =
  <Answer>(question: Question<Answer>, isWithCode = true): Thunk<Promise<Success<Answer> | null>> =>
  async (_, getState) => {
    const { prices, coupon } = getState().cart;
    const buying = buyingOf(getState());
    if (!buying || prices.items.length === 0 || !isCartPriced(getState())) return null;
    const lines = prices.items.map(inRequestForm);
    const answer = await question({ ...buying, lines, code: isWithCode ? coupon : null });
    const { cart } = getState();
    return answer.ok && cart.prices === prices && !cart.loadingOrder ? answer : null;
  };

/** A better price comes without the code, which it leaves no room for. */
const accept = (lines: readonly NewLine[]) => cartActions.replaceCartItems(lines, null);

const propose = (content: DynamicPricesContent) =>
  dialogActions.showDialog(orderDialogs.dynamicPrices(content));

/** What an offer lacks to be complete. */
const findRemainingProductInOffer = ({ offer, remainingGroup }: Completion) => {
  const wanted = remainingGroup.matchingItems[0];
  return offer.groups
    .find(({ id }) => id === remainingGroup.group.id)
    ?.productOfferGroups.find(product => wanted && isSame(product, wanted));
};

/** Puts the offer together from the cart, one unit for each of its steps, and the product that was missing. */
const complete = (lines: readonly NewLine[], completion: Completion): readonly NewLine[] | null => {
  const missing = findRemainingProductInOffer(completion);
  if (!missing) return null;
  const { menuable, ...sold } = missing;
  const { name, dropdownText, variantName } = menuable;
  const groupProducts: GroupProduct[] = [{ ...sold, name, variantName: dropdownText ?? variantName }];
  let rest = lines;
  for (const { offerGroup, matchingItems } of completion.usedGroups) {
    const line = rest.filter(isProductLine).find(each => matchingItems.some(item => isSame(item, each)));
    if (!line) return null;
    rest = removingOne(line)(rest);
    const { quantity: _, withLoyalty: __, ...product } = line;
    groupProducts.push({ ...product, offerGroupId: offerGroup.id } as GroupProduct);
  }
  const combo = { offerId: completion.offer.id, offerType: 'Combo', name: '', quantity: 1, groupProducts };
  return adding(combo)(rest);
};

const checkCartRules = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const answer = await dispatch(ask(cartService.checkCartRules, false));
  if (!answer?.data) return;
  const rule = keysToCamelCase(answer.data);
  const { ruleable, product, price, originalPrice } = rule;
  const line = {
    menuableId: rule.ruleableId,
    menuableType: rule.ruleableType,
    ruleId: rule.id,
    name: product,
    variantName: ruleable.dropdownText ?? ruleable.name,
    quantity: 1,
  };
  dispatch(
    propose({
      type: 'appliedPromos',
      itemName: product,
      price,
      savedCash: originalPrice - price,
      onAccept: () => dispatch(accept(adding(line)(getState().cart.prices.items))),
    }),
  );
};

const completeOffers = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const answer = await dispatch(ask(cartService.offerCompletion));
  if (!answer) return;
  const completion = keysToCamelCase(answer.data ?? [])[0];
  const lines = completion && complete(getState().cart.prices.items, completion);
  if (!lines) {
    await dispatch(checkCartRules());
    return;
  }
  dispatch(
    propose({
      type: 'offerCompletions',
      itemName: findRemainingProductInOffer(completion)?.menuable.name ?? '',
      price: completion.remainingPrice,
      onAccept: () => dispatch(accept(lines)),
    }),
  );
};

const unitsOf = (offer: OfferLine): OfferLine[] =>
  createArray(offer.quantity).map(() => ({
    ...offer,
    quantity: 1,
    total: offer.total / offer.quantity,
  }));

/** The offers of a better cart that aren't in this one, unit by unit. */
const newOffers = (items: readonly object[], lines: readonly CartLine[]) => {
  let known: readonly NewLine[] = lines;
  return (items as readonly CartLine[])
    .filter(isOfferLine)
    .flatMap(unitsOf)
    .filter(offer => {
      const rest = removingOne(offer)(known);
      const isNew = rest === known;
      known = rest;
      return isNew;
    });
};

const isPaidFor = (line: NewLine): line is ProductLine => isProductLine(line) && !line.withLoyalty;

/**
 * Folds products of the cart into offers; null where one of them is missing. All else stays as the customer has made it,
 * which the answer doesn't tell.
 */
const fold = (lines: readonly NewLine[], offers: readonly OfferLine[]): readonly NewLine[] | null => {
  let rest = lines;
  for (const { offerGroupId: _, ...product } of offers.flatMap(({ groupProducts }) => groupProducts)) {
    const candidates = rest.filter(isPaidFor).filter(line => isSame(line, product));
    const line = getCartItem({ ...product, quantity: 1 }, candidates) ?? candidates[0];
    if (!line) return null;
    rest = removingOne(line)(rest);
  }
  return offers.reduce((all, offer) => adding(offer)(all), rest);
};

const fullNameOf = (line: ProductLine) =>
  isVariant(line.menuableType) ? `${line.name} ${shortLabel(line).toLowerCase()}`.trim() : line.name;

/** Looks for a better price of the cart, and proposes the first that is found. */
export const getCartPricesOptimization = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const answer = await dispatch(ask(cartService.getCartPricesOptimization));
  if (!answer) return;
  const { optimizedItems = [], items, total } = keysToCamelCase(answer.data);
  const { prices } = getState().cart;
  // A gift card may have paid it all.
  const savedCash = prices.total - total;
  if (optimizedItems.length === 0 || savedCash <= 0) {
    await dispatch(completeOffers());
    return;
  }
  const offers = newOffers(items, prices.items);
  const lines = fold(prices.items, offers);
  if (!lines) return;
  const names = optimizedItems.flatMap(item => {
    const line = prices.items.filter(isPaidFor).find(each => isSame(each, item));
    return line ? fullNameOf(line) : [];
  });
  dispatch(
    propose({
      type: 'comboDetected',
      itemsNames: names.join(', '),
      offersAmount: offers.length,
      price: offers.reduce((sum, offer) => sum + offer.total, 0),
      savedCash,
      onAccept: () => dispatch(accept(lines)),
    }),
  );
};
