/*
 * Opens a modal route with a date picker and a save button. The selection lives in the picker's
 * own state until it is saved, so closing the sheet in another way leaves the caller's date as it
 * was.
 */
import { DesignSystemButton } from '@components/DesignSystemButton';
import { asHighAsContent } from '@components/ModalWrapper';
import type { Thunk } from '@state/core/actions';
import { useAppDispatch } from '@state/hooks';
import { back, navigate } from '@state/nav/actions';
import { strings } from '@translations/app';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DatePickerView } from './DatePickerView';
import type { DateChoice } from './types';

const BirthdatePicker = ({ date, minimumDate, maximumDate, onSet }: DateChoice) => {
  const dispatch = useAppDispatch();
  // Without a birth date yet the field gives today's, which nobody has chosen.
  const [chosen, setChosen] = useState(date > maximumDate ? null : date);

  // The sheet is closed first, then the caller gets the date. The check repeats the button's
  // `disabled` condition and also rules out null for `onSet`.
  const save = () => {
    if (!chosen) return;
    dispatch(back());
    onSet(chosen);
  };

  return (
    <View style={styles.content}>
      <DatePickerView
        date={chosen}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onChange={setChosen}
      />
      <DesignSystemButton large primary title={strings.SAVE()} disabled={!chosen} onPress={save} />
    </View>
  );
};

/** Lets the customer choose a day, in a sheet. */
export const openDatePicker =
  (choice: DateChoice): Thunk =>
  dispatch => {
    // Both the container and the content get the same height style, as the sheet should only be as
    // high as the picker and its button.
    const wrapperModalProps = {
      title: choice.title,
      shouldShowClose: true,
      styleContainer: asHighAsContent,
      styleContent: asHighAsContent,
    };
    dispatch(
      navigate({
        routeName: 'Modal',
        params: { content: <BirthdatePicker {...choice} />, wrapperModalProps },
      }),
    );
  };

const styles = StyleSheet.create({ content: { gap: 16, padding: 24 } });
