import type { DispatchChoice, Schedule } from '@services/models/delivery';
import { deliveryActions } from '@state/delivery/actions';
import { servingStore } from '@state/delivery/dispatchRules';
import { keepTimeOrNot } from '@state/delivery/keepTime';
import { getDeliveryDays, getScheduledDelivery, needsSchedule } from '@state/delivery/schedule';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { useState } from 'react';

/** Stores the scheduled time that an order from a closed store needs. */
export const useSubmitScheduledOrder = (choice: DispatchChoice | null) => {
  const dispatch = useAppDispatch();
  const hoursAhead = useAppSelector(({ settings }) => settings.orderSettings.maxHoursOrderDelay);
  const { scheduledDelivery, deliveryTime } = useAppSelector(({ delivery }) => delivery);
  const [hasMissedTime, setHasMissedTime] = useState(false);

  const isNeeded = choice !== null && needsSchedule(choice);
  const schedule = isNeeded
    ? getScheduledDelivery(getDeliveryDays(servingStore(choice), hoursAhead), scheduledDelivery, deliveryTime)
    : null;
  const lacksTime = isNeeded && !schedule;

  return {
    schedule,
    onSchedule: (chosen: Schedule) => {
      dispatch(deliveryActions.setScheduledDelivery(chosen));
    },
    /** Whether to show an error, because the customer has tried to continue without a time. */
    showError: hasMissedTime && lacksTime,
    handleSubmit: (confirm: (schedule: Schedule | null) => unknown) => {
      setHasMissedTime(lacksTime);
      if (choice === null || lacksTime) return undefined;
      return isNeeded ? confirm(schedule) : dispatch(keepTimeOrNot(choice, confirm));
    },
  };
};
