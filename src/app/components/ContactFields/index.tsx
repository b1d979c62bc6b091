import { pictures } from '@assets';
import { TextField } from '@components/CustomTextInput';
import { FIELDS } from '@constants/formFields';
import { type ComponentProps, useRef } from 'react';
import type { TextInput } from 'react-native';
import { strings } from './strings';

type FieldProps = Partial<Omit<ComponentProps<typeof TextField>, 'name'>>;

const { NAME, EMAIL, PHONE } = FIELDS;

/** The field of a form's e-mail address. */
export const EmailField = (props: FieldProps) => (
  <TextField
    name={EMAIL}
    placeholder={strings.EMAIL()}
    labelIcon={pictures.ic_mail}
    underline
    autoCapitalize="none"
    autoComplete="email"
    keyboardType="email-address"
    {...props}
  />
);

/** The field of a form's phone number. */
export const PhoneField = (props: FieldProps) => (
  <TextField
    name={PHONE}
    placeholder={strings.PHONE()}
    labelIcon={pictures.ic_phone}
    underline
    autoComplete="tel"
    returnKeyType="next"
    keyboardType="phone-pad"
    {...props}
  />
);

interface Props {
  /** Additional properties for each of the fields. */
  name?: FieldProps;
  email?: FieldProps;
  phone?: FieldProps;
}

/** The fields for a customer's name, e-mail address and phone number. */
export const ContactFields = ({ name, email, phone }: Props) => {
  const emailRef = useRef<TextInput>(null);
  const phoneRef = useRef<TextInput>(null);
  return (
    <>
      <TextField
        name={NAME}
        placeholder={strings.NAME()}
        labelIcon={pictures.ic_user}
        underline
        autoCapitalize="words"
        autoComplete="name"
        returnKeyType="next"
        onTextSubmitEditing={() => emailRef.current?.focus()}
        {...name}
      />
      <EmailField
        returnKeyType="next"
        textRef={emailRef}
        onTextSubmitEditing={() => phoneRef.current?.focus()}
        {...email}
      />
      <PhoneField textRef={phoneRef} {...phone} />
    </>
  );
};
