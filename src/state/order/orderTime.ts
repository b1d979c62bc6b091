import { isDelivery } from '@services/delivery/dispatchTypes';
import { errorText } from '@translations/home/errorText';
import { strings } from '@translations/stores';
import { now } from '@utils/clock';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { isTimeMissing, showFutureOrder } from '../delivery/dispatchRules';
import { showFailure } from '../dialog/failures';
import { navigate } from '../nav/actions';
import { leavingOfScreen } from '../nav/closing';
import type { RootState } from '../rootState';

const refusals: readonly unknown[] = [
  'MAX_ORDER_DELAY_EXCEEDED',
  'MIN_ORDER_DELAY_NOT_REACHED',
  'FUTURE_ORDERS_NOT_ENABLED',
];

/** Whether an order was refused for the time at which it is wanted, by the refusal's description. */
export const isTimeRefused = (description: unknown) => refusals.includes(description);

const chooseTime = () => navigate({ routeName: 'EditAddress', params: { goToCart: true } });

/** Nothing can be had any more at the time that was chosen: another one has to be. */
export const tellTimeIsGone = (): Thunk => dispatch => {
  dispatch(deliveryActions.setDeliveryTime(null));
  dispatch(deliveryActions.refreshStore());
  dispatch(chooseTime());
  dispatch(showFailure(strings.TIME_IS_GONE()));
};

const STORE_CLOSED = 1024;

/** The store is closed: another time has to be chosen or, where it takes none for later, another store. */
const leaveClosedStore = (): Thunk => (dispatch, getState) => {
  const { deliveryType, selectedStore } = getState().delivery;
  dispatch(chooseTime());
  if (!isDelivery(deliveryType) || !showFutureOrder(selectedStore)) {
    dispatch(showFailure(errorText(STORE_CLOSED)));
  }
};

const hasPassed = ({ delivery }: RootState) =>
  delivery.requestedTime !== null && new Date(delivery.requestedTime) <= now();

/** Whether the order can be had at its time. Where it can't, the customer is led to choosing another. */
export const verifyTime = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const hasLeft = dispatch(leavingOfScreen());
  if (hasPassed(getState())) dispatch(tellTimeIsGone());
  else if (isTimeMissing(getState())) {
    // The store may have opened meanwhile.
    await dispatch(deliveryActions.refreshStore());
    if (!hasLeft() && isTimeMissing(getState())) dispatch(leaveClosedStore());
  }
  return !hasLeft();
};
