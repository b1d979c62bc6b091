import DateTimePicker from '@react-native-community/datetimepicker';
import type { DatePickerProps } from './types';

/** The system's wheels for day, month and year. */
export const DatePickerView = ({ date, minimumDate, maximumDate, onChange }: DatePickerProps) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    value={date ?? maximumDate}
    minimumDate={minimumDate}
    maximumDate={maximumDate}
    onChange={(_, chosen) => onChange(chosen ?? date)}
  />
);
