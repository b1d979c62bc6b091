/*
 * Shows one entry of a schedule, with its days in a narrow column and its hours beside them.
 */
import { CustomText } from '@components/CustomText';
import type { ScheduleEntry } from '@translations/schedules';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

interface Props extends ScheduleEntry {
  rangesStyle?: StyleProp<TextStyle>;
}

/**
 * An entry from "Lun" to "Vie" reads "Lun - Vie". Without an `endDay` it stands for the single day
 * "Lun".
 */
export const BusinessHoursRow = ({ startDay, endDay, range, rangesStyle }: Props) => (
  <View style={styles.row}>
    <CustomText secondary style={styles.days}>
      {endDay ? `${startDay} - ${endDay}` : startDay}
    </CustomText>
    <CustomText secondary style={[styles.ranges, rangesStyle]}>
      {range}
    </CustomText>
  </View>
);

/**
 * The fixed width of the days aligns the hours of all rows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginBottom: 4 },
  days: { width: 70 },
  ranges: { flex: 1 },
});
