/*
 * Turns schedule entries into scrollable rows, in the order in which they are given.
 */
import type { ScheduleEntry } from '@translations/schedules';
import { ScrollView, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { BusinessHoursRow } from './BusinessHoursRow';

/**
 * The rows are keyed by `startDay`, so two entries in `data` must not start on the same day.
 */
interface Props {
  data: readonly ScheduleEntry[];
  style?: StyleProp<ViewStyle>;
  rangesStyle?: StyleProp<TextStyle>;
}

/** Lists a store's business hours, with the days on the left. */
export const BusinessHoursList = ({ data, style, rangesStyle }: Props) => (
  <ScrollView style={style}>
    {data.map(row => (
      <BusinessHoursRow key={row.startDay} {...row} rangesStyle={rangesStyle} />
    ))}
  </ScrollView>
);
