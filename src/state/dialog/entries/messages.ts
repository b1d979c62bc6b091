import { strings } from '@translations/home';
import { goToPlatformStore } from '@utils/appStores';
import { installFpayApp } from '../../payment/fpayApp';
import type { DialogDescriptor } from '../types';
import { type OnClose, simple } from './simple';

const warning = (title: string, message: string, onCloseDialog?: OnClose) =>
  simple({ title, message, acceptText: strings.ERROR_ACCEPT(), image: 'ic_error_warning' }, onCloseDialog);

export const messageDialogs = {
  /** Shows a spinner until it is closed or another dialog replaces it. */
  loading: (onCloseDialog?: OnClose): DialogDescriptor => ({
    dialogType: 'loading',
    dialogContent: { canLeave: true },
    onCloseDialog,
  }),

  loadingOrderCreated: (): DialogDescriptor => ({
    dialogType: 'loading',
    dialogContent: { pizzaSpinner: true },
  }),

  /** Tells the customer about a failure. */
  onFailure: (message = '', onCloseDialog?: OnClose) =>
    warning(strings.ERROR_TITLE(), message, onCloseDialog),

  /** Tells the customer that the start has failed, and offers to try again. */
  startAgain: (message: string, onRetry: () => unknown, onRejectDialog: () => unknown) =>
    simple({
      holdsStart: true,
      title: strings.ERROR_TITLE(),
      message,
      acceptText: strings.TRY_AGAIN(),
      denyText: strings.CLOSE(),
      secondAction: true,
      image: 'ic_error_warning',
      onAcceptDialog: onRetry,
      onRejectDialog,
    }),

  /** Tells the customer what they lose by their action. */
  attention: (message: string, onCloseDialog?: OnClose) =>
    warning(strings.DELETE_ITEM_WITH_RULES(), message, onCloseDialog),

  topOrderItemsAdded: () =>
    simple({ message: strings.MY_TOP_ORDER_ADDED_ITEMS(), acceptText: strings.ACCEPT() }),

  /** Confirms that the help desk has received the message. */
  requestSent: () => simple({ message: strings.REQUEST_SENT(), acceptText: strings.ACCEPT() }),

  couponSteps: () =>
    simple({
      title: strings.FREE_PIZZA_TITLE(),
      message: strings.FREE_PIZZA_STEPS(),
      acceptText: strings.ACCEPT(),
      center: false,
    }),

  /** Asks the customer to update the app. With `force` there is no other choice. */
  updateApp: (force: boolean) =>
    simple({
      title: strings.UPDATE_TITLE(),
      message: force ? strings.FORCE_UPDATE_MESSAGE() : strings.UPDATE_MESSAGE(),
      acceptText: strings.UPDATE_ACCEPT(),
      denyText: strings.UPDATE_DENY(),
      secondAction: !force,
      shouldForceUpdate: force,
      onAcceptDialog: goToPlatformStore,
    }),

  installFpay: () =>
    simple({
      title: strings.FPAY_TITLE(),
      message: strings.FPAY_MESSAGE(),
      acceptText: strings.DOWNLOAD(),
      denyText: strings.CLOSE(),
      secondAction: true,
      image: 'ic_error_warning',
      onAcceptDialog: installFpayApp,
    }),

  /** Asks whether to remove a product that was chosen in a combo's step. */
  obRemoveItem: (onAcceptDialog: () => unknown, item: { name: string }) =>
    simple({
      title: strings.OB_REMOVE_ITEM(item.name),
      message: strings.OB_REMOVE_ITEM_DESC(),
      acceptText: strings.OB_CONFIRM(),
      denyText: strings.OB_NOT_NOW(),
      secondAction: true,
      iconName: 'alert-circle-outline',
      iconSize: 48,
      iconColor: 'basil500',
      showCloseIcon: true,
      onAcceptDialog,
    }),
};
