/*
 * Connects a store's delivery days with the sheet where the customer picks a time. It holds only
 * whether the sheet is open; the chosen schedule belongs to the caller. Opening the sheet computes
 * the days anew, and confirming hands the day and the slot to `onSchedule`.
 */
import type { Schedule } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { getDeliveryDays } from '@state/delivery/schedule';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/stores';
import { type ComponentProps, useMemo, useState } from 'react';
import type { SlotSheet } from '../SlotSheet';

export interface ScheduledDelivery {
  /** The store, which is closed but takes scheduled orders. */
  store: Store;
  /**
   * Null until the customer has confirmed a time.
   */
  schedule: Schedule | null;
  onSchedule: (schedule: Schedule) => void;
}

/** Returns the half-hours of the first day on which the store delivers. */
export const useScheduledDelivery = ({ store, schedule, onSchedule }: ScheduledDelivery) => {
  const [visible, setVisible] = useState(false);
  const hoursAhead = useAppSelector(({ settings }) => settings.orderSettings.maxHoursOrderDelay);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time it opens, some half-hours have passed
  const day = useMemo(
    () => getDeliveryDays(store, hoursAhead).find(({ slots }) => slots.length > 0),
    [store, hoursAhead, visible],
  );
  // With no schedule, both values are undefined and the field asks for a time.
  const { scheduledDeliveryDay: chosenDay, scheduledDeliveryTime: time } = schedule ?? {};

  const sheet: ComponentProps<typeof SlotSheet> = {
    visible,
    slots: day?.slots ?? [],
    selected: day?.name === chosenDay?.name ? time : undefined,
    // The day is stored without its list of slots, next to the one slot that was chosen. Closing
    // is left to `onClose`, which the sheet calls afterwards.
    onConfirm: slot => {
      if (!day) return;
      const { slots: _, ...scheduledDeliveryDay } = day;
      onSchedule({ scheduledDeliveryDay, scheduledDeliveryTime: slot });
    },
    onClose: () => setVisible(false),
  };

  return {
    scheduledTime: chosenDay ? `${chosenDay.name}, ${time?.format}` : strings.CHOOSE_TIME(),
    openSheet: () => setVisible(true),
    sheet,
  };
};
