import type { ComponentType } from 'react';
import { useController } from 'react-hook-form';

/** What a form gives to the input that is bound to one of its fields. */
export interface InputProps<Value> {
  value?: Value;
  onChange?: (value: Value) => void;
  onBlur?: () => void;
  onEndEditing?: (event: { nativeEvent: { text: string } }) => void;
  /** Runs at the keyboard's "done", before the field is left. */
  onTextSubmitEditing?: () => void;
  invalid?: boolean;
  error?: string;
  /** Gets what can be focused, so that a form that isn't sent leads to the first field at fault. */
  formRef?: (field: { focus: () => void } | null) => void;
}

export interface FieldProps {
  /** The field's key in the enclosing form. */
  name: string;
  /** Keeps white space out of the stored text. */
  avoidSpaces?: boolean;
  /** Once editing ends, stores the text without white space around it. */
  applyTrim?: boolean;
  /** Puts the text in order once the field is left, or the form is sent from it. */
  format?: (text: string) => string;
}

type Bound<Props> = Omit<Props, 'value' | 'onEndEditing' | 'formRef'> & FieldProps;

const withoutSpaces = (value: unknown) => (typeof value === 'string' ? value.replace(/\s/g, '') : value);

/**
 * Binds an input to the field `name` of the enclosing form: it shows the form's value, and its error once the
 * field was left or the form submitted. Only the field that changes is drawn again.
 */
export const withFormField = <Value, Props extends InputProps<Value>>(
  Input: ComponentType<Props & InputProps<Value>>,
) => {
  const FormField = ({
    name,
    avoidSpaces,
    applyTrim,
    format,
    ...props
  }: Bound<Props & InputProps<Value>>) => {
    const { field, fieldState, formState } = useController({ name });
    const wasLeft = fieldState.isTouched || formState.isSubmitted;
    const input = props as unknown as Props;
    const putInOrder = () => {
      if (format) field.onChange(format(field.value ?? ''));
    };

    return (
      <Input
        {...input}
        formRef={field.ref}
        value={field.value}
        invalid={Boolean((wasLeft && fieldState.error) || input.invalid)}
        error={fieldState.error?.message || input.error}
        onChange={value => {
          field.onChange(avoidSpaces ? withoutSpaces(value) : value);
          input.onChange?.(value);
        }}
        onBlur={() => {
          putInOrder();
          field.onBlur();
          input.onBlur?.();
        }}
        onTextSubmitEditing={
          input.onTextSubmitEditing &&
          (() => {
            putInOrder();
            input.onTextSubmitEditing?.();
          })
        }
        onEndEditing={event => {
          if (applyTrim) field.onChange(event.nativeEvent.text.trim());
        }}
      />
    );
  };
  FormField.displayName = `FormField(${Input.displayName ?? Input.name})`;
  return FormField;
};
