import { COMPONENTS, EVENTS_NAME } from '@constants/analytics';
import { routes } from '@constants/routes';
import { strings } from '@translations/home';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import { appStore } from '../appStore';
import type { Thunk } from '../core/actions';
import type { OrderCreatedContent } from '../dialog/contents';
import { simple } from '../dialog/entries/simple';
import type { DialogDescriptor } from '../dialog/types';
import { navigate } from '../nav/actions';
import { resetToTab } from '../nav/resets';
import { showRateModal } from '../rate/actions';

interface ActiveOrderOptions {
  /** Continues with the order. Missing contact data are asked for first. */
  onConfirm: () => unknown;
  /** The name of the payment method with which the earlier order may still be paid. */
  openPayment?: string;
}

const logChoice = (name: string) =>
  logEvent(EVENTS.PRESS_ITEM({ currentRoute: routes.Cart, itemType: COMPONENTS.MODAL, name }));

const showOrders = (): Thunk => dispatch => {
  dispatch(navigate({ routeName: 'ActiveOrders' }));
  dispatch(logEvent(EVENTS.ACTUAL_ORDERS));
};

export const confirmedOrderDialogs = {
  orderCreated: ({
    leadsToOrders,
    points,
  }: Pick<OrderCreatedContent, 'leadsToOrders' | 'points'>): DialogDescriptor => ({
    dialogType: 'orderCreated',
    dialogContent: {
      leadsToOrders,
      points,
      onAccept: () => {
        appStore.dispatch(logEvent(EVENTS.GO_TO_ORDERS));
        if (leadsToOrders) appStore.dispatch(showOrders());
        appStore.dispatch(showRateModal());
      },
      onJoin: () => {
        appStore.dispatch(navigate({ routeName: 'GuestPasswordInput', params: { points } }));
      },
    },
  }),

  /** Asks whether to place an order while another one is active. */
  activeOrder: ({ onConfirm, openPayment }: ActiveOrderOptions) =>
    simple({
      title: strings.ACTIVE_ORDER(),
      message: openPayment
        ? strings.OPEN_PAYMENT_DESCRIPTION(openPayment)
        : strings.ACTIVE_ORDER_DESCRIPTION(),
      acceptText: strings.CONFIRM_ORDER(),
      denyText: strings.GO_TO_ORDER(),
      secondAction: true,
      image: 'ic_error_warning',
      onAcceptDialog: () => {
        onConfirm();
        appStore.dispatch(logChoice(EVENTS_NAME.ACTIVE_ORDER_CONFIRM));
      },
      onRejectDialog: () => {
        appStore.dispatch(resetToTab('ActiveOrders'));
        appStore.dispatch(logChoice(EVENTS_NAME.ACTIVE_ORDER_REJECT));
      },
    }),
};
