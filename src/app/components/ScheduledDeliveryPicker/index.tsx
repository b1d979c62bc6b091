import { pictures } from '@assets';
import { ClosedStoreNotice } from '@components/ClosedStoreNotice';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { RadioGroup } from '@components/RadioGroup';
import { SlotSheet } from '@components/SlotSheet';
import { Touchable } from '@components/Touchable';
import type { Store } from '@services/models/store';
import { getDeliveryDays, type Schedule } from '@state/delivery/schedule';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { strings } from '@translations/stores';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** A closed store has no other. */
const scheduleOptions = [{ id: 'later', label: strings.LATER() }];

interface Props {
  /** It is closed, but delivers later. */
  store: Store;
  schedule: Schedule | null;
  onSchedule: (schedule: Schedule) => void;
  /** The customer wanted to go on without a time. */
  showError: boolean;
}

/** Lets the customer say when a closed store is to deliver. */
export const ScheduledDeliveryPicker = ({ store, schedule, onSchedule, showError }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const hoursAhead = useAppSelector(({ settings }) => settings.orderSettings.maxHoursOrderDelay);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time it opens, some half-hours have passed
  const day = useMemo(
    () => getDeliveryDays(store, hoursAhead).find(({ slots }) => slots.length > 0),
    [store, hoursAhead, isOpen],
  );
  const time = schedule?.scheduledDeliveryTime;

  return (
    <View>
      <ClosedStoreNotice store={store} />
      <View style={styles.row}>
        <RadioGroup options={scheduleOptions} />
        <Touchable onPress={() => setIsOpen(true)} style={styles.field}>
          <CustomText oceanGreen>
            {schedule ? `${schedule.scheduledDeliveryDay.name}, ${time?.format}` : strings.CHOOSE_TIME()}
          </CustomText>
          <PictureView source={pictures.time_field} style={styles.clock} />
        </Touchable>
      </View>
      {showError && (
        <View style={styles.error}>
          <PictureView source={pictures.time_error} style={styles.warning} />
          <CustomText error textProps={{ 'aria-live': 'polite' }} style={styles.errorText}>
            {strings.PICK_TIME()}
          </CustomText>
        </View>
      )}
      <SlotSheet
        visible={isOpen}
        slots={day?.slots ?? []}
        selected={day?.name === schedule?.scheduledDeliveryDay.name ? time : undefined}
        onConfirm={slot => {
          if (!day) return;
          const { slots: _, ...scheduledDeliveryDay } = day;
          onSchedule({ scheduledDeliveryDay, scheduledDeliveryTime: slot });
        }}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.sinbad,
    borderRadius: 8,
  },
  error: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 6 },
  warning: { width: 16, height: 16 },
  errorText: { flexShrink: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 4,
  },
  clock: { width: scale(16), height: scale(16), tintColor: colors.seaGreen },
});
