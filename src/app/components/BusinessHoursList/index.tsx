import { CustomText } from '@components/CustomText';
import type { ScheduleEntry } from '@translations/schedules';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface Props {
  data: readonly ScheduleEntry[];
  style?: StyleProp<ViewStyle>;
  rangesStyle?: StyleProp<TextStyle>;
}

/** When a store is open: the days on the left, their hours on the right. */
export const BusinessHoursList = ({ data, style, rangesStyle }: Props) => (
  <ScrollView style={style}>
    {data.map(({ startDay, endDay, range }) => (
      <View key={startDay} style={styles.row}>
        <CustomText secondary style={styles.days}>
          {endDay ? `${startDay} - ${endDay}` : startDay}
        </CustomText>
        <CustomText secondary style={[styles.ranges, rangesStyle]}>
          {range}
        </CustomText>
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginBottom: 4 },
  days: { width: 70 },
  ranges: { flex: 1 },
});
