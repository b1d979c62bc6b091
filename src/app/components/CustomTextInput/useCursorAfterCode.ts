import { COUNTRY_CODE } from '@constants/formFields';
import { useState } from 'react';
import type { TextInputProps } from 'react-native';

/** Keeps the cursor behind the calling code of a phone field that holds nothing else. */
export const useCursorAfterCode = (value: string | undefined) => {
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  const onSelectionChange: TextInputProps['onSelectionChange'] = ({ nativeEvent }) => {
    const end = COUNTRY_CODE.length;
    const isTooEarly = value === COUNTRY_CODE && nativeEvent.selection.end < end;
    setSelection(isTooEarly ? { start: end, end } : undefined);
  };
  return { selection, onSelectionChange };
};
