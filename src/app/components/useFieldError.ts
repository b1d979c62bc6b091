import { useId } from 'react';
import { Platform } from 'react-native';

/** Ties what is wrong with a text field to the field: readers say it whenever they come there, and not only once. */
export const useFieldError = (error: string | undefined) => {
  const id = useId();
  const browserField: object = { 'aria-invalid': error !== undefined, 'aria-describedby': id };
  return {
    field: Platform.OS === 'web' ? browserField : { accessibilityHint: error },
    /** Of the view that shows the error. */
    id,
  };
};
