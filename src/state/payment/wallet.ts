import { PAYMENT_STATUS } from '@constants/orders';
import { PAYMENT_METHODS } from '@constants/payments';
import { orderService } from '@services/orders';
import { outcomeOfOrder } from '@services/orders/outcome';
import { onlineConfirm } from '@services/payments/steps';
import { type WalletReturn, walletService } from '@services/payments/wallet';
import { strings } from '@translations/cart';
import { getQueryParams } from '@utils/urls';
import type { Thunk } from '../core/actions';
import { closePayment, settlePayment, showValidation } from './endPayment';
import { paymentSlice } from './slice';

const isOpen = async (orderId: number) => {
  const answer = await orderService.getOrder(orderId);
  return answer.ok && outcomeOfOrder(answer.data) === 'open';
};

const endPayment =
  (back: WalletReturn): Thunk<Promise<void>> =>
  async dispatch => {
    const ended = await walletService.end(back);
    if (ended === undefined) return;
    await walletService.forgetReturn(back);
    if (ended === null) return;
    const { orderId, job } = ended;
    if (job) {
      dispatch(paymentSlice.actions.ADD_PROCESSING_ID(orderId));
      dispatch(showValidation());
    }
    const status = job && (await onlineConfirm(job));
    // The link was an old one if its order still waits for the money: a later payment is open in the wallet.
    if (status !== PAYMENT_STATUS.COMPLETED && (await isOpen(orderId))) {
      dispatch(closePayment({ orderId }));
      return;
    }
    await walletService.forget(orderId);
    const payment = { orderId, method: PAYMENT_METHODS.FPAY, name: strings.FPAY() };
    await dispatch(settlePayment(payment, { status }));
  };

/** Goes on with what the wallet has come back from, as soon as it is known who pays. */
export const endWalletPayments = (): Thunk<Promise<unknown>> => async (dispatch, getState) => {
  if (!getState().auth.currentUser) return;
  const returns = await walletService.getReturns();
  await Promise.all(returns.map(back => dispatch(endPayment(back))));
};

/** The customer comes back from the wallet's app. Other links pay for nothing, and change nothing. */
export const processFpayResult =
  (url: string): Thunk<Promise<void>> =>
  async dispatch => {
    const { reference_id: referenceId } = getQueryParams(url);
    if (typeof referenceId !== 'string' || !(await walletService.isAwaited())) return;
    await walletService.keepReturn({ referenceId, isConfirmed: url.includes('fpay/confirm') });
    await dispatch(endWalletPayments());
  };
