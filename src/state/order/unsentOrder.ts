import { waits } from '@constants/orders';
import { confirming } from '@services/orders/confirming';
import { pendingTries } from '@services/orders/nextStep';
import { type SentOrder, sentOrders } from '@services/orders/sentOrders';
import type { Thunk } from '../core/actions';
import { tellNotSent } from './endOrder';

/**
 * Tells customers that nothing was ordered, if the app was ended or the page loaded anew while they were confirming an
 * order.
 */
export const tellUnsentOrder = (): Thunk<Promise<void>> => async dispatch => {
  const since = await confirming.takeInterrupted();
  // After hours the device no longer knows whether the order was sent.
  if (since === null || Date.now() >= since + waits.news) return;
  // "Confirmar" may also have paid an order that was sent before, or have waited for news of it.
  const mayBeNews = ({ sentAt, isTold, tries }: SentOrder) =>
    sentAt >= since || (!isTold && (tries.length === 0 || pendingTries({ tries }).length > 0));
  if (!(await sentOrders.get()).some(mayBeNews)) dispatch(tellNotSent());
};
