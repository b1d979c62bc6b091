/*
 * Shows the birth date as a text field that can't be typed in, and opens a date picker when it is
 * pressed. The form's stored text is parsed for the picker, and the chosen date is written back as
 * text.
 */
import { pictures } from '@assets';
import { TextField } from '@components/CustomTextInput';
import { Touchable } from '@components/Touchable';
import { FIELDS } from '@constants/formFields';
import { useAppDispatch } from '@state/hooks';
import { calendarText, getCurrentDatePicker, lastYear, oldDate } from '@utils/dates';
import type { ComponentProps } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { openDatePicker } from './openDatePicker';

interface Props extends Partial<ComponentProps<typeof TextField>> {
  /** The title above the date picker. */
  title: string;
}

const { BIRTHDATE } = FIELDS;

/** A form's field for the birth date, which is stored as "DD/MM/YYYY". */
export const BirthdateField = ({ title, ...fieldProps }: Props) => {
  const dispatch = useAppDispatch();
  const { setValue } = useFormContext();
  const date = useWatch({ name: BIRTHDATE });
  const error = useFormState({ name: BIRTHDATE }).errors[BIRTHDATE]?.message;

  const choose = () =>
    dispatch(
      openDatePicker({
        title,
        date: getCurrentDatePicker(date),
        minimumDate: oldDate(),
        maximumDate: lastYear(),
        // Setting a value from code neither validates it nor marks it as changed by default, so
        // both are asked for.
        onSet: date => setValue(BIRTHDATE, calendarText(date), { shouldValidate: true, shouldDirty: true }),
      }),
    );

  // The inner field ignores touches, so that they reach the wrapper, and is hidden from screen
  // readers. The label replaces it with title, date and error, leaving out the empty ones.
  return (
    <Touchable accessibilityLabel={[title, date, error].filter(Boolean).join(', ')} onPress={choose}>
      <View pointerEvents="none" aria-hidden>
        <TextField name={BIRTHDATE} labelIcon={pictures.ic_cake} editable={false} underline {...fieldProps} />
      </View>
    </Touchable>
  );
};
