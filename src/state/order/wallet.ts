import { PAYMENT_METHODS } from '@constants/payments';
import { pendingTries } from '@services/orders/nextStep';
import { type SentOrder, sentOrders } from '@services/orders/sentOrders';
import { onlineConfirm } from '@services/payments/steps';
import { type WalletReturn, walletService } from '@services/payments/wallet';
import { strings } from '@translations/cart';
import { getQueryParams } from '@utils/urls';
import type { Thunk } from '../core/actions';
import { resetToTab } from '../nav/resets';
import { settlePayment, whileProcessing } from './endOrder';
import { getSentOrders } from './formerOrders';

const { FPAY } = PAYMENT_METHODS;

/**
 * The orders that the wallet's app may still report as paid. An order whose success was told isn't one of them: if its
 * link is opened again, there is nothing new to tell.
 */
const awaitingWallet = (orders: readonly SentOrder[]) =>
  orders
    .filter(order => !order.isTold && pendingTries(order).some(({ method }) => method === FPAY))
    .flatMap(({ id }) => id ?? []);

const isAwaited = async () => awaitingWallet(await sentOrders.get()).length > 0;

const endPayment =
  (back: WalletReturn): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const orderIds = awaitingWallet(await getSentOrders(getState()));
    const isForSomebodyElse = orderIds.length === 0 && (await isAwaited());
    if (isForSomebodyElse) return;
    const ended = await walletService.end(back, orderIds);
    if (ended === undefined) return;
    await walletService.forgetReturn(back);
    if (ended === null) return;
    const { orderId, job } = ended;
    const payment = { orderId, method: FPAY, name: strings.FPAY() };
    if (!job) return dispatch(settlePayment(payment, { isOver: true }));
    await sentOrders.learnOfTry(orderId, FPAY, 'claimed');
    dispatch(resetToTab('ActiveOrders'));
    const status = await dispatch(whileProcessing(orderId, () => onlineConfirm(job)));
    await dispatch(settlePayment(payment, { status }));
  };

/** Processes the results that the wallet's app has returned, as soon as the customer is known. */
export const endWalletPayments = (): Thunk<Promise<unknown>> => async (dispatch, getState) => {
  if (!getState().auth.currentUser) return;
  const returns = await walletService.getReturns();
  await Promise.all(returns.map(back => dispatch(endPayment(back))));
};

/** Handles the link by which the wallet's app returns. Any other link has no effect. */
export const processFpayResult =
  (url: string): Thunk<Promise<void>> =>
  async dispatch => {
    const { reference_id: referenceId } = getQueryParams(url);
    if (typeof referenceId !== 'string' || !(await isAwaited())) return;
    await walletService.keepReturn({ referenceId, isConfirmed: url.includes('fpay/confirm') });
    await dispatch(endWalletPayments());
  };
