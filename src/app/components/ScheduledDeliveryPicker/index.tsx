/*
 * Shows a notice about the closed store, a field that opens the sheet of delivery times, and an
 * error if no time was picked. The parent owns the chosen schedule, while `useScheduledDelivery`
 * turns it into the field's text and the sheet's props. A confirmed slot goes up through
 * `onSchedule` and comes back as a new `schedule`, which changes the text. The live region stays
 * in place while its content comes and goes, because screen readers announce changes inside a
 * region that they already know.
 */
import { pictures } from '@assets';
import { ClosedStoreNotice } from '@components/ClosedStoreNotice';
import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { PictureView } from '@components/PictureView';
import { RadioGroup } from '@components/RadioGroup';
import { SlotSheet } from '@components/SlotSheet';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { strings } from '@translations/stores';
import { StyleSheet, View } from 'react-native';
import { type ScheduledDelivery, useScheduledDelivery } from './useScheduledDelivery';

/** The only option while the store is closed. */
const scheduleOptions = [{ id: 'later', label: strings.LATER() }];

/**
 * The parent decides when the error shows and must reset it once a time is chosen, because nothing
 * here hides it.
 */
interface Props extends ScheduledDelivery {
  /** Whether to show an error, because the customer has tried to continue without a time. */
  showError: boolean;
}

/** Lets the customer choose when a closed store delivers. */
export const ScheduledDeliveryPicker = ({ showError, ...delivery }: Props) => {
  // `delivery` holds the props other than `showError`. The sheet's props come ready from the hook,
  // so that its visibility and its slots stay in one place.
  const { scheduledTime, openSheet, sheet } = useScheduledDelivery(delivery);
  return (
    <View>
      <ClosedStoreNotice store={delivery.store} />
      <View style={styles.row}>
        <RadioGroup options={scheduleOptions} />
        <Touchable onPress={openSheet} style={styles.field}>
          <CustomText oceanGreen>{scheduledTime}</CustomText>
          <PictureView source={pictures.time_field} style={styles.clock} />
        </Touchable>
      </View>
      <LiveRegion>
        {showError && (
          <View style={styles.error}>
            <PictureView source={pictures.time_error} style={styles.warning} />
            <CustomText error style={styles.errorText}>
              {strings.PICK_TIME()}
            </CustomText>
          </View>
        )}
      </LiveRegion>
      <SlotSheet {...sheet} />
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
