import { PAYMENT_METHODS } from '@constants/payments';
import { walletService } from '@services/payments/wallet';
import { getQueryParams } from '@utils/urls';
import type { Thunk } from '../core/actions';
import { onOnlinePaymentError, settlePayment } from './endPayment';
import { paymentSlice } from './slice';

/** Goes on with a payment when the customer comes back from the wallet's app. Other links pay for nothing. */
export const processFpayResult =
  (url: string): Thunk<Promise<void>> =>
  async dispatch => {
    const orderId = await walletService.getOrderId();
    if (orderId === null) return;
    await walletService.removeOrderId();
    const payment = { orderId, method: PAYMENT_METHODS.FPAY };
    const referenceId = String(getQueryParams(url).reference_id ?? '');
    if (!url.includes('fpay/confirm')) {
      walletService.reject(orderId, referenceId);
      dispatch(onOnlinePaymentError(payment));
      return;
    }
    dispatch(paymentSlice.actions.ADD_PROCESSING_ID(orderId));
    const answer = await walletService.confirm(orderId, referenceId);
    await dispatch(settlePayment(payment, answer.ok ? answer.data?.status : undefined));
  };
