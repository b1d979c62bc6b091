import { isDelivery } from '@services/delivery/dispatchTypes';
import { errorText } from '@translations/home/errorText';
import { strings } from '@translations/stores';
import { onlyGiftCardsInCart } from '../cart/totals';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { isTimeMissing, showFutureOrder } from '../delivery/dispatchRules';
import { isToCome } from '../delivery/schedule';
import { showFailure } from '../dialog/failures';
import { navigate } from '../nav/actions';
import { leavingOfScreen } from '../nav/closing';
import type { RootState } from '../rootState';

const refusals: readonly unknown[] = [
  'MAX_ORDER_DELAY_EXCEEDED',
  'MIN_ORDER_DELAY_NOT_REACHED',
  'FUTURE_ORDERS_NOT_ENABLED',
];

/** Whether the backend refused an order because of its time. The argument is the refusal's description. */
export const isTimeRefused = (description: unknown) => refusals.includes(description);

const chooseTime = () => navigate({ routeName: 'EditAddress', params: { goToCart: true } });

/** Tells the customer that the chosen time is no longer available, and asks for another one. */
export const tellTimeIsGone = (): Thunk => dispatch => {
  dispatch(deliveryActions.setDeliveryTime(null));
  dispatch(deliveryActions.refreshStore());
  dispatch(chooseTime());
  dispatch(showFailure(strings.TIME_IS_GONE()));
};

const STORE_CLOSED = 1024;

/**
 * Tells the customer that the store is closed, and asks for another time or, if the store takes no scheduled orders,
 * for another store.
 */
const leaveClosedStore = (): Thunk => (dispatch, getState) => {
  const { deliveryType, selectedStore } = getState().delivery;
  dispatch(chooseTime());
  if (!isDelivery(deliveryType) || !showFutureOrder(selectedStore)) {
    dispatch(showFailure(errorText(STORE_CLOSED)));
  }
};

const hasPassed = ({ delivery: { deliveryTime } }: RootState) =>
  deliveryTime !== null && !isToCome(deliveryTime);

/**
 * Whether the order can be made at its time. If it can't, the customer is asked for another one. Gift cards are sent at
 * any time.
 */
export const verifyTime = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  if (onlyGiftCardsInCart(getState())) return true;
  const hasLeft = dispatch(leavingOfScreen());
  if (hasPassed(getState())) dispatch(tellTimeIsGone());
  else if (isTimeMissing(getState())) {
    // The store may have opened meanwhile.
    await dispatch(deliveryActions.refreshStore());
    if (!hasLeft() && isTimeMissing(getState())) dispatch(leaveClosedStore());
  }
  return !hasLeft();
};
