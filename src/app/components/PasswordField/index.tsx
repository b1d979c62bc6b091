import { pictures } from '@assets';
import { TextField } from '@components/CustomTextInput';
import type { ComponentProps } from 'react';

/** A form's field for a new or a repeated password. */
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
