/*
 * Builds a form for a guest's name, email and phone, with validation, a chain of focus and a busy
 * state while it is sent. The schema, the initial values and the fields share the same constants
 * as keys. FormProvider passes the form to the fields, and handleSubmit calls onSubmit once the
 * values are valid.
 */
import { pictures } from '@assets';
import { BaseForm } from '@components/BaseForm';
import { TextField } from '@components/CustomTextInput';
import { emailValidation, nameValidation, phoneValidation } from '@components/formRules';
import { COUNTRY_CODE, GUEST_INFORMATION } from '@constants/formFields';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useRef } from 'react';
import { FormProvider } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { type InferType, object } from 'yup';

const { NAME, EMAIL, PHONE } = GUEST_INFORMATION;

const schema = object({
  [NAME]: nameValidation,
  [EMAIL]: emailValidation,
  [PHONE]: phoneValidation,
});

/**
 * Has an entry for each key of the schema. The phone starts with the country code, so this field
 * isn't empty when the form opens.
 */
const initialValues = { [NAME]: '', [EMAIL]: '', [PHONE]: COUNTRY_CODE };

interface Props {
  /** Runs when the form is valid. The button is disabled until the promise ends. */
  onSubmit: (guest: InferType<typeof schema>) => Promise<unknown>;
}

/** An example to copy. A schema holds the form's rules, and each field finds its value and its error by its name. */
const GuestForm = ({ onSubmit }: Props) => {
  const form = useSchemaForm(schema, initialValues);
  // Serves the button and the keyboard's submit key on the last field, so both ways go through the
  // same validation. The form counts as submitting until the promise of onSubmit settles, and that
  // state drives the loading prop; a promise that never settles would keep it busy.
  const submit = form.handleSubmit(onSubmit);
  // These refs let the submit key lead from name to email and from email to phone. The optional
  // call below does nothing while an input isn't mounted.
  const email = useRef<TextInput>(null);
  const phone = useRef<TextInput>(null);

  return (
    <FormProvider {...form}>
      <BaseForm scrollable showButton primaryBtn onSubmit={submit} loading={form.formState.isSubmitting}>
        <TextField
          name={NAME}
          title="Nombre"
          labelIcon={pictures.ic_user}
          underline
          autoComplete="name"
          autoCapitalize="words"
          returnKeyType="next"
          onTextSubmitEditing={() => email.current?.focus()}
        />
        <TextField
          name={EMAIL}
          title="Correo electrónico"
          labelIcon={pictures.ic_mail}
          underline
          autoComplete="email"
          autoCapitalize="none"
          keyboardType="email-address"
          returnKeyType="next"
          textRef={email}
          onTextSubmitEditing={() => phone.current?.focus()}
        />
        <TextField
          name={PHONE}
          title="Teléfono"
          labelIcon={pictures.ic_phone}
          underline
          autoComplete="tel"
          keyboardType="phone-pad"
          textRef={phone}
          onTextSubmitEditing={submit}
        />
      </BaseForm>
    </FormProvider>
  );
};

/**
 * Stands for a request that takes 1.5 seconds and succeeds, long enough to see the busy state.
 */
const send = () => new Promise(resolve => setTimeout(resolve, 1500));

export const height = 560;

export const examples = { 'A guest’s details': () => <GuestForm onSubmit={send} /> };
