/*
 * Wraps the browser's date input and translates between its year-first text and the day-first text
 * of the date helpers.
 */
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { calendarText, getCurrentDatePicker } from '@utils/dates';
import { useState } from 'react';
import type { DatePickerProps } from './types';

/**
 * The same step works both ways: "24/12/1990" becomes "1990-12-24", and back with the separators
 * swapped.
 */
const reversed = (text: string, from: string, to: string) => text.split(from).reverse().join(to);

/** Converts a date to the format of the browser's date fields. */
const browserDate = (date: Date) => reversed(calendarText(date), '/', '-');

/** The browser's own date field. */
export const DatePickerView = ({ date, minimumDate, maximumDate, onChange }: DatePickerProps) => {
  // Only the first date is used, as the input keeps its own text. Half-typed dates report null,
  // and feeding that back would wipe what has been typed.
  const [opened] = useState(date);
  return (
    <input
      type="date"
      aria-label={strings.DATE()}
      defaultValue={opened ? browserDate(opened) : ''}
      min={browserDate(minimumDate)}
      max={browserDate(maximumDate)}
      onChange={({ target }) =>
        onChange(
          target.value && target.validity.valid
            ? getCurrentDatePicker(reversed(target.value, '-', '/'))
            : null,
        )
      }
      style={field}
    />
  );
};

const field = {
  padding: 12,
  fontSize: 18,
  textAlign: 'center',
  border: `1px solid ${colors.alto}`,
  borderRadius: 6,
} as const;
