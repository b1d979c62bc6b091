import { waits } from '@constants/orders';
import { pendingTries } from '@services/orders/nextStep';
import { sentOrders } from '@services/orders/sentOrders';
import type { AppStore } from '@state/appStore';
import { tellNotPlaced } from '@state/order/endOrder';
import { ownTexts } from '@translations/tables';

const strings = ownTexts(
  { notSent: 'La página se cargó de nuevo antes de enviar tu pedido. Revísalo y confirma de nuevo.' },
  { notSent: 'A página foi recarregada antes de enviar o teu pedido. Revê-o e confirma de novo.' },
  { cr: { notSent: 'La página se cargó de nuevo antes de enviar tu pedido. Revisalo y confirmá de nuevo.' } },
);

/** The time since which this browser tab is confirming an order, in milliseconds. It outlasts a reload. */
const KEY = 'confirmingSince';

/** Tells customers that nothing was ordered, if a phone has loaded the page anew while they were confirming an order. */
export const tellUnsentOrder = async ({ dispatch, getState, subscribe }: AppStore) => {
  const since = Number(sessionStorage.getItem(KEY));
  sessionStorage.removeItem(KEY);
  let isConfirming = false;
  subscribe(() => {
    if (getState().cart.loadingOrder === isConfirming) return;
    isConfirming = !isConfirming;
    if (isConfirming) sessionStorage.setItem(KEY, String(Date.now()));
    // A page that is being left still learns that its requests have failed, but its timers no longer run.
    else setTimeout(() => isConfirming || sessionStorage.removeItem(KEY));
  });
  // After hours the device no longer knows whether the order was sent.
  if (Date.now() >= since + waits.news) return;
  // "Confirmar" may also have paid an order that was sent before.
  const wasSent = (await sentOrders.get()).some(
    order => order.sentAt >= since || (!order.isTold && pendingTries(order).length > 0),
  );
  if (!wasSent) dispatch(tellNotPlaced(strings.NOT_SENT()));
};
