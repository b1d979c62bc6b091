/*
 * Opens the system's date dialog from a thunk and passes on only a confirmed date.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { Thunk } from '@state/core/actions';
import type { DateChoice } from './types';

/** Lets the customer choose a day, in the system's dialog. */
export const openDatePicker =
  ({ date, minimumDate, maximumDate, onSet }: DateChoice): Thunk =>
  () => {
    DateTimePickerAndroid.open({
      value: date,
      minimumDate,
      maximumDate,
      mode: 'date',
      display: 'spinner',
      // The dialog also reports when it is dismissed, and that must not change the date.
      onChange: ({ type }, chosen) => {
        if (type === 'set' && chosen) onSet(chosen);
      },
    });
  };
