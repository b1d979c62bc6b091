import { cartService } from '@services/cart';
import { adding } from '@services/cart/lineList';
import { findRemainingProductInOffer, ruleCartItem, suggestCombo } from '@services/cart/offerCompletion';
import { foldInto, getOptimizedItemsData, newOffers } from '@services/cart/optimizedCart';
import { itemsSerializer } from '@services/cart/request';
import type { ApiResponse, Success } from '@services/http/response';
import type { NewLine } from '@services/models/cart';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import type { DynamicPricesContent } from '../dialog/contents';
import { orderDialogs } from '../dialog/entries/orders';
import { cartActions } from './actions';
import { buyingOf, isCartPriced } from './pricedFor';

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
    const lines = itemsSerializer(prices.items);
    const answer = await question({ ...buying, lines, code: isWithCode ? coupon : null });
    const { cart } = getState();
    return answer.ok && cart.prices === prices && !cart.loadingOrder ? answer : null;
  };

/** A better price comes without the code, which it leaves no room for. */
const accept = (lines: readonly NewLine[]) => cartActions.replaceCartItems(lines, null);

const propose =
  (proposal: DynamicPricesContent): Thunk =>
  (dispatch, getState) => {
    const { prices, coupon } = getState().cart;
    const onTakeBack = () => dispatch(cartActions.replaceCartItems(prices.items, coupon));
    dispatch(dialogActions.showDialog(orderDialogs.dynamicPrices({ ...proposal, onTakeBack })));
  };

const checkCartRules = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const answer = await dispatch(ask(cartService.checkCartRules, false));
  if (!answer?.data) return;
  const rule = keysToCamelCase(answer.data);
  const { product, price, originalPrice } = rule;
  dispatch(
    propose({
      type: 'appliedPromos',
      itemName: product,
      price,
      savedCash: originalPrice - price,
      onAccept: () => dispatch(accept(adding(ruleCartItem(rule))(getState().cart.prices.items))),
    }),
  );
};

const completeOffers = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const answer = await dispatch(ask(cartService.offerCompletion));
  if (!answer) return;
  const completion = keysToCamelCase(answer.data ?? [])[0];
  const lines = completion && suggestCombo(getState().cart.prices.items, completion);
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

/** Looks for a better price of the cart, and proposes the first that is found. */
export const getCartPricesOptimization = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // The better price leaves no room for the cart's code, so it is compared without.
  const answer = await dispatch(ask(cartService.getCartPricesOptimization, false));
  if (!answer) return;
  const { optimizedItems = [], items, total } = keysToCamelCase(answer.data);
  const { prices } = getState().cart;
  // The code may save more.
  const savedCash = prices.total - total;
  if (optimizedItems.length === 0 || savedCash <= 0) {
    await dispatch(completeOffers());
    return;
  }
  const offers = newOffers(items, prices.items);
  const lines = foldInto(offers, prices.items);
  if (!lines) return;
  dispatch(
    propose({
      type: 'comboDetected',
      ...getOptimizedItemsData(offers, optimizedItems, prices.items),
      savedCash,
      onAccept: () => dispatch(accept(lines)),
    }),
  );
};
