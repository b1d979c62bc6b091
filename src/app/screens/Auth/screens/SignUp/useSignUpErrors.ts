import { showAlert } from '@components/showAlert';
import { apiConstants } from '@constants/apiErrors';
import type { Failure } from '@services/http/response';
import { signUpErrorCode } from '@state/auth/session/signUpErrors';
import { strings as app } from '@translations/app';
import { useState } from 'react';
import { strings } from './strings';

const { PHONE_TAKEN, NetworkError } = apiConstants;
const EMAIL_TAKEN = String(apiConstants.UsernameExistsException);

const messages = new Map<string, () => string>([
  [EMAIL_TAKEN, strings.USERNAME_EXISTS],
  [PHONE_TAKEN, strings.USER_PHONE_EXISTS],
  [NetworkError, app.TIMEOUT_ERROR],
]);

const signUpErrorMessage = (code: string) => (messages.get(code) ?? strings.DEFAULT_REGISTER_ERROR)();

/** Shows why the sign-up has failed: below the wrong field, or in a message. */
export const useSignUpErrors = () => {
  const [emailError, setEmailError] = useState('');
  const [phoneError, setPhoneError] = useState('');

  const tell = (failure: Failure) => {
    const code = String(signUpErrorCode(failure));
    const message = signUpErrorMessage(code);
    if (code === EMAIL_TAKEN) setEmailError(message);
    else if (code === PHONE_TAKEN) setPhoneError(message);
    else showAlert(message);
  };

  return {
    tell,
    emailError,
    phoneError,
    clearEmailError: () => setEmailError(''),
    clearPhoneError: () => setPhoneError(''),
  };
};
