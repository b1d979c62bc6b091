import { isDelivery } from '@services/delivery/dispatchTypes';
import type { DispatchChoice, Schedule } from '@services/models/delivery';
import { ownTexts } from '@translations/tables';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { simple } from '../dialog/entries/simple';
import { isSameChoice, servingStore, settledChoice, showFutureOrder } from './dispatchRules';
import { getDeliveryDays, getScheduledDelivery } from './schedule';

const strings = ownTexts(
  {
    thisTimeOrSoon: 'La tienda ya está abierta. ¿Quieres tu pedido a esta hora o lo antes posible?',
    thisTime: 'A esta hora',
    soon: 'Lo antes posible',
  },
  {
    thisTimeOrSoon: 'A loja já está aberta. Queres o teu pedido a esta hora ou o mais rápido possível?',
    thisTime: 'A esta hora',
    soon: 'O mais rápido possível',
  },
  {
    cr: { thisTimeOrSoon: 'La tienda ya está abierta. ¿Querés tu pedido a esta hora o lo antes posible?' },
  },
);

/**
 * Continues with the time of an order from an open store. If the customer had picked or confirmed a time while the
 * store was closed, they decide whether it remains.
 */
export const keepTimeOrNot =
  (choice: DispatchChoice, confirm: (schedule: Schedule | null) => unknown): Thunk<unknown> =>
  (dispatch, getState) => {
    const { delivery, settings } = getState();
    const store = servingStore(choice);
    const confirmed = isSameChoice(settledChoice(delivery), choice) ? delivery.deliveryTime : null;
    const days = getDeliveryDays(store, settings.orderSettings.maxHoursOrderDelay);
    const canSchedule = isDelivery(choice.type) && showFutureOrder(store);
    const schedule = canSchedule ? getScheduledDelivery(days, delivery.scheduledDelivery, confirmed) : null;
    if (!schedule) return confirm(null);
    const { scheduledDeliveryDay: day, scheduledDeliveryTime: slot } = schedule;
    const question = simple({
      title: `${day.name}, ${slot.format}`,
      message: strings.THIS_TIME_OR_SOON(),
      acceptText: strings.THIS_TIME(),
      denyText: strings.SOON(),
      secondAction: true,
      onAcceptDialog: () => confirm(schedule),
      onRejectDialog: () => confirm(null),
    });
    return dispatch(dialogActions.showDialog(question));
  };
