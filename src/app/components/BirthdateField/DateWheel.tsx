import DateTimePicker from '@react-native-community/datetimepicker';
import type { DateWheelProps } from './types';

/** The system's wheels for day, month and year. */
export const DateWheel = ({ date, minimumDate, maximumDate, onChange }: DateWheelProps) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    value={date ?? maximumDate}
    minimumDate={minimumDate}
    maximumDate={maximumDate}
    onChange={(_, chosen) => onChange(chosen ?? date)}
  />
);
