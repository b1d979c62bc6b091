import { cartService } from '@services/cart';
import { adding } from '@services/cart/lineList';
import { findRemainingProductInOffer, ruleCartItem, suggestCombo } from '@services/cart/offerCompletion';
import { foldInto, newOffers } from '@services/cart/optimizedCart';
import type { ApiResponse, Success } from '@services/http/response';
import type { NewLine } from '@services/models/cart';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import type { DynamicPricesContent, PriceProposal } from '../dialog/contents';
import { orderDialogs } from '../dialog/entries/orders';
import { leavingOfScreen } from '../nav/closing';
import type { RootState } from '../rootState';
import { cartActions } from './actions';
import { cartPricingRequest } from './cartChange';

type Question<Answer> = (
  cart: Parameters<typeof cartService.offerCompletion>[0],
) => Promise<ApiResponse<Answer>>;

/**
 * The code to keep when a better price is applied. Coupons can't be combined with one, while a gift card only pays for
 * the order.
 */
const remainingCode = ({ cart }: RootState) => (cart.prices.giftCard ? cart.coupon : null);

/**
 * Asks the backend about the current cart. Returns null if there is no answer, if the cart has changed or was ordered
 * meanwhile, or if the customer has left the screen.
 */
const ask =
  <Answer>(question: Question<Answer>): Thunk<Promise<Success<Answer> | null>> =>
  async (dispatch, getState) => {
    const { prices } = getState().cart;
    const hasLeft = dispatch(leavingOfScreen());
    const priced = cartPricingRequest(getState());
    if (!priced) return null;
    const answer = await question({ ...priced, code: remainingCode(getState()) });
    const { cart } = getState();
    return answer.ok && cart.prices === prices && !cart.loadingOrder && !hasLeft() ? answer : null;
  };

/**
 * Proposes a change of the cart. It is made to the lines that are there when the customer accepts, since another tab of
 * the browser may have added some, and not at all if what it would replace has gone.
 */
const propose =
  (
    proposal: PriceProposal & Pick<DynamicPricesContent, 'price' | 'savedCash'>,
    change: (lines: readonly NewLine[]) => readonly NewLine[] | null | undefined,
  ): Thunk =>
  (dispatch, getState) => {
    const onAccept = () => {
      const lines = change(getState().cart.prices.items);
      if (lines) dispatch(cartActions.replaceCartItems(lines, remainingCode(getState())));
    };
    const onTakeBack = () => dispatch(cartActions.giveUpPricing());
    dispatch(dialogActions.showDialog(orderDialogs.dynamicPrices({ ...proposal, onAccept, onTakeBack })));
  };

const checkCartRules = (): Thunk<Promise<void>> => async dispatch => {
  const answer = await dispatch(ask(cartService.checkCartRules));
  if (!answer?.data) return;
  const rule = keysToCamelCase(answer.data);
  const { product, price, originalPrice } = rule;
  dispatch(
    propose(
      { type: 'appliedPromos', itemName: product, price, savedCash: originalPrice - price },
      adding(ruleCartItem(rule)),
    ),
  );
};

const completeOffers = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const answer = await dispatch(ask(cartService.offerCompletion));
  if (!answer) return;
  const completion = keysToCamelCase(answer.data ?? [])[0];
  if (!completion || !suggestCombo(getState().cart.prices.items, completion)) {
    await dispatch(checkCartRules());
    return;
  }
  dispatch(
    propose(
      {
        type: 'offerCompletions',
        itemName: findRemainingProductInOffer(completion)?.menuable.name ?? '',
        price: completion.remainingPrice,
      },
      lines => suggestCombo(lines, completion),
    ),
  );
};

/** Searches for a cheaper way to buy the same cart, and proposes the first one found. */
export const getCartPricesOptimization = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const answer = await dispatch(ask(cartService.getCartPricesOptimization));
  if (!answer) return;
  const { optimizedItems = [], items, total } = keysToCamelCase(answer.data);
  const { prices } = getState().cart;
  const savedCash = prices.total - total;
  // The coupon would be lost, and saves more than any of the offers.
  if (savedCash < 0) return;
  if (optimizedItems.length === 0 || savedCash === 0) {
    await dispatch(completeOffers());
    return;
  }
  const offers = newOffers(items, prices.items);
  const folded = foldInto(offers, prices.items);
  if (!folded) return;
  dispatch(
    propose(
      {
        type: 'comboDetected',
        offersAmount: offers.length,
        price: offers.reduce((sum, offer) => sum + offer.total, 0),
        itemsNames: folded.itemsNames,
        savedCash,
      },
      lines => foldInto(offers, lines)?.lines,
    ),
  );
};
