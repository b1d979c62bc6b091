import type { ComponentType } from 'react';
import { useController } from 'react-hook-form';

/** The properties that a form passes to the input of a field. */
export interface InputProps<Value> {
  value?: Value;
  onChange?: (value: Value) => void;
  onBlur?: () => void;
  invalid?: boolean;
  error?: string;
  /** Receives the element that can be focused, so that the form can lead to the first field with an error. */
  formRef?: (field: { focus: () => void } | null) => void;
}

export interface FieldProps {
  /** The field's key in the form around it. */
  name: string;
}

type Bound<Props> = Omit<Props, 'value' | 'formRef'> & FieldProps;

/**
 * Binds an input to the field `name` of the enclosing form: it shows the form's value, and its error once the
 * field was left or the form submitted. Only the field that changes is drawn again.
 *
 * A field holds what was typed. The form's schema puts it in order before it is checked and sent.
 */
export const withFormField = <Value, Props extends InputProps<Value>>(
  Input: ComponentType<Props & InputProps<Value>>,
) => {
  const FormField = ({ name, ...props }: Bound<Props & InputProps<Value>>) => {
    const { field, fieldState, formState } = useController({ name });
    const wasLeft = fieldState.isTouched || formState.isSubmitted;
    const input = props as unknown as Props;

    return (
      <Input
        {...input}
        formRef={field.ref}
        value={field.value}
        invalid={Boolean((wasLeft && fieldState.error) || input.invalid)}
        error={fieldState.error?.message || input.error}
        onChange={value => {
          field.onChange(value);
          input.onChange?.(value);
        }}
        onBlur={() => {
          field.onBlur();
          input.onBlur?.();
        }}
      />
    );
  };
  FormField.displayName = `FormField(${Input.displayName ?? Input.name})`;
  return FormField;
};
