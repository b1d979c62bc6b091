import { pictures } from '@assets';
import { TextField } from '@components/CustomTextInput';
import type { ComponentProps } from 'react';

/** The field of a form where a password is chosen or typed again. */
export const PasswordField = (props: ComponentProps<typeof TextField>) => (
  <TextField
    labelIcon={pictures.ic_password}
    underline
    secureTextEntry
    showEye
    autoCapitalize="none"
    {...props}
  />
);
