import { PAYMENT_METHODS } from '@constants/payments';
import { isAnswered } from '@services/http/response';
import { walletService } from '@services/payments/wallet';
import { strings } from '@translations/cart';
import { getQueryParams } from '@utils/urls';
import type { Thunk } from '../core/actions';
import { settlePayment, showValidation } from './endPayment';
import { paymentSlice } from './slice';

/** Goes on with a payment when the customer comes back from the wallet's app. Other links pay for nothing. */
export const processFpayResult =
  (url: string): Thunk<Promise<void>> =>
  async dispatch => {
    if (!(await walletService.isAwaited())) return;
    dispatch(showValidation());
    const isConfirmed = url.includes('fpay/confirm');
    const ended = await walletService.end(String(getQueryParams(url).reference_id ?? ''), isConfirmed);
    if (!ended) return;
    const { orderId, answer } = ended;
    await walletService.forget(orderId);
    dispatch(paymentSlice.actions.ADD_PROCESSING_ID(orderId));
    const status = answer.ok ? answer.data?.status : undefined;
    const payment = { orderId, method: PAYMENT_METHODS.FPAY, name: strings.FPAY() };
    await dispatch(settlePayment(payment, { status, isOver: !isConfirmed && isAnswered(answer) }));
  };
