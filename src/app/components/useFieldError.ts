import { useId } from 'react';
import { Platform } from 'react-native';

/** Connects an error with its text field, so that screen readers read it each time the field gets the focus. */
export const useFieldError = (error: string | undefined) => {
  const id = useId();
  const browserField: object = { 'aria-invalid': error !== undefined, 'aria-describedby': id };
  return {
    field: Platform.OS === 'web' ? browserField : { accessibilityHint: error },
    /** The id for the element that shows the error. */
    id,
  };
};
