import { TextField } from '@components/CustomTextInput';
import { CODE_MAX_LENGTH } from '@constants/validation';
import type { ComponentProps } from 'react';
import { strings } from './strings';

/** The field for a card's security code, which is the last one of its form. */
export const CardCodeField = (props: ComponentProps<typeof TextField>) => (
  <TextField
    aria-label={strings.REQUEST_CVC_MESSAGE()}
    placeholder={strings.CARD_CODE_PLACEHOLDER()}
    autoComplete="cc-csc"
    keyboardType="numeric"
    returnKeyType="done"
    maxLength={CODE_MAX_LENGTH}
    underline
    {...props}
  />
);
