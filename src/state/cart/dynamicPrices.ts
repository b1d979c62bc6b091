import { cartService } from '@services/cart';
import { adding, removingOne } from '@services/cart/lineList';
import { inRequestForm } from '@services/cart/request';
import { type GroupProduct, isProductLine, type NewLine, type ProductLine } from '@services/models/cart';
import { type CamelCased, keysToCamelCase } from '@utils/keyCase';
import type * as wire from '@wire/suggestions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import type { DynamicPricesContent } from '../dialog/contents';
import { orderDialogs } from '../dialog/entries/orders';
import { servingOf } from '../menu/catalogue';
import type { RootState } from '../rootState';
import { cartActions } from './actions';

type Completion = CamelCased<wire.OfferCompletion>;
type Sold = Pick<ProductLine, 'menuableId' | 'menuableType'>;

const isSame = (one: Sold, other: Sold) =>
  one.menuableId === other.menuableId && one.menuableType === other.menuableType;

const requestOf = (state: RootState) => {
  const serving = servingOf(state);
  const { prices, coupon } = state.cart;
  if (!serving || prices.items.length === 0) return null;
  const { externalId } = state.auth.currentUser ?? {};
  return { ...serving, lines: prices.items.map(inRequestForm), code: coupon, externalId };
};

/** A better price comes without the code, which it leaves no room for. */
const accept =
  (lines: readonly NewLine[]): Thunk =>
  dispatch => {
    dispatch(cartActions.clearRedeemCoupon());
    dispatch(cartActions.replaceCartItems(lines));
  };

const propose = (content: DynamicPricesContent) =>
  dialogActions.showDialog(orderDialogs.dynamicPrices(content));

/** What an offer lacks to be complete. */
const missingProduct = ({ offer, remainingGroup }: Completion) => {
  const wanted = remainingGroup.matchingItems[0];
  return offer.groups
    .find(({ id }) => id === remainingGroup.group.id)
    ?.productOfferGroups.find(product => wanted && isSame(product, wanted));
};

/** Puts the offer together from the cart, one unit for each of its steps, and the product that was missing. */
const complete = (lines: readonly NewLine[], completion: Completion): readonly NewLine[] | null => {
  const missing = missingProduct(completion);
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
  const request = requestOf(getState());
  const answer = request && (await cartService.checkCartRules({ ...request, code: null }));
  if (!answer?.ok || !answer.data) return;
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
  const request = requestOf(getState());
  const answer = request && (await cartService.offerCompletion(request));
  if (!answer?.ok) return;
  const completion = keysToCamelCase(answer.data ?? [])[0];
  const lines = completion && complete(getState().cart.prices.items, completion);
  if (!lines) {
    await dispatch(checkCartRules());
    return;
  }
  dispatch(
    propose({
      type: 'offerCompletions',
      itemName: missingProduct(completion)?.menuable.name ?? '',
      price: completion.remainingPrice,
      onAccept: () => dispatch(accept(lines)),
    }),
  );
};

/** Looks for a better price of the cart, and proposes the first that is found. */
export const getCartPricesOptimization = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const request = requestOf(getState());
  const answer = request && (await cartService.getCartPricesOptimization(request));
  if (!answer?.ok) return;
  const { optimizedItems = [], items, total } = keysToCamelCase(answer.data);
  if (optimizedItems.length === 0) {
    await dispatch(completeOffers());
    return;
  }
  const { prices } = getState().cart;
  const offers = items.filter(line => 'offerId' in line);
  const nameOf = (item: Sold) => prices.items.filter(isProductLine).find(line => isSame(line, item))?.name;
  dispatch(
    propose({
      type: 'comboDetected',
      itemsNames: optimizedItems.map(nameOf).filter(Boolean).join(', '),
      offersAmount: offers.length,
      price: offers.reduce((sum, line) => sum + line.total, 0),
      savedCash: prices.total - total,
      onAccept: () => dispatch(accept(items as NewLine[])),
    }),
  );
};
