import { waits } from '@constants/orders';
import { background } from '@platform/background';
import { links } from '@platform/links';
import { awaitsPayment } from '@services/orders/outcome';
import { sentOrders } from '@services/orders/sentOrders';
import { gateways } from '@services/payments/gateways';
import { plainNameOf } from '@services/payments/methods';
import type { PageSource, PaymentStep } from '@services/payments/steps';
import { pushNotificationService } from '@services/pushNotifications';
import { onlyNumbers, removeNumbers } from '@utils/texts';
import type { OrderRecord } from '@wire/orders';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { navigate } from '../nav/actions';
import { resetToTab } from '../nav/resets';
import { cardSecrets } from '../payment/cardSecrets';
import { paymentMethodSelector } from '../payment/selectors';
import { type OrderPayment, paymentSlice } from '../payment/slice';
import type { RootState } from '../rootState';
import { refreshOrders, settlePayment, tellNotPaid, tellOrder, whileProcessing } from './endOrder';

/** The payment method as it was selected when the order was confirmed. */
export interface ChosenPayment {
  /** The method's key. For a saved card it consists of the gateway's name and the card's id. */
  key: string;
  name: string;
  /** Whether coupons, gift cards and points have paid for the whole order. */
  isFree: boolean;
  /** Whether the new card is saved after the payment. */
  savesCard: boolean;
}

export const chosenPayment = (state: RootState): ChosenPayment => {
  const method = paymentMethodSelector(state);
  return {
    key: method?.key ?? '',
    name: method ? plainNameOf(method) : '',
    isFree: state.cart.prices.total === 0,
    savesCard: state.payment.tokenizeCard,
  };
};

/** Opens the wallet's app, which returns by a link. */
const openWallet =
  ({ orderId, method, name }: OrderPayment, url: string): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(resetToTab('ActiveOrders'));
    dispatch(refreshOrders());
    try {
      await links.open(url);
    } catch {
      await sentOrders.learnOfTry(orderId, method, 'over');
      dispatch(tellNotPaid({ name }));
    }
  };

/** Opens the gateway's page. */
const openPage =
  (payment: OrderPayment, source: PageSource): Thunk =>
  dispatch => {
    dispatch(paymentSlice.actions.SET_ONLINE_PAYMENT({ ...payment, source }));
    const params = { orderId: payment.orderId, onlinePaymentRoute: payment.name };
    dispatch(navigate({ routeName: 'OnlinePayment', params }));
    dispatch(refreshOrders());
  };

const follow =
  (payment: OrderPayment, step: PaymentStep): Thunk<unknown> =>
  async dispatch => {
    // The order still waits for its payment, and the customer's next attempt pays it.
    if (step.next === 'nothing') return dispatch(tellNotPaid(payment, step.reason));
    if (step.next === 'outcome') {
      if (step.status === undefined && !step.isOver) {
        dispatch(dialogActions.closeDialog());
        dispatch(resetToTab('ActiveOrders'));
      }
      return dispatch(settlePayment(payment, step, true));
    }
    await sentOrders.learnOfTry(payment.orderId, payment.method, 'open');
    // Nothing that waits behind the countdown may cover the page.
    dispatch(dialogActions.closeDialogs());
    return dispatch(step.next === 'wallet' ? openWallet(payment, step.url) : openPage(payment, step.source));
  };

/** Starts the payment of an order that the backend has created. */
export const startPayment =
  (order: OrderRecord, { key, name, isFree, savesCard }: ChosenPayment): Thunk<Promise<void>> =>
  async dispatch => {
    const orderId = order.id;
    const method = removeNumbers(key);
    const gateway = isFree ? undefined : gateways[method];
    const { cardNumber, creditCardCode } = cardSecrets.take();
    if (!gateway || !awaitsPayment(order)) return dispatch(tellOrder(order));
    const cardId = onlyNumbers(key);
    const isChargedAtOnce = cardId !== '' && gateway.chargesSavedCards;
    // From here on the card may have been charged, even if the answer is lost.
    await sentOrders.addTry(orderId, { method, name, stage: isChargedAtOnce ? 'charged' : 'begun' });
    const start = () =>
      gateway
        .start({ orderId, method, cardId, cardNumber, cvc: creditCardCode, savesCard })
        .catch((): PaymentStep => ({ next: 'outcome' }));
    const startedAt = Date.now();
    const step = await dispatch(whileProcessing(orderId, start));
    // Until the wallet opens, this attempt can't succeed. After hours the order has been given up.
    if (step.next === 'wallet') await background.end();
    const isTooLate = step.next === 'wallet' && Date.now() - startedAt > waits.walletReturn;
    // Any other step needs the customer, so the reminder stays for those who have put the phone away.
    if (step.next === 'outcome') pushNotificationService.forgetReminder('payment');
    await dispatch(follow({ orderId, method, name }, isTooLate ? { next: 'nothing' } : step));
  };
